import { app, enter, press, pressId } from './scene';

import { act, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { clearStorage as clearTv, setResidenceDraft } from '@/core/store/slices/krtvPurchase';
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
  /** Logs in, and goes as far as the question. */
  open: () => Promise<unknown>;
  /** Says yes, and gives what the customer saw at the very last press. */
  confirm: () => ReturnType<typeof pressId>;
  /** What is ordered. */
  offering: string;
  /** The purchase whose cart is ordered, where there is one. */
  cart?: PurchaseKind;
  takesCodes?: boolean;
  isDelivered?: boolean;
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

const CONTINUE = 'onboarding_step_button_continue';
const COMPLETE = 'summaryCompleteOrderBtn';
const PAY = 'Payment_Modal_Cancel_Button';

const openWizard = async (customer: string, Wizard: ComponentType) => {
  await enter(customer);
  act(() => {
    [clearTv(), clearTariff(), setResidenceDraft(contact), setContactDraft(contact)].forEach(
      (action) => store.dispatch(action),
    );
    app.setScreen(<Wizard />);
  });
};

async function pressOn(testID: string) {
  await waitFor(() => expect(screen.getByTestId(testID)).toBeEnabled());
  await pressId(testID);
}

const atRecap = () => screen.findByTestId('orderDetail-0');

const tv: Question = {
  name: 'a TV',
  offering: 'KRTV_PLUS',
  cart: 'tv',
  takesCodes: true,
  async open() {
    await openWizard('tereza.lipova', KRTVPurchase3Screen);
    await pressId('selectPlan-Korimo TV Plus');
    await pressOn(COMPLETE);
    await pressId('KRTVtermsAndCondition');
    await pressOn(CONTINUE);
    await atRecap();
  },
  async confirm() {
    await pressId(COMPLETE);
    return pressId(PAY);
  },
};

async function fillDelivery() {
  await pressId('deliveryMethod-1');
  await pressOn(CONTINUE);
  await atRecap();
}

const tariff: Question = {
  name: 'a first tariff',
  offering: 'TARVO_SUPER',
  cart: 'tariff',
  takesCodes: true,
  isDelivered: true,
  async open() {
    await openWizard('tereza.lipova', TariffPurchaseForNewCustomerScreen);
    await pressId('selectPlan-Tarvo Super');
    await fillDelivery();
  },
  async confirm() {
    await pressId(COMPLETE);
    await pressId('one_czk_confirmation_modal_btn');
    return pressId(PAY);
  },
};

const migration: Question = {
  ...tariff,
  name: 'a migration',
  takesCodes: false,
  async open() {
    await openWizard('radka.simkova', TariffPurchaseForMigration2Screen);
    await pressId('selectPlan-Tarvo Super');
    await fillDelivery();
  },
  confirm: () => pressId(COMPLETE),
};

const firstGeneration: Question = {
  ...tariff,
  name: 'a tariff in the first wizard',
  async open() {
    await openWizard('tereza.lipova', TariffPurchaseScreen);
    await pressOn('TariffConfirmButtonID');
    await pressId('new_sim_modal_btn');
    await pressId('deliveryMethod-1');
    await press('Continue');
    await pressOn('button_continue');
    await atRecap();
  },
  confirm: () => pressId(COMPLETE),
};

const open: typeof app.openModal = (...request) => act(() => app.openModal(...request));

const pack: Question = {
  name: 'a pack',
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
  offering: 'TARVO_SUPER',
  async open() {
    await enter('lucie.hruskova');
    open(ModalEnum.RENEW_PLAN);
    await screen.findByTestId('PlanSelection-Btn');
  },
  confirm: () => pressId('PlanSelection-Btn'),
};

const change: Question = {
  name: 'a change of tariff',
  offering: 'TARVO_PREMIUM',
  async open() {
    await enter('tereza.lipova');
    open(ModalEnum.CHANGE_SUBSCRIPTION);
    await press(/^300 Mb/);
  },
  confirm: () => pressId('confirmPickDataButton'),
};

export const questions = [tv, tariff, migration, firstGeneration, pack, renewal, change];
