/*
 * Shows the default bank account of a customer and lets them change its IBAN in a sheet. The body
 * is a shimmer, an error, the account card or an invitation to add an account, depending on the
 * props. The card's button opens `EditSheet`, which holds the form and, when its cross is pressed,
 * a question about closing. The screen keeps only whether the sheet is open and how often it was
 * opened; the host's verify and save calls pass through to the form untouched.
 */
import { useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {
  ErrorScreen,
  type ErrorScreenProps,
} from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import { InlineLink } from '@/packages/foundation/components/InlineLink/InlineLink';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  QuickActionMenu,
  type QuickActionMenuProps,
} from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { bankAccountLoadingConfig } from '../../loadingConfigs';
import { PaymentScreenTypes as Screens } from '../../paymentTypes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { BankAccountCard, type BankAccountCardProps } from './BankAccountCard';
import { EditBankAccountForm, type EditBankAccountFormProps } from './EditBankAccountForm';

/** An empty `bankAccountData` means that the customer has no account. */
interface BankAccountMethodScreenProps extends EditBankAccountFormProps, BankAccountCardProps {
  /**
   * Takes precedence over `isError`: while it is set, neither an error nor an account is drawn.
   */
  isLoading?: boolean;
  isError?: boolean;
  error?: ErrorScreenProps;
  /** The link that adds a first account. */
  onLinkPress?: () => void;
  /**
   * When false, the link's text stays in the sentence as plain text and `onLinkPress` has no use.
   */
  withHyperlink?: boolean;
  addBankAccountHyperlinkStyle?: StyleProp<TextStyle>;
  /** Lets who is asked about closing the form go back to it. */
  withBackButton?: boolean;
  backButtonStyle?: StyleProp<ViewStyle>;
  backButtonTextStyle?: StyleProp<TextStyle>;
  /**
   * Spread last onto the menu, so these win over the sheet's own settings. A `closeModal` given
   * here replaces the step that asks before closing.
   */
  editModalProps?: Partial<QuickActionMenuProps>;
  /**
   * Spread last onto the screen, so a title or test id in here wins. The close button is shown by
   * default only if this has an `onClose`.
   */
  screenProps?: KRScreenProps;
  bankAccountContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Stands in for the card when there is no IBAN. The link sits inside the subtitle's text, so that
 * both read as one sentence.
 */
function NoAccount({
  onLinkPress,
  withHyperlink = true,
  addBankAccountHyperlinkStyle,
}: BankAccountMethodScreenProps) {
  const common = useCommonStyles();
  const link = Translator.translate('payment_methods_add_bank_account_hyperlink_text');
  return (
    <View style={[common.inset, styles.empty]} testID={testIds.NoAccountsContainer}>
      <KRText
        i18nKey="payment_methods_no_bank_account_title"
        style={[common.bold, common.centred, styles.emptyTitle]}
      />
      <KRText style={[common.text, common.centred]}>
        {Translator.translate('payment_methods_no_bank_account_subtitle')}{' '}
        <KRText type="tertiary" style={addBankAccountHyperlinkStyle}>
          {withHyperlink ? (
            <InlineLink onPress={onLinkPress} testID={testIds.BankAccountHyperLink}>
              {link}
            </InlineLink>
          ) : (
            link
          )}
        </KRText>
      </KRText>
    </View>
  );
}

interface EditSheetProps extends BankAccountMethodScreenProps {
  isVisible: boolean;
  close: () => void;
}

/**
 * Switches between the form and the question about closing. `onSaveSuccessPress` is taken out of
 * the props because the sheet has to close itself before the host hears of the success.
 */
function EditSheet({ isVisible, close, onSaveSuccessPress, ...props }: EditSheetProps) {
  const common = useCommonStyles();
  // Set by the cross, which does not close the sheet but asks first; only the answer closes it.
  const [isConfirming, setConfirming] = useState(false);
  // Follows the form's view, since the cross belongs to the form alone: a running request and its
  // result have none. It starts as true because the form reports changes of view, not its first
  // one.
  const [showsForm, setShowsForm] = useState(true);
  const goBack = () => setConfirming(false);

  // The menu gets a back handler only while the question shows. It returns to the form if
  // `withBackButton` is set and otherwise closes the sheet, in step with whether the question
  // offers a button for going back.
  return (
    <QuickActionMenu
      isVisible={isVisible}
      type="secondary"
      title="edit_bank_account_modal_title"
      withCloseButton={showsForm && !isConfirming}
      closeModal={() => setConfirming(true)}
      onBackButtonPress={isConfirming ? (props.withBackButton ? goBack : close) : undefined}
      withKeyboardAvoid
      headerStyle={styles.sheetHeader}
      contentContainerStyle={styles.sheet}
      testID={testIds.EditBankAccountModal}
      {...props.editModalProps}
    >
      {isConfirming ? (
        <View style={common.buttons} testID={testIds.ConfirmCloseContainer}>
          <KRText role="heading" i18nKey="confirm_close_modal_title" style={common.heading} />
          <KRText i18nKey="confirm_close_modal_subtitle" style={[common.text, styles.question]} />
          {props.withBackButton && (
            <KRButton
              title="payment_method_options_back_close_modal_button_title"
              onPress={goBack}
              style={props.backButtonStyle}
              textStyle={props.backButtonTextStyle}
            />
          )}
          <KRButton type="secondary" title="confirm_close_modal_button_title" onPress={close} />
        </View>
      ) : (
        <EditBankAccountForm
          // The sheet has no cross after a failure, so it needs this way out.
          withCloseButton
          onBackPress={close}
          onClosePress={close}
          {...props}
          getCurrentView={(view) => {
            // The sheet needs this callback for itself, so it has to pass each view on to the
            // host's own `getCurrentView`.
            setShowsForm(view === Screens.EDIT_BANK_ACCOUNT_FORM);
            props.getCurrentView?.(view);
          }}
          onSaveSuccessPress={() => {
            close();
            onSaveSuccessPress?.();
          }}
        />
      )}
    </QuickActionMenu>
  );
}

/** The customer's default bank account, and the sheet that changes it. */
export function BankAccountMethodScreen(props: BankAccountMethodScreenProps) {
  const common = useCommonStyles();
  const { divider } = useTheme().colors;
  // `showing` is the key of the sheet. Opening goes from 0 to 1 and mounts a fresh sheet; closing
  // keeps 1, so the same sheet is told to hide; the next opening makes it 2. Without the count, a
  // second opening would still show the success view or the question that the first one ended
  // with.
  const [sheet, setSheet] = useState({ isVisible: false, showing: 0 });
  // The card gets this as its button's handler, but the props are spread after it, so an
  // `onRightButtonPress` from the host takes its place and the sheet is not opened from here.
  const open = () => setSheet({ isVisible: true, showing: sheet.showing + 1 });

  function account() {
    // An error is checked before the account, so a failed load with empty data is not mistaken for
    // a customer without one.
    if (props.isError)
      return (
        <ErrorScreen backgroundStyle={styles.error} iconStyle={styles.errorIcon} {...props.error} />
      );
    // An empty string counts as no account, just like a missing IBAN.
    return props.bankAccountData.IBAN ? (
      <BankAccountCard onRightButtonPress={open} {...props} />
    ) : (
      <NoAccount {...props} />
    );
  }

  return (
    <KRScreen
      title="payment_method_bank_account_screen_title"
      showClose={!!props.screenProps?.onClose}
      containerStyle={props.bankAccountContainerStyle}
      testID={testIds.BankAccountScreen}
      {...props.screenProps}
    >
      {props.isLoading ? (
        <View aria-busy testID={testIds.BankAccountLoading}>
          <Shimmer config={bankAccountLoadingConfig} />
          <View style={[common.inset, styles.line, { backgroundColor: divider }]} />
        </View>
      ) : (
        <ScrollView>
          <KRText
            role="heading"
            i18nKey="payment_methods_default_bank_account"
            style={[common.inset, common.heading, styles.heading]}
          />
          {account()}
        </ScrollView>
      )}
      <EditSheet
        key={sheet.showing}
        {...props}
        isVisible={sheet.isVisible}
        close={() => setSheet({ ...sheet, isVisible: false })}
      />
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 60, marginBottom: 24 },
  line: { height: 1, marginTop: 20 },
  empty: { marginTop: 24, gap: 8 },
  emptyTitle: { fontSize: 18 },
  error: { height: 'auto', paddingBottom: 24 },
  errorIcon: { marginTop: 40 },
  sheetHeader: { marginHorizontal: 0 },
  sheet: { paddingBottom: 16 },
  question: { marginBottom: 28 },
});
