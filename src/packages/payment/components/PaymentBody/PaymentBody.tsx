/*
 * Puts together the middle of a payment step from one large set of properties. Heading,
 * description, error message and tabs come first, each shown only if its property is set, and then
 * Content picks exactly one view by testing flags in a fixed order. The whole set is handed down
 * to most views, each of which reads the properties it knows. Choices and input go back to the
 * parent through callbacks, and it is the parent that changes the flags. An effect also keeps the
 * surrounding frame informed about its close button.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/images';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { CustomTab, CustomTabs } from '@/packages/framework/CustomTabs/CustomTabs';
import { QrScanner, type QrScannerProps } from '@/platform/QrScanner';
import { TOPUP_TAB_TYPES, type TopUpTab } from '../../customAmount';
import type { Recipient } from '../../records';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { ContactList } from '../ContactList/ContactList';
import type { ListedContact } from '../ContactList/contactRows';
import { PaymentCardForm, type PaymentCardFormProps } from '../PaymentCardForm/PaymentCardForm';
import {
  TopUpRecipientSection,
  type TopUpRecipientSectionProps,
} from '../Recipient/TopUpRecipientSection';
import { AutoTopUpOccurrenceSelector } from '../Schedule/AutoTopUpOccurrenceSelector';
import { BillDaySelector } from '../Schedule/BillDaySelector';
import type { AutoTopUpData, OccurrenceOption } from '../Schedule/occurrences';
import { VoucherTopupInput, type VoucherTopupInputProps } from '../Voucher/VoucherTopupInput';
import { CustomAmountInput, type CustomAmountInputProps } from './CustomAmountInput';
import { OfferGiftView, type OfferGiftViewProps } from './OfferGiftView';
import { PaymentCenterView, type PaymentCenterViewProps } from './PaymentCenterView';
import { PaymentValues, type PaymentValuesProps } from './PaymentValues';

/**
 * A name that several views share is a single property here. For example, currency serves the
 * custom amount, the wheel and the auto top-up selector, and titleID serves both the offer and the
 * status view. TypeScript accepts this only while the shared names have compatible types, so
 * changing one in a child can break this interface.
 */
export interface PaymentBodyProps
  extends
    PaymentValuesProps,
    CustomAmountInputProps,
    OfferGiftViewProps,
    Omit<PaymentCenterViewProps, 'containerStyle' | 'titleStyle'>,
    VoucherTopupInputProps,
    Omit<TopUpRecipientSectionProps, 'phone' | 'onContactListPress'>,
    PaymentCardFormProps {
  mainTitle?: string;
  mainTitlePlaceHolders?: KRTextProps['placeHolders'];
  mainTitleID?: string;
  /** Puts the gift picture before the heading. */
  titleGift?: boolean;
  description?: string;
  descriptionPlaceHolders?: KRTextProps['placeHolders'];
  descriptionID?: string;
  /** Says why the view below is shown again. */
  errorMessage?: string;

  /**
   * Shows the two tabs above the view. They don't switch it: a press only calls onSelectTabChange,
   * and the parent has to update selectedTab and flags such as isCustomAmount.
   */
  withCustomTabAmount?: boolean;
  selectedTab?: TopUpTab;
  onSelectTabChange?: (tab: TopUpTab) => void;

  // The first of these flags that is set picks the view; with none, it is the status.
  shouldScanVoucherCode?: boolean;
  isVoucherTopUp?: boolean;
  isCustomAmount?: boolean;
  isTopUpSomeOne?: boolean;
  isContactList?: boolean;
  isAutoBillSetup?: boolean;
  isAutoTopUpSetup?: boolean;
  isAddingPaymentCard?: boolean;
  /**
   * The wheel also appears for singleValue alone, which is checked together with this flag.
   */
  wheelSelector?: boolean;

  onQRRead?: (code: string) => void;
  qrCodeScannerProps?: Partial<QrScannerProps>;
  /** Of the line above the scanner. */
  subtitleStyle?: StyleProp<TextStyle>;

  /**
   * Passed to the recipient section as phone, just as onContactListIconPress becomes
   * onContactListPress. That is why those two names are omitted from the inherited properties.
   */
  phoneNo?: string;
  onContactListIconPress?: () => void;
  recentContacts?: ListedContact[];
  /**
   * Called with the contact that is pressed in the list.
   */
  validateContactNumber?: (contact: Recipient) => void;

  dateFilterBarTitle?: string;
  dateFilterBarDescription?: string;
  /** Counted from 1. */
  dateFilterBarSelectedDay?: string | number;
  dateFilterBarDaysCount?: number;
  onSelectBillDay?: (day: string) => void;

  occurrenceSelectionTitle?: string;
  occurrenceSelectionOptions?: OccurrenceOption[];
  autoTopUpData?: AutoTopUpData;
  onSelectAutoTopUpData?: (data: AutoTopUpData) => void;

  /**
   * Counts as false when left out, so a step has to ask for the close button.
   */
  withCloseButton?: boolean;
  /** Told whether the frame may show its close button beside this view. */
  setWithCloseButton?: (isShown: boolean) => void;
}

/**
 * The gift picture is positioned absolutely and takes up no room in the text. These spaces push
 * the first line of the heading to the right so that the picture doesn't cover it.
 */
const roomForGift = ' '.repeat(7);

function Heading({
  mainTitle = '',
  mainTitlePlaceHolders,
  mainTitleID,
  titleGift,
  giftIcon = 'ic_rewards',
}: PaymentBodyProps) {
  const common = useCommonStyles();
  // The pictures of the current theme, among which toPicture looks up giftIcon.
  const images = getThemeImages(useTheme().name);
  // With a gift, the heading is translated here, because the spaces must go before the finished
  // text and not before its key.
  return (
    <View
      style={[common.inset, styles.header]}
      testID={testIds.PaymentBodyMainTitleHeaderContainer}
    >
      <KRText
        role="heading"
        i18nKey={mainTitle}
        placeHolders={mainTitlePlaceHolders}
        style={common.heading}
        testID={mainTitleID}
      >
        {titleGift && roomForGift + Translator.translate(mainTitle, mainTitlePlaceHolders)}
      </KRText>
      {titleGift && (
        <Icon
          name={toPicture(giftIcon, images)}
          size={30}
          style={styles.gift}
          testID={testIds.PaymentBodyTitleGiftIcon}
        />
      )}
    </View>
  );
}

/**
 * Tests the flags from top to bottom and returns at the first match, so their order is a rule.
 * With both shouldScanVoucherCode and isVoucherTopUp set, for instance, the scanner wins over the
 * voucher field. Moving a branch changes what such combinations show.
 */
function Content(props: PaymentBodyProps) {
  const common = useCommonStyles();

  if (props.shouldScanVoucherCode) {
    // The caller's scanner properties may replace the style, but onRead comes after them and so
    // always leads to onQRRead.
    return (
      <View style={[common.inset, styles.header]}>
        <KRText i18nKey="voucher_top_up_scan_hint" style={[common.text, props.subtitleStyle]} />
        <QrScanner
          style={styles.scanner}
          {...props.qrCodeScannerProps}
          onRead={(code) => props.onQRRead?.(code)}
        />
      </View>
    );
  }
  if (props.isVoucherTopUp) {
    return (
      <View style={[common.inset, styles.header]}>
        <KRText
          role="heading"
          i18nKey="de_voucher_top_up_subtitle"
          style={common.heading}
          testID={testIds.PaymentBodyVoucherTopUpSubtitle}
        />
        <VoucherTopupInput {...props} />
      </View>
    );
  }
  if (props.isCustomAmount) return <CustomAmountInput {...props} />;
  if (props.isTopUpSomeOne) {
    // The renamed properties come after the spread, so they are the ones that count.
    return (
      <View style={styles.recipient} testID={testIds.PaymentBodyVoucherTopUpSomeOneContainer}>
        <TopUpRecipientSection
          {...props}
          phone={props.phoneNo}
          onContactListPress={props.onContactListIconPress}
        />
      </View>
    );
  }
  if (props.isContactList) {
    return (
      <View style={common.inset} testID={testIds.PaymentBodyContactListContainer}>
        <ContactList
          recentContacts={props.recentContacts}
          onPressContact={props.validateContactNumber}
        />
      </View>
    );
  }
  if (props.isAutoBillSetup) {
    // The day counts from 1 and the selector from 0, so "15" gives index 14. With no day, 0 - 1
    // gives -1, which matches no entry.
    return (
      <View style={styles.header} testID={testIds.PaymentBodySetupAutobillContainer}>
        <BillDaySelector
          title={props.dateFilterBarTitle}
          description={props.dateFilterBarDescription}
          daysCount={props.dateFilterBarDaysCount}
          selectedIndex={Number(props.dateFilterBarSelectedDay ?? 0) - 1}
          onItemSelect={props.onSelectBillDay}
        />
      </View>
    );
  }
  if (props.isAutoTopUpSetup) {
    return (
      <View style={styles.header} testID={testIds.PaymentBodySetupAutoTopUpContainer}>
        <AutoTopUpOccurrenceSelector
          title={props.occurrenceSelectionTitle}
          currency={props.currency}
          occurrenceOptions={props.occurrenceSelectionOptions ?? []}
          selectedData={props.autoTopUpData}
          setAutoTopUpData={props.onSelectAutoTopUpData}
        />
      </View>
    );
  }
  // The inset comes before the spread, so a contentContainerStyle among the properties replaces
  // it.
  if (props.isAddingPaymentCard)
    return <PaymentCardForm contentContainerStyle={common.inset} {...props} />;
  // isBillingPayment does not lead here by itself. It only changes what PaymentValues shows once
  // one of these two flags has chosen it.
  if (props.wheelSelector || props.singleValue) return <PaymentValues {...props} />;
  // Since isReward is caught here, the status view below is not reached with it set.
  if (props.isReward) return <OfferGiftView {...props} />;
  // Both styles follow the spread, so values that slip in among the properties cannot affect the
  // status view.
  return <PaymentCenterView {...props} containerStyle={common.inset} titleStyle={undefined} />;
}

/** The middle of a payment step: the one view that its properties call for. It decides nothing. */
export function PaymentBody(props: PaymentBodyProps) {
  const { description, errorMessage, withCloseButton = false, setWithCloseButton } = props;
  const common = useCommonStyles();
  // The error message takes the colour that the theme gives to the helper text of a faulty input.
  const { helperText } = useTheme().colors.textInput.error;

  // Tells the frame on mount and whenever either value changes. The cleanup allows the button
  // again, so a step that hid it does not leave it hidden for whatever comes next. The parent
  // should pass a stable function: a new one on each render would run the cleanup and the effect
  // each time, calling it with true and then with the current value.
  useEffect(() => {
    setWithCloseButton?.(withCloseButton);
    return () => setWithCloseButton?.(true);
  }, [withCloseButton, setWithCloseButton]);

  // The double negation turns an empty text into false, so no bare string ends up directly inside
  // the View.
  return (
    <View testID={testIds.PaymentBodyContentPadding}>
      {!!props.mainTitle && <Heading {...props} />}
      {!!description && (
        <KRText
          i18nKey={description}
          placeHolders={props.descriptionPlaceHolders}
          style={[common.inset, common.text, styles.line]}
          testID={props.descriptionID}
        />
      )}
      {!!errorMessage && (
        <KRText
          role="alert"
          i18nKey={errorMessage}
          style={[common.inset, common.text, styles.line, { color: helperText }]}
        />
      )}
      {props.withCustomTabAmount && (
        <CustomTabs
          selectedTab={props.selectedTab}
          onPress={props.onSelectTabChange}
          containerStyle={common.inset}
        >
          <CustomTab value={TOPUP_TAB_TYPES.DEFAULT_TOPUP}>custom_auto_top_up_first_tab</CustomTab>
          <CustomTab value={TOPUP_TAB_TYPES.CUSTOM_AMOUNT_TOPUP}>
            custom_auto_top_up_second_tab
          </CustomTab>
        </CustomTabs>
      )}
      <Content {...props} />
    </View>
  );
}

/**
 * The gift is taken out of the layout and pinned to the top left of the heading, where the leading
 * spaces leave room for it.
 */
const styles = StyleSheet.create({
  header: { marginTop: 8, marginBottom: 8 },
  gift: { position: 'absolute', top: 0, left: 0 },
  line: { marginVertical: 8 },
  scanner: { marginTop: 16, borderRadius: 6 },
  recipient: { minHeight: 380 },
});
