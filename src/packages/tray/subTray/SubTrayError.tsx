/*
 * Shows an error panel with a retry button, and above it the sub-tray's description if the
 * configuration asks for that. Texts and pictures come from `errorConfig`, while the name of what
 * failed is worked out here and passed on as the message's placeholder. A retry hands the failed
 * button back to the host, so one handler can serve several sub-trays.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors } from '@/packages/foundation/themes';
import { defaultNormalTrayHeight } from '../layout';
import type { AnimatedStyle, TrayButton, TrayPlaceHolders } from '../types';
import { Description } from './Description';

export interface ErrorConfig {
  /** Catalogue keys, and names in the tray's `images`. */
  data: {
    errorMessage?: string;
    tryAgainMessage?: string;
    warningImage?: string;
    tryAgainImage?: string;
  };
  onTryAgainPress?: (button: TrayButton) => void;
  /**
   * Has to be set for the description to appear; left out, it counts as false.
   */
  isSubTrayDescriptionVisible?: boolean;
}

interface SubTrayErrorProps {
  errorConfig?: ErrorConfig;
  description: string;
  /** The button whose sub-tray has failed. */
  subTrayItem: TrayButton;
  trayPlaceHolders?: TrayPlaceHolders;
  descriptionAnimation?: AnimatedStyle;
  images?: object;
  accessibilityID?: string;
}

/** Stands in the place of cards that did not load. */
export function SubTrayError({ errorConfig, subTrayItem, ...view }: SubTrayErrorProps) {
  // Without a configuration the four names are undefined and the panel is still drawn; a press on
  // retry then does nothing.
  const { errorMessage, tryAgainMessage, warningImage, tryAgainImage } = errorConfig?.data ?? {};
  // A `subTrayErrorMessage` among the placeholders takes precedence over the button's title.
  // Either one is treated as a catalogue key and translated below. An empty string counts as
  // given, because `??` passes over only null and undefined.
  const subject = String(view.trayPlaceHolders?.subTrayErrorMessage ?? subTrayItem.title);
  return (
    <View>
      {errorConfig?.isSubTrayDescriptionVisible && (
        <Description
          description={view.description}
          trayPlaceHolders={view.trayPlaceHolders}
          animation={view.descriptionAnimation}
          testKey={view.accessibilityID}
        />
      )}
      <ErrorScreen
        images={view.images}
        iconName={warningImage}
        text={errorMessage}
        placeholders={[Translator.translate(subject)]}
        textButton={tryAgainMessage}
        iconButtonName={tryAgainImage}
        onPress={() => errorConfig?.onTryAgainPress?.(subTrayItem)}
        backgroundStyle={styles.panel}
        iconStyle={styles.icon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: defaultNormalTrayHeight / 2,
    justifyContent: 'center',
    backgroundColor: Colors.transparent,
  },
  icon: { marginTop: 0 },
});
