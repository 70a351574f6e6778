/*
 * Draws a closing screen from what the caller passes: a large tick, a heading, an optional second
 * text and one button. It keeps no state and does not navigate, so where the button leads is
 * decided by the caller's onPress. The message block grows to take the free height, which keeps
 * the button below it at the end of the screen.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { QMA12ScreenUI } from './QMA12ScreenUI';

interface QMA12SuccessScreenProps {
  /** The beginning of the button's test id. */
  id: string;
  /** Catalogue keys. */
  title: string;
  /**
   * When it is missing or empty, no text element is rendered, so the column leaves no gap for it.
   */
  description?: string;
  buttonText: string;
  onPress: () => void;
}

/** Says that something is done, and leads on. */
export function QMA12SuccessScreen({
  id,
  title,
  description,
  buttonText,
  onPress,
}: QMA12SuccessScreenProps) {
  const { icTickSuccessHifi } = useThemeImages();
  return (
    <QMA12ScreenUI screenID="successScreen" withPimoIcon withBottomBar={false}>
      <View style={styles.message}>
        <Icon name={icTickSuccessHifi} size={180} />
        <KRGText i18nKey={title} h2 bold role="heading" textAlign="center" />
        {!!description && <KRGText i18nKey={description} h3 textAlign="center" />}
      </View>
      <ModalPrimaryButton
        title={buttonText}
        onPress={onPress}
        testID={`${id}_success_screen_button`}
      />
    </QMA12ScreenUI>
  );
}

const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.QMA12.verticalMargin,
  },
});
