/*
 * Asks for confirmation in a menu sheet with a logout button above a cancel button. Visibility and
 * the actual logout belong to the owner: the buttons call logout and toggleModal and nothing else.
 * The colours follow both the theme and the kind of sheet, and the caller's styles come last so
 * that they win.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  QuickActionMenu,
  type QuickActionMenuProps,
} from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { Colors, Fonts, Types, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

interface LogoutProps {
  isVisible: boolean;
  /** Also what cancelling does. */
  toggleModal: () => void;
  /** Takes the close cross over from `toggleModal`. */
  closeModal?: () => void;
  /**
   * Called directly by the logout button, without toggleModal, so the owner must also hide the
   * sheet if it should go.
   */
  logout: () => void;
  /**
   * When left out, the text is white, and in the dark theme the sheet gets a shortened gradient.
   */
  modalType?: QuickActionMenuProps['type'];
  titleStyle?: StyleProp<TextStyle>;
  /**
   * The success props style the logout button and the reject props the cancel button.
   */
  btnSuccessStyle?: StyleProp<ViewStyle>;
  btnSuccessTextStyle?: StyleProp<TextStyle>;
  btnRejectStyle?: StyleProp<ViewStyle>;
  btnRejectTextStyle?: StyleProp<TextStyle>;
}

/** The sheet that asks before the user is logged out. */
export function Logout({
  isVisible,
  toggleModal,
  closeModal,
  logout,
  modalType,
  titleStyle,
  btnSuccessStyle,
  btnSuccessTextStyle,
  btnRejectStyle,
  btnRejectTextStyle,
}: LogoutProps) {
  // In the dark theme a sheet without a type uses the primary gradient minus its first colour, so
  // a list of three would leave the last two. In the other cases undefined is passed as the
  // gradient.
  const { isDark, colors } = useTheme();
  // The secondary sheet is white in the light theme.
  const ink = modalType === Types.SECONDARY ? colors.headerTitleColor : Colors.white;
  // Shared by both buttons and drawn in the text colour, so the border stands out on either kind
  // of sheet.
  const outline: ViewStyle = { borderWidth: 1, borderColor: ink };
  return (
    <QuickActionMenu
      isVisible={isVisible}
      toggleModal={toggleModal}
      closeModal={closeModal}
      type={modalType}
      title="logout_title"
      headerStyle={styles.header}
      customGradientBackgroundColors={
        isDark && !modalType ? colors.quickActionGradientColors.primary.slice(1) : undefined
      }
      testID={testIds.LogOutQA}
    >
      <KRText
        i18nKey="logout_description"
        testID={testIds.LogOutTitle}
        style={[styles.question, { color: ink }, titleStyle]}
      />
      <KRButton
        type="secondary"
        title="logout_button"
        onPress={logout}
        style={[outline, { backgroundColor: colors.activeColorTwo }, btnSuccessStyle]}
        textStyle={[styles.buttonText, { color: colors.fixedColor }, btnSuccessTextStyle]}
        testKey={testIds.LogOutQALogOutBtn}
      />
      <KRButton
        type="primary"
        title="logout_cancel_button"
        onPress={toggleModal}
        style={[styles.cancel, outline, btnRejectStyle]}
        textStyle={[styles.buttonText, { color: ink }, btnRejectTextStyle]}
        testKey={testIds.LogOutQACancelBtn}
      />
    </QuickActionMenu>
  );
}

/**
 * The cancel button is transparent and lets the sheet show through, so only its outline and text
 * mark it.
 */
const styles = StyleSheet.create({
  header: { marginHorizontal: 0 },
  question: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 24,
    lineHeight: 30,
    marginTop: 21,
    marginBottom: 32,
  },
  buttonText: { fontSize: 18 },
  cancel: {
    marginTop: 16,
    marginBottom: 10,
    backgroundColor: Colors.transparent,
  },
});
