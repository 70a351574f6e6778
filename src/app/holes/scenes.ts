/*
 * Describes scenes as plain data: a user, a place to open and a text that proves it was drawn,
 * with optional patterns that narrow or excuse the holes tried there. The table runs from the home
 * screen through bills and products to purchases, messages and the business overview. Small
 * constants and a helper keep repeated places, patterns and account numbers in one spot.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import type { RouteName } from '@/core/navigation/routeNames';

/**
 * Only `who`, `place` and `shows` are required. A scene without `only` leaves out no holes on that
 * account.
 */
export interface Scene {
  who: string;
  place: RouteName | ModalEnum;
  /**
   * Typed as any object, so the compiler does not check the keys against the place: a misspelt
   * `billingAccountId` would still compile.
   */
  params?: object;
  /** Tells that the whole answers have brought the scene on the screen. */
  shows: string;
  /** Leaves out the holes that another scene has put before the same code. */
  only?: RegExp;
  /** Parts of a sum: without them it is rightly nothing. */
  summed?: RegExp;
  /**
   * Left out, it is undefined and so counts as false; only the BusinessOverview scene sets it.
   */
  isBusiness?: boolean;
}

const HOME = 'QMA12DashboardScreen';
const CARDS = 'VerticalProductSelectorScreen';

/**
 * Spread into a scene, it fills both `place` and `params`: detail('420609100301', 2) gives that
 * service number with activeTab 2. The literal type of the place is kept so that it fits
 * RouteName.
 */
const detail = (serviceNumber: string, activeTab = 0) => ({
  place: 'ProductsAndServicesScreen' as const,
  params: { serviceNumber, activeTab },
});

/**
 * Takes the name on its own, "usageConsumption", as well as inside a longer one, such as
 * "queryUsageConsumption".
 */
const amounts = /[uU]sageConsumption/;
/**
 * Narrower than the /Payment/ written out in some scenes, which matches whatever this does and
 * more.
 */
const payment = /PaymentInstruction/;
/**
 * Needs "Qualification" first and "productOffering" as the end of a word after it:
 * "Qualification.productOffering.name" matches, "Qualification.productOfferingPrice" does not.
 */
const offers = /Qualification.*productOffering\b/;
const payer = '2000202';

/**
 * Several scenes share one pattern object. That works because none has the g flag, with which a
 * RegExp would remember its last position from one test to the next.
 */
export const scenes: Scene[] = [
  { who: 'petr.dvoracek', place: HOME, shows: 'Zaplaťte do' },
  { who: 'jana.malinova', place: HOME, shows: '12 Kč', only: /remainingValue|validFor/ },
  { who: 'ondrej.kosina', place: HOME, shows: 'Zaplaťte do', only: payment },
  { who: 'nikola.pokorna', place: HOME, shows: 'Nová rychlost', only: /productOrderItem/ },
  { who: 'filip.novotny', place: HOME, shows: 'Korimo TV Start', only: offers },
  { who: 'magdalena.ticha', place: CARDS, shows: 'Data v roamingu', only: amounts },
  { who: 'karel.sykora', place: CARDS, shows: 'Pevný internet', only: /GetProducts|Problems/ },
  { who: 'jiri.tesar', place: CARDS, shows: 'Korimo TV Plus', only: payment },

  {
    who: 'petr.dvoracek',
    place: 'BillingScreenSecond',
    shows: 'Předchozí vyúčtování',
    summed: /getUsages/,
  },
  {
    who: 'petr.dvoracek',
    place: 'BillingScreenThird',
    params: { id: '770020207', billingAccountId: payer },
    shows: 'Variabilní symbol',
    summed: /getBillSummary/,
  },
  {
    who: 'petr.dvoracek',
    place: 'ReceivedPaymentOverview',
    params: { id: payer },
    shows: 'Kč',
  },
  { who: 'petr.dvoracek', place: ModalEnum.Payment, params: { id: payer }, shows: 'Splatnost' },
  {
    who: 'petr.dvoracek',
    place: ModalEnum.PROMISE_TO_PAY,
    params: { billingAccountId: payer },
    shows: 'Posunout zdarma',
  },
  {
    who: 'pavla.kucerova',
    place: ModalEnum.Billing,
    shows: 'Celkem k zaplacení',
    only: /remainingAmount/,
  },

  { who: 'petr.dvoracek', ...detail('420609100203'), shows: '5 GB' },
  { who: 'jana.malinova', ...detail('420609100101'), shows: 'Platnost kreditu', only: amounts },
  { who: 'jana.malinova', ...detail('420609100101', 1), shows: 'vás bude stát' },
  { who: 'olga.novackova', ...detail('80100505'), shows: 'Balíček Sport', only: /GetProducts/ },
  { who: 'renata.kubickova', ...detail('420609100308'), shows: 'pozastaveno od' },
  { who: 'nikola.pokorna', ...detail('420609100311'), shows: 'změněno od', only: /Subscriber/ },
  { who: 'jiri.tesar', ...detail('80100412'), shows: 'bude zrušeno', only: payment },
  { who: 'tereza.lipova', ...detail('420609100301', 2), shows: 'Naplánováno', only: /Payment/ },

  { who: 'tereza.lipova', place: 'MySIMScreen', shows: '609 100 301', only: /Resource/ },
  { who: 'tereza.lipova', place: 'PaymentSummaryScreen', shows: 'Datum platby', only: /Payment/ },
  { who: 'tereza.lipova', place: ModalEnum.CHANGE_SUBSCRIPTION, shows: '360 Kč', only: offers },
  { who: 'tereza.lipova', place: ModalEnum.CANCEL_SUBSCRIPTION, shows: 'ke dni', only: payment },
  {
    who: 'tereza.lipova',
    place: 'PickedCountryScreen',
    params: { country: { code: 'CH', name: 'Švýcarsko', isEU: false } },
    shows: '99 Kč za den',
    only: offers,
  },
  { who: 'filip.novotny', place: 'TariffPurchaseNewCustomer', shows: 'Tarvo Basic' },
  { who: 'petr.dvoracek', place: 'QMA12MessagesScreen', shows: 'Síť 5G' },
  {
    who: 'tereza.simkova',
    place: 'BusinessOverview',
    isBusiness: true,
    shows: 'Cena za měsíc',
    summed: /productPrice|productCharacteristic|getCustomerBills/,
  },
];
