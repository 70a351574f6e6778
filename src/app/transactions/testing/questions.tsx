/*
 * Walks each kind of purchase up to its last question, so that a test can decide what happens
 * around the final yes. open() logs the customer in and leads to that question; confirm() relies
 * on the screen that it leaves behind. Purchases with a cart are built by askIn, which clears the
 * drafts in the shared store, fills in an address and runs the steps of the wizard. The others
 * open a dialog directly.
 */
import { app, enter, press, pressId } from './scene';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { EntityTypes } from '@/core/session/userModel';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { clearStorage as clearTv, setResidenceDraft } from '@/core/store/slices/krtvPurchase';
import { getAddedSIM } from '@/core/store/selectors/tariffPurchase';
import { clearStorage as clearTariff, setContactDraft } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import KRTVPurchase3Screen from '@/features/purchase/tv/KRTVPurchase3Screen';
import TariffPurchaseScreen from '@/features/purchase/wizards/firstGeneration/TariffPurchaseScreen';
import TariffPurchaseForMigration2Screen from '@/features/purchase/wizards/migration/TariffPurchaseForMigration2Screen';
import TariffPurchaseForNewCustomerScreen from '@/features/purchase/wizards/newCustomer/TariffPurchaseForNewCustomerScreen';
import * as roads from './roads';
import type { PurchaseKind } from '@/features/purchase/shell/usePurchaseCart';

/** The last question of a road, with all that the customer has said before it. */
export interface Question {
  name: string;
  /** Before the @ of the e-mail address. */
  customer: string;
  /** Logs in, and goes as far as the question. */
  open: () => Promise<unknown>;
  /** Says yes, and gives what the customer saw at the very last press. */
  confirm: () => ReturnType<typeof pressId>;
  /** What is ordered. */
  offering: string;
  /** The line that it is for, unless that is the first of the chosen account. */
  serviceNumber?: string;
  /** Where a cart is ordered: the wizard that fills it. */
  wizard?: Wizard;
}

/**
 * The steps build on each other, on a screen put up by enterWizard: pick() has to reach the step
 * where fill() starts, and fill() has to end at the recap.
 */
export interface Wizard {
  kind: PurchaseKind;
  Screen: ComponentType;
  /** Its first step: picks the usual plan, or the dearest. */
  pick: (isDearest?: boolean) => Promise<unknown>;
  /** The step between the plan and the recap. */
  fill: () => Promise<unknown>;
  takesCodes: boolean;
}

const contact = {
  givenName: 'Tereza',
  familyName: 'Lipová',
  phone: '777 123 456',
  streetName: 'Česká',
  houseNo: '12/3',
  city: 'Brno',
  postcode: '602 00',
};

/** She has two customer accounts. */
export const ALENA = 'alena.brozova';
export const [HOUSEHOLD, STUDIO] = ['1000711', '1000721'];

/** He has a billing account for each of his prepaid cards. */
export const ZDENEK = 'zdenek.kolar';

export const choose = (id: string) =>
  act(() => void store.dispatch(setPickedItem({ id, entityType: EntityTypes.OWNING_ACCOUNT })));

const CONTINUE = 'onboarding_step_button_continue';
const COMPLETE = 'summaryCompleteOrderBtn';
/**
 * Despite its ID, this is the button that says yes to the payment.
 */
const PAY = 'Payment_Modal_Cancel_Button';

async function pressOn(testID: string) {
  // getByTestId throws as long as the button is absent, and waitFor tries again, so this waits for
  // the button to appear as well as to be enabled.
  await waitFor(() => expect(screen.getByTestId(testID)).toBeEnabled());
  await pressId(testID);
}

/** Goes on with a purchase where it was left. */
export const enterWizard = ({ Screen }: Wizard) => act(() => app.setScreen(<Screen />));

/** What the customer has typed of an address, and not saved. */
export const typeAddress = (streetName: string) =>
  act(() => {
    const typed = { ...contact, streetName };
    store.dispatch(setContactDraft(typed));
    store.dispatch(setResidenceDraft(typed));
  });

const atRecap = () => screen.findByTestId('orderDetail-0');

function askIn(wizard: Wizard, question: Omit<Question, 'wizard' | 'open'>) {
  return {
    ...question,
    wizard,
    async open() {
      await enter(question.customer);
      // Comes before typeAddress, so that clearing cannot take the new address with it.
      act(() => [clearTv(), clearTariff()].forEach((action) => store.dispatch(action)));
      typeAddress(contact.streetName);
      enterWizard(wizard);
      await wizard.pick();
      await wizard.fill();
      await atRecap();
    },
  };
}

async function pickPlan(plan: string, unfold: () => Promise<unknown> = () => press(plan)) {
  await screen.findAllByText(plan);
  // queryByTestId gives null where getByTestId would throw, and a plan that is already unfolded is
  // not unfolded again. For Tarvo Super the button is selectPlan-Tarvo Super.
  if (!screen.queryByTestId(`selectPlan-${plan}`)) await unfold();
  await pressId(`selectPlan-${plan}`);
}

const tv = askIn(
  {
    kind: 'tv',
    Screen: KRTVPurchase3Screen,
    async pick(isDearest) {
      // The chevrons are counted from 0: the second unfolds Plus, the third Max.
      await pickPlan(`Korimo TV ${isDearest ? 'Max' : 'Plus'}`, async () =>
        fireEvent.press(screen.getAllByTestId('chevron_icon')[isDearest ? 2 : 1]!),
      );
      await pressOn(COMPLETE);
    },
    async fill() {
      await pressId('KRTVtermsAndCondition');
      await pressOn(CONTINUE);
    },
    takesCodes: true,
  },
  {
    name: 'a TV',
    customer: ALENA,
    offering: 'KRTV_PLUS',
    async confirm() {
      // pick() has pressed a button with this ID before; at the recap it leads on to the payment.
      await pressId(COMPLETE);
      return pressId(PAY);
    },
  },
);

/**
 * Also the base of the next two wizards. A change to its steps reaches the migration, which
 * replaces just the screen and takesCodes; the first wizard brings its own steps and keeps kind
 * and takesCodes.
 */
const newCustomer: Wizard = {
  kind: 'tariff',
  Screen: TariffPurchaseForNewCustomerScreen,
  pick: (isDearest) => pickPlan(`Tarvo ${isDearest ? 'Premium 5G' : 'Super'}`),
  async fill() {
    await pressId('deliveryMethod-1');
    await pressOn(CONTINUE);
  },
  takesCodes: true,
};

const tariff = askIn(newCustomer, {
  name: 'a first tariff',
  customer: ALENA,
  offering: 'TARVO_SUPER',
  async confirm() {
    await pressId(COMPLETE);
    await pressId('one_czk_confirmation_modal_btn');
    return pressId(PAY);
  },
});

const migration = askIn(
  {
    ...newCustomer,
    Screen: TariffPurchaseForMigration2Screen,
    takesCodes: false,
  },
  {
    name: 'a migration',
    customer: ZDENEK,
    offering: 'TARVO_SUPER',
    // No payment follows here, so the confirmation is the very last press.
    async confirm() {
      await pressId(COMPLETE);
      return pressId('one_czk_confirmation_modal_btn');
    },
  },
);

const firstGeneration = askIn(
  {
    ...newCustomer,
    Screen: TariffPurchaseScreen,
    async pick(isDearest) {
      await pressId(`onPressCardArea-Tariff${isDearest ? 2 : 1}`);
      await pressOn('TariffConfirmButtonID');
    },
    async fill() {
      // With a SIM in the store already, as after coming back to a purchase, the button for a new
      // one is left alone.
      if (!getAddedSIM(store.getState())) await pressId('new_sim_modal_btn');
      await pressId('deliveryMethod-1');
      await press('Continue');
      await pressOn('button_continue');
    },
  },
  {
    name: 'a tariff in the first wizard',
    customer: ALENA,
    offering: 'TARVO_SUPER',
    confirm: () => pressId(COMPLETE),
  },
);

/**
 * The open() methods below call this function, not themselves: a method's name is not in scope in
 * its own body.
 */
const open: typeof app.openModal = (...request) => act(() => app.openModal(...request));

const pack: Question = {
  name: 'a pack',
  customer: 'tereza.lipova',
  offering: 'DASCOUNTTARVO01',
  async open() {
    await enter('tereza.lipova');
    roads.openPack();
    await screen.findByTestId(PAY);
  },
  confirm: () => pressId(PAY),
};

const renewal: Question = {
  name: 'a renewal',
  customer: ALENA,
  offering: 'TARVO_SUPER',
  serviceNumber: '420609100722',
  async open() {
    await enter(ALENA);
    // Chosen first, so that the dialog opens with this account already picked.
    choose(STUDIO);
    open(ModalEnum.RENEW_PLAN, { serviceNumber: renewal.serviceNumber });
    await screen.findByTestId('PlanSelection-Btn');
  },
  confirm: () => pressId('PlanSelection-Btn'),
};

const change: Question = {
  name: 'a change of tariff',
  customer: ALENA,
  offering: 'TARVO_PREMIUM',
  async open() {
    await enter(ALENA);
    open(ModalEnum.CHANGE_SUBSCRIPTION);
    // Anchored at the start, so 1300 Mb would not match.
    await press(/^300 Mb/);
  },
  confirm: () => pressId('confirmPickDataButton'),
};

/**
 * The first four carry a wizard and the last three do not, so a test that needs one has to filter.
 */
export const questions: Question[] = [
  tv,
  tariff,
  migration,
  firstGeneration,
  pack,
  renewal,
  change,
];
