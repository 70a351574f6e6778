/*
 * Fills a QuickActionMenu with a question, its answer and a button that closes it, and reports
 * both the viewing and the button press to analytics. The caller owns the visibility: the effect
 * reports a view when isVisible turns true, and the button reports its press before it asks the
 * caller to close. Both reports take their page data from the same function, so they describe the
 * same page.
 */
import { useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRButton, type ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { PlatformUtils } from '@/packages/foundation/services/platformUtils';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, Types } from '@/packages/foundation/themes';
import {
  BillingTrackingManager,
  negativeBillPage,
  trackButtonPress,
  type TrackingData,
} from '../../core/trackingManager';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';

interface NegativeBillQuickActionProps {
  /**
   * Also true on the first render counts as an opening and is reported as a view.
   */
  isVisible: boolean;
  /** Called by the close cross unless `closeModal` is given. */
  toggleModal?: () => void;
  /**
   * Called by the sheet's own button, and handed on to the menu as well.
   */
  closeModal?: () => void;
  /** Catalogue keys: the sheet's title, the question, its answer and the button. */
  QAtitle?: string;
  title?: string;
  description?: string;
  buttonTitle?: string;
  /**
   * Asked afresh for each report, so it can return what holds at that moment.
   */
  getAdditionalTrackingData?: () => TrackingData;
  withCloseButton?: boolean;
  buttonType?: ButtonType;
  /**
   * A plain object, not a list of styles, because textStyle is taken out of it for the button's
   * text and the rest goes to the button itself.
   */
  buttonStyle?: ViewStyle & { textStyle?: StyleProp<TextStyle> };
  QAtitleStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
}

/** A sheet that explains why the balance of a bill is negative. */
export function NegativeBillQuickAction({
  QAtitle,
  title,
  description,
  buttonTitle = '',
  getAdditionalTrackingData,
  buttonType = 'secondary',
  buttonStyle: { textStyle, ...buttonStyle } = {},
  QAtitleStyle,
  titleStyle,
  descriptionStyle,
  descriptionContainerStyle,
  ...sheet
}: NegativeBillQuickActionProps) {
  // The rest object holds isVisible, toggleModal, closeModal and withCloseButton, and is spread
  // into the menu; a new prop that is not named in the parameters would go there too.
  const { isVisible, closeModal } = sheet;
  // The caller's data is spread last, so it can replace fields of negativeBillPage; without the
  // callback nothing is added.
  const pageData = () => ({ ...negativeBillPage, ...getAdditionalTrackingData?.() });
  // An effect event reads the newest props without being a dependency, so a new
  // getAdditionalTrackingData on a later render does not report the view again.
  const trackView = useEffectEvent(() =>
    BillingTrackingManager.trackView('Info pop-up', pageData()),
  );
  // Depends on isVisible alone: going from false to true reports one view, while rendering again
  // with the sheet open reports none.
  useEffect(() => {
    if (isVisible) trackView();
  }, [isVisible]);

  // Runs for the button only; the menu's close icon does not come through here.
  function close() {
    trackButtonPress(Translator.translate(buttonTitle), pageData());
    closeModal?.();
  }

  return (
    <QuickActionMenu
      {...sheet}
      type={Types.SECONDARY}
      title={QAtitle}
      titleStyle={QAtitleStyle}
      headerStyle={styles.header}
      TitleAccessibilityLabel={ids.negativeBillQuickActionTitle}
      quickActionMenuCloseIconTestID={ids.negativeBillQuickActionCloseIcon}
      testID={ids.negativeBillQAM}
    >
      <KrView testID={ids.negativeBillQAMTitleView}>
        <KRText
          i18nKey={title}
          style={[styles.title, titleStyle]}
          testID={ids.negativeBillQAMTitleText}
        />
      </KrView>
      <KrView style={descriptionContainerStyle} testID={ids.negativeBillQAMDescView}>
        <KRText
          i18nKey={description}
          style={[styles.description, descriptionStyle]}
          testID={ids.negativeBillQAMDescText}
        />
      </KrView>
      <KRButton
        type={buttonType}
        title={buttonTitle}
        onPress={close}
        style={[styles.button, buttonStyle]}
        textStyle={textStyle}
        testKey={ids.negativeBillQAMCloseBTN}
      />
    </QuickActionMenu>
  );
}

/**
 * Worked out once when the module loads and used on iOS only: the button's bottom margin is 20
 * with a notch, 15 without, and 30 on other platforms.
 */
const iPhoneMargin = PlatformUtils.isIPhoneDeviceWithNotch() ? 20 : 15;

const styles = StyleSheet.create({
  header: { marginTop: 16, marginHorizontal: 0 },
  title: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 25,
    lineHeight: 31.2,
    letterSpacing: -0.31,
    marginTop: 17,
  },
  description: { fontSize: 16.6, lineHeight: 23, marginTop: 15, marginBottom: 33 },
  button: { marginBottom: Platform.OS === 'ios' ? iPhoneMargin : 30 },
});
