/*
 * Covers a top-up of another number, from choosing the recipient to the outcome of the payment.
 * startWithRecipient either opens the choice or takes the first account as the recipient. A typed
 * number, a saved one and a picked contact all pass through chooseRecipient, which moves on to the
 * amount screen. confirmTopUpOfOther then reads the recipient from options.selectedTopupData, not
 * from state.phoneNo, so a number counts for the payment only after it has been submitted.
 */
import { Translator } from '@/packages/foundation/services/translator';
import { User_Types } from '@/packages/foundation/services/userTypes';
import { TOPUP_TAB_TYPES } from '../../customAmount';
import { PaymentScreenTypes as Screens } from '../../paymentTypes';
import type { Recipient, SavedCard } from '../../records';
import { amountScreenOf, amountToPay } from './amountSteps';
import type { Balance, Change, Flow, PaymentOptions } from './contract';

/** The options under which the user chooses whom to top up. */
export const recipientChoice: PaymentOptions = {
  screen: Screens.TOP_UP_SOMEONE_ELSE,
  isTopupSomeoneElseTitleVisible: false,
  isBackButton: false,
  withCustomTabAmount: false,
};

export function startWithRecipient({ host }: Flow): Change {
  const { userType, accounts, paymentScreenType } = host;
  // PAY_M users may choose without further conditions, PAY_G users only when the host sets
  // isSelectRecipientPayGType; everyone else gets the first account.
  const mayChoose =
    userType === User_Types.PAY_M ||
    (userType === User_Types.PAY_G && host.isSelectRecipientPayGType);
  if (mayChoose) {
    // While the host reports the loading screen, that screen replaces the one in recipientChoice;
    // otherwise the spread of false adds nothing.
    const isWaiting = paymentScreenType === Screens.TOP_UP_SOMEONE_ELSE_LOADING;
    return {
      state: { selectedTab: TOPUP_TAB_TYPES.DEFAULT_TOPUP },
      options: { ...recipientChoice, ...(isWaiting && { screen: paymentScreenType }) },
    };
  }
  // With no accounts, name and phone are both undefined and the flow still goes on without the
  // choice screen.
  const { name, phone } = accounts?.[0] ?? {};
  return {
    state: { phoneNo: phone },
    options: { isTopupSomeoneElseTitleVisible: true, selectedTopupData: { name, phone } },
  };
}

function chooseRecipient({ state, host }: Flow, recipient: Recipient): Change {
  // The tab is written back to the state, so a flow that had none holds DEFAULT_TOPUP from here
  // on.
  const { selectedTab = TOPUP_TAB_TYPES.DEFAULT_TOPUP } = state;
  return {
    state: { phoneNo: recipient.phone, selectedTab, status: amountScreenOf(selectedTab) },
    options: {
      screen: undefined,
      title: undefined,
      selectedTopupData: recipient,
      isBackButton: false,
      isTopupSomeoneElseTitleVisible: true,
      withCustomTabAmount: true,
    },
    tell: () => host.getTopUpData?.(),
  };
}

export const recipientSteps = {
  onContactListIconPress: (): Change => ({
    options: { screen: Screens.TOP_UP_SOMEONE_ELSE_CONTACT_LIST, isBackButton: true },
  }),

  // The contact is stored but not yet submitted: recipientChoice keeps the choice screen open, and
  // the title flag must follow its spread to win over the false in it.
  validateContactNumber: (_: Flow, contact: Recipient): Change => ({
    state: { phoneNo: contact.phone, isSelectedFromContact: true },
    options: {
      ...recipientChoice,
      isTopupSomeoneElseTitleVisible: true,
      selectedTopupData: contact,
    },
  }),

  onSaveTopUpSomeOneCard: (flow: Flow, { name, phone }: Recipient) =>
    chooseRecipient(flow, { name, phone }),

  onTopUpRecipientNumberSubmit(flow: Flow) {
    const { phoneNo, isSelectedFromContact } = flow.state;
    const contact = flow.options.selectedTopupData;
    // The name is kept only while the number is still the contact's. A contact with phone '111'
    // and a field edited to '112' gives { name: '', phone: '112' }.
    const isContact = isSelectedFromContact && contact && contact.phone === phoneNo;
    return chooseRecipient(flow, isContact ? contact : { name: '', phone: phoneNo });
  },

  setPhoneNo: (_: Flow, phoneNo: string): Change => ({ state: { phoneNo } }),

  setIsValidTopupNumber: (_: Flow, isValidTopupNumber: boolean): Change => ({
    state: { isValidTopupNumber },
  }),

  /** The header names a picked contact only as long as the number is still theirs. */
  setIsSelectedFromContact: (_: Flow, isSelectedFromContact: boolean): Change => ({
    state: { isSelectedFromContact },
    options: { isTopupSomeoneElseTitleVisible: isSelectedFromContact },
  }),
};

export function confirmTopUpOfOther(flow: Flow, paymentCardData?: SavedCard): Change {
  const {
    state,
    host,
    options: { selectedTopupData },
  } = flow;
  const { paymentScreenType } = host;
  // After an error this press sends nothing if the host names a screen: DEFAULT submits the number
  // again and so returns to the amount, any other is shown as it is. Without a named screen the
  // payment is sent again.
  if (state.status === Screens.TOP_UP_SOMEONE_ELSE_ERROR && paymentScreenType) {
    return paymentScreenType === Screens.DEFAULT
      ? recipientSteps.onTopUpRecipientNumberSubmit(flow)
      : { state: { status: paymentScreenType } };
  }
  // A typed number has the name '', so || is needed here to fall through to the phone; ?? would
  // keep the empty name and leave the title unformatted.
  const who = selectedTopupData?.name || selectedTopupData?.phone;
  return {
    state: { status: Screens.TOP_UP_SOMEONE_ELSE_LOADING },
    options: {
      isTopupSomeoneElseTitleVisible: false,
      title:
        who &&
        Translator.translate('top_up_someone_else_quick_action_title_with_formatting', [who]),
    },
    request: {
      send: () =>
        host.onPressConfirmSelection?.({
          selectedValue: amountToPay(flow),
          paymentCardData,
          selectedTopupData,
        }),
      onDone: (result) => ({
        state: {
          newBalance: (result ?? {}) as Balance,
          status: Screens.TOP_UP_SOMEONE_ELSE_SUCCESS,
        },
      }),
      onRefused: (error) => ({ state: { error, status: Screens.TOP_UP_SOMEONE_ELSE_ERROR } }),
    },
  };
}

export const backToAmount = ({ state: { selectedTab } }: Flow): Change => ({
  state: { status: amountScreenOf(selectedTab) },
  options: {
    isTopupSomeoneElseTitleVisible: true,
    title: undefined,
    withCustomTabAmount: !!selectedTab,
  },
});
