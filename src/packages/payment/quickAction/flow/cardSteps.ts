/*
 * Covers choosing a saved card and entering a new one. `onAddCard` lays the form over the current
 * screen through `options.screen`, leaving the status beneath untouched. `onSaveNewCard` removes
 * that layer so that the progress status can show, then either returns to where the user pays or
 * brings the form back.
 */
import type { CardValues } from '../../components/PaymentCardForm/cardFormValidation';
import {
  isAutoBill,
  PaymentScreenTypes as Screens,
  PaymentTypes,
  type PaymentScreen,
} from '../../paymentTypes';
import type { SavedCard } from '../../records';
import { amountScreenOf } from './amountSteps';
import type { Change, Flow, PaymentOptions } from './contract';

const cardForm: PaymentOptions = {
  screen: Screens.ADD_PAYMENT_CARD,
  title: 'quick_action_add_new_payment_card_title',
  isBackButton: true,
  isTopupSomeoneElseTitleVisible: false,
};

export const cardSteps = {
  onOpenCardList: ({ options }: Flow): Change => ({
    options: { isCardListOpend: !options.isCardListOpend },
  }),

  handleSelectDefaultCard: ({ state, options, host }: Flow, card: SavedCard): Change => ({
    options: {
      isCardListOpend: false,
      isAddDataWithGift: (options.screen ?? state.status) === Screens.ADDDATAOFFER,
    },
    tell: () => host.onSelectDefaultCard?.(card),
  }),

  onAddCard: (): Change => ({ state: { refusedCard: undefined }, options: cardForm }),

  onSaveNewCard({ state, host }: Flow, card: CardValues): Change {
    // Automatic bills return to the choice of day, other modes to the amount screen of the
    // selected tab.
    const [progress, status]: [PaymentScreen, PaymentScreen] = isAutoBill(state.type)
      ? [Screens.SETUP_AUTO_BILL_LOADING, Screens.SETUP_AUTO_BILL]
      : [Screens.PAYMENTREQUEST, amountScreenOf(state.selectedTab)];
    return {
      state: { status: progress, refusedCard: undefined },
      options: {
        screen: undefined,
        title: undefined,
        isBackButton: false,
        isCardListOpend: false,
        isSaveNewCard: true,
      },
      request: {
        // The `async` wrapper makes a promise of any outcome, so a host that returns nothing
        // counts as having saved the card.
        send: async () => host.onPressSaveCard?.(card),
        onDone: () => ({
          state: { status },
          options: {
            isSaveNewCard: false,
            isTopupSomeoneElseTitleVisible: state.type === PaymentTypes.TOP_UP_SOMEONE_ELSE,
          },
        }),
        // The status already points to the screen that appears once the form is closed.
        onRefused: (error) => ({
          state: { status, error, refusedCard: card },
          options: { ...cardForm, isSaveNewCard: false },
        }),
      },
    };
  },
};
