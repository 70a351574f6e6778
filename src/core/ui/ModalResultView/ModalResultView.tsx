/*
 * Shows how an operation ended, with an icon, a title, a description and the buttons that may
 * follow. `isError` picks the icon and the test ids and decides whether there is a button to try
 * again. The skip button depends on `onSkip` alone, so it can follow a success as well. The title
 * and description also go to `useSpokenMessage`, so the spoken message is built from the same keys
 * as the visible one.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

interface ModalResultViewProps {
  /**
   * Left out, the view reports a success, so a caller has to set it after a failure.
   */
  isError?: boolean;
  /** Catalogue keys. */
  title?: string;
  description?: string;
  /**
   * Goes to the visible description and to the spoken message, but not to the visible title.
   */
  descriptionTranslateOption?: KRGTextProps['translateOption'];
  /**
   * Used only together with `isError`; after a success it brings up no button.
   */
  onTryAgain?: () => void;
  /** Its button shows only with it. */
  onSkip?: () => void;
  /** Of both buttons. */
  testKey?: string;
}

/** The last step of a modal in which something was done, or was not. */
export function ModalResultView({
  isError = false,
  title,
  description,
  descriptionTranslateOption,
  onTryAgain,
  onSkip,
  testKey = 'Block_Sim_Try_Again_Button',
}: ModalResultViewProps) {
  const { icWarningHi, icTickSuccessHifi } = useThemeImages();
  useSpokenMessage([title, description], descriptionTranslateOption);
  // The beginning of the ids of the icon, title and body, so a failure gives
  // `Block_SIM_Error_Title`. The buttons take `testKey` instead, which doesn't depend on the
  // outcome.
  const testId = isError ? 'Block_SIM_Error' : 'Block_SIM_Success';
  return (
    <View>
      <Icon
        name={isError ? icWarningHi : icTickSuccessHifi}
        size={Metrics.icons.doubleLarge}
        style={styles.icon}
        testID={`${testId}_Icon`}
      />
      <KRGText i18nKey={title} bold biggerText textAlign="center" testID={`${testId}_Title`} />
      <KRGText
        i18nKey={description}
        translateOption={descriptionTranslateOption}
        biggerText
        textAlign="center"
        style={styles.description}
        testID={`${testId}_Body`}
      />
      {isError && (
        <ModalPrimaryButton title="block_sim_fail_btn_txt" onPress={onTryAgain} testKey={testKey} />
      )}
      {onSkip && <ModalSecondaryButton title="error_skip" onPress={onSkip} testKey={testKey} />}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginTop: 50, marginBottom: Metrics.section },
  description: { marginHorizontal: Metrics.baseMargin, marginVertical: Metrics.section },
});
