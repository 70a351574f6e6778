/*
 * Shows the payment sheet in its variants against a pretend backend. `useHost` supplies cards,
 * amounts and answers, `Host` puts them into a sheet with an opener, and the exported samples
 * differ only in the props they add. The last sample does without the sheet and holds the payment
 * options itself, which lets it name a screen directly.
 */
import { useEffect, useState } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Images } from '@/packages/foundation/featureTheme/images';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { Translator } from '@/packages/foundation/services/translator';
import { User_Types } from '@/packages/foundation/services/userTypes';
import {
  isAutoBill,
  isAutoTopUp,
  PaymentScreenTypes,
  VoucherCodeErrorTypes,
} from '../paymentTypes';
import { refuse, sampleCards, sampleValidations, useBackend, useWallet } from '../sampleHost';
import type { ConfirmRequest, PaymentOptions } from './flow/contract';
import { Payment } from './Payment';
import { PaymentQuickAction, type PaymentQuickActionProps } from './PaymentQuickAction';

/**
 * Amounts are strings here, as the wheel takes them, and `gift` below converts them to numbers to
 * compare them.
 */
const wheelValues = ['5', '10', '15', '20', '30', '50'].map((value) => ({ value }));
const offerValues = {
  giftValue: 5,
  giftUnit: 'GB',
  giftType: 'data',
  giftNormalPrice: 9,
  giftOfferPrice: 4,
  currency: '€',
  endDate: '31. 12. 2027',
};
/**
 * Marks the amounts from 20 upwards as carrying the gift, so 5, 10 and 15 go without. The
 * preselected amount repeats one of the marked entries.
 */
const gift = {
  offerValues,
  wheelValues: wheelValues.map(({ value }) => ({ value, gift: Number(value) >= 20 })),
  defaultWheelValue: [{ value: '20', gift: true }],
};
/**
 * With 100.5 of 250 already paid, 149.5 remains to be settled.
 */
const bill = {
  type: 'BILLING_PAYMENT' as const,
  isBillingPayment: true,
  singleValue: true,
  value: { value: 250, paidValue: 100.5, currency: '€' },
  billPaymentSuccessPlaceholders: ['11/2026'],
  QATitle: 'Vyúčtování 11/2026',
  QASubtitle: 'K úhradě',
};
const someoneElse = {
  type: 'TOP_UP_SOMEONE_ELSE' as const,
  userType: User_Types.PAY_M,
  withTopUpSomeOneElseTitle: true,
  // Spaces are dropped before the test, so "777 123 456" passes as nine digits that start with 6
  // or 7. The prefix +420 is optional, and any other prefix fails.
  phoneNumberValidation: (text: string) => /^(\+420)?[67]\d{8}$/.test(text.replaceAll(' ', '')),
  accounts: [
    { id: 1, name: 'Jana', phone: '777 123 456', image: Images.piMo },
    { id: 2, name: 'Tomáš', phone: '608 222 333', image: Images.piMo },
  ],
  recentContacts: [{ name: 'Babička', id: '602 111 222' }],
};

/**
 * Shapes the answer after the kind of request: an object with the day for an auto bill, a list of
 * amount and translated occurrence for an auto top-up, and otherwise the new balance with the
 * remaining extra. The day is looked at first, so a request that carried both would be answered as
 * a bill.
 */
function resultOf({ selectedDay, autoTopUpData, selectedValue }: ConfirmRequest) {
  if (selectedDay) return { day: selectedDay, month: '1/2027' };
  if (autoTopUpData)
    return [
      autoTopUpData.autoTopUpValue?.value,
      Translator.translate(autoTopUpData.selectedValue ?? ''),
    ];
  return { balance: selectedValue?.value, remainingExtra: 7 };
}

interface HostProps extends SampleProps, Partial<PaymentQuickActionProps> {
  /** The first call of any kind is refused. */
  refuses?: boolean;
  cards?: typeof sampleCards;
}

/** A voucher that ends in 0 does not exist, and one that ends in 9 has expired. */
function useHost({ report, refuses, cards }: HostProps) {
  const { paymentCards, defaultPayment, choose, put } = useWallet(cards);
  // One `call` serves card saving, confirmation, the extra offer and accepted vouchers, so a
  // refusal goes to whichever of them comes first, and trying again can then succeed.
  const call = useBackend(
    refuses && { name: 'Payment refused', message: 'Your bank did not accept the card.' },
  );
  return {
    paymentCards,
    defaultPayment,
    wheelValues,
    currency: '€',
    customAmountMaximum: 500,
    autoTopUpMonthDaysLimit: 31,
    validations: sampleValidations,
    onSelectDefaultCard: (card) => choose(card.lastFourDigits),
    // A refused save skips both later steps, so the wallet neither gains the card nor selects it.
    // On success, `choose` receives what `put` hands on.
    onPressSaveCard: (card) => call(card).then(put).then(choose),
    // Reports the request before the backend answers, so a refused confirmation is reported too.
    onPressConfirmSelection(request) {
      report('onPressConfirmSelection')(request);
      return call(resultOf(request));
    },
    onPressAddExtraOffer: () => call({ remainingExtra: 7, unit: 'GB' }),
    // The last digit decides. Codes ending in 0 or 9 are refused here without reaching `call`, so
    // they leave the refusal asked for by `refuses` unspent. The `cause` tells the two failures
    // apart, and any other code is worth "20 €".
    onPressConfirmVoucherCode(code) {
      const { NON_EXISTENT_CODE, EXPIRED_CODE } = VoucherCodeErrorTypes;
      if (code.endsWith('0'))
        return refuse({
          name: 'Unknown code',
          message: 'There is no such voucher.',
          cause: NON_EXISTENT_CODE,
        });
      if (code.endsWith('9'))
        return refuse({
          name: 'Expired',
          message: 'This voucher is too old.',
          cause: EXPIRED_CODE,
        });
      return call('20 €');
    },
  } satisfies Partial<PaymentQuickActionProps>;
}

/**
 * The order of the spreads matters. A sample's own props come after the host's and replace them,
 * as its `wheelValues` do for the gift, while visibility and closing come last so that the opener
 * keeps control of them. The two setup flags follow from `type` unless a sample sets them.
 */
function Host(props: HostProps) {
  const host = useHost(props);
  return (
    <Opener>
      {(isVisible, close) => (
        <PaymentQuickAction
          {...host}
          isAutoBillSetup={isAutoBill(props.type)}
          isAutoTopUpSetup={isAutoTopUp(props.type)}
          {...props}
          isVisible={isVisible}
          toggleModal={close}
          closeModal={close}
        />
      )}
    </Opener>
  );
}

export const TopUp: Sample = (p) => <Host {...p} type="BALANCE_TOP_UP" />;
export const TopUpRefused: Sample = (p) => <Host {...p} type="BALANCE_TOP_UP" refuses />;
/**
 * Starts with an empty wallet, so a card has to be added first, and saving it is then the call
 * that gets refused.
 */
export const WithoutCard: Sample = (p) => <Host {...p} type="BALANCE_TOP_UP" cards={[]} refuses />;
export const Gift: Sample = (p) => <Host {...p} type="GIFT_AFTER_PAY" {...gift} />;
export const Bill: Sample = (p) => <Host {...p} {...bill} />;
export const BillRefused: Sample = (p) => <Host {...p} {...bill} refuses />;
export const AutoBill: Sample = (p) => <Host {...p} type="SETUP_AUTO_BILL" />;
/**
 * Opens with day 15 already chosen, and its first confirmation fails.
 */
export const EditAutoBillRefused: Sample = (p) => (
  <Host {...p} type="EDIT_AUTO_BILL" autoBillInitialDay={15} refuses />
);
export const AutoTopUp: Sample = (p) => <Host {...p} type="SETUP_AUTO_TOP_UP" />;
export const EditAutoTopUpRefused: Sample = (p) => (
  <Host
    {...p}
    type="EDIT_AUTO_TOP_UP"
    autoTopUpInitialData={{ occurrence: 'amount', selectedIndex: 4, selectedValue: 5 }}
    refuses
  />
);
export const SomeoneElse: Sample = (p) => <Host {...p} {...someoneElse} />;
export const SomeoneElseRefused: Sample = (p) => <Host {...p} {...someoneElse} refuses />;
export const Voucher: Sample = (p) => <Host {...p} type="VOUCHER_TOP_UP" />;

/**
 * Names no `type` of its own: the kind of payment comes from the `paymentType` of the item
 * pressed.
 */
export const ChoiceOfMethod: Sample = (p) => (
  <Host
    {...p}
    paymentMethodOptions={[
      {
        paymentType: 'BALANCE_TOP_UP',
        itemTitle: 'Card',
        itemSubTitle: 'Once, now',
        itemImage: Images.ic_payment_red,
      },
      {
        paymentType: 'VOUCHER_TOP_UP',
        itemTitle: 'Voucher',
        itemSubTitle: 'With a code',
        itemImage: Images.ic_tick_solution,
      },
      {
        paymentType: 'SETUP_AUTO_TOP_UP',
        itemTitle: 'Automatic',
        itemSubTitle: 'Again and again',
        itemImage: Images.piMo,
      },
    ]}
  />
);

export const Loading: Sample = (p) => <Host {...p} type="BALANCE_TOP_UP" isLoading />;
export const LoadingAutoBill: Sample = (p) => <Host {...p} type="SETUP_AUTO_BILL" isLoading />;

/**
 * Trying again clears the error for good, since `isMended` never goes back to false. The sheet
 * then shows the ordinary auto top-up.
 */
export const LoadingFailed: Sample = (p) => {
  const [isMended, setMended] = useState(false);
  return (
    <Host
      {...p}
      type="SETUP_AUTO_TOP_UP"
      loadingError={!isMended && { message: 'We could not load the amounts.' }}
      onTryAgainPress={() => setMended(true)}
    />
  );
};

/** A host that places `Payment` itself can name a screen that the flow never reaches alone. */
export const ExtraData: Sample = (p) => {
  // The options live here and not in a sheet, so this component can overwrite them at will.
  const [options, setOptions] = useState<PaymentOptions>({});
  const [showing, setShowing] = useState(0);
  // Names the offer screen from a timer, after `Payment` has mounted with empty options. It
  // replaces the options as a whole, dropping whatever the flow had stored. A higher `showing`
  // runs the effect again, which brings the offer back after the flow has moved on, and the
  // cleanup cancels a timer still pending.
  useEffect(() => {
    const timer = setTimeout(() => setOptions({ screen: PaymentScreenTypes.ADDDATAOFFER }));
    return () => clearTimeout(timer);
  }, [showing]);
  return (
    <>
      <Payment
        {...useHost(p)}
        {...gift}
        type="GIFT_AFTER_PAY"
        isPaymentMethod
        paymentOptions={options}
        setPaymentOptions={setOptions}
        toggleModal={p.report('toggleModal')}
      />
      <KRButton type="quaternary" title="Offer again" onPress={() => setShowing(showing + 1)} />
    </>
  );
};
