/*
 * Checks how the sources about a card become one status, and how lists of cards are sorted and
 * searched by that status. Two tables pair an expected status with the few sources that matter to
 * it, and whatever a row leaves out reaches the mapper as missing. The remaining tests build cards
 * from a status alone and check the helpers for lists and for the codes of a card.
 */
import type { TMF637ProductStatusType } from '../../generated/schema';
import type { TMF639SIMType, TMF645ServiceStateType } from '../../schema/enumerations';
import { answer } from '../../testing/answer';
import { mapSimCardStatus } from './mapSimCardStatus';
import { mapSimCardStatusForSimSwap, type SwapOrder } from './mapSimSwapStatus';
import { getSimTypeByStatus, SimCardStatus } from './simCardStatus';
import {
  getNewESimCardFromSimToESimSwapOperation,
  isSimOrESimSwapOpened,
  sortSimCardsByPriority,
} from './simCards';
import { getSimDetails } from './simResource';

/**
 * The networkProfile object is there even when both arguments are left out; a row tests a missing
 * resource by leaving out sim.
 */
const profile = (smdpAdministrativeStatus?: string, networkOperationalState?: string) => ({
  networkProfile: { smdpAdministrativeStatus, networkOperationalState },
});

describe('the card that has the number', () => {
  // Each order carries root-new, and the further categories tell what came with it, such as
  // esim-inside or tv.
  const firstOrder = (substate?: string, ...categories: string[]) => ({
    substate,
    category: ['root-new', ...categories].map((name) => ({ name })),
  });

  type Case = {
    order?: ReturnType<typeof firstOrder>;
    product?: TMF637ProductStatusType;
    simType?: TMF639SIMType;
    lost?: TMF645ServiceStateType;
    sim?: ReturnType<typeof profile>;
    isESimSupported?: boolean;
  };

  // Rows fix the precedence too. An esim-inside order that is not preactivated keeps the profile
  // "not ready" even with simType eSIM and lost 'active', while the same pair without an order
  // gives eSimBlocked. Without a lost state, or without a simType, an active product or an
  // inactive loss is not enough for a status. The cast lets plain strings stand for the enum
  // members, so a changed enum value fails here.
  it.each<[SimCardStatus | undefined, Case]>([
    ['eSimProfileNotReadyForActivation', { order: firstOrder(undefined, 'esim-inside') }],
    [
      'eSimProfileNotReadyForActivation',
      { order: firstOrder(undefined, 'esim-inside'), simType: 'eSIM', lost: 'active' },
    ],
    [
      'eSimProfileNotReadyForActivation',
      { order: firstOrder('preactivated', 'esim-inside'), product: 'pendingActive' },
    ],
    [
      'eSimProfileReadyForActivation',
      {
        order: firstOrder('preactivated', 'esim-inside'),
        product: 'active',
        sim: profile('Released'),
      },
    ],
    [
      'eSimProfileReadyForActivation',
      { product: 'active', sim: profile('Released'), simType: 'SIM', lost: 'inactive' },
    ],
    ['simOnTheWay', { order: firstOrder() }],
    ['simOnTheWay', { order: firstOrder(), product: 'pendingActive' }],
    ['simActive', { order: firstOrder(), product: 'active', simType: 'SIM', lost: 'inactive' }],
    ['simActive', { order: firstOrder(undefined, 'tv'), simType: 'SIM', lost: 'inactive' }],
    ['simActiveEsimEligible', { simType: 'SIM', lost: 'inactive', isESimSupported: true }],
    ['eSimActive', { simType: 'eSIM', lost: 'inactive', isESimSupported: true }],
    ['simBlocked', { simType: 'SIM', lost: 'active' }],
    ['eSimBlocked', { simType: 'eSIM', lost: 'active' }],
    [undefined, { simType: 'SIM', product: 'active' }],
    [undefined, { lost: 'inactive' }],
  ] as [SimCardStatus | undefined, Case][])('is %s for %j', (status, sources) => {
    const { order, product, simType, lost, sim, isESimSupported } = sources;
    // A missing order becomes an empty list, whereas a missing product or lost state stays
    // undefined instead of turning into an object with empty fields.
    expect(
      mapSimCardStatus(
        answer({
          simCardResource: sim,
          baOrders: { productOrder: order ? [order] : [] },
          product: product && { status: product },
          serviceQualificationStolenLost: lost && { service: { state: lost } },
          simType,
          isESimSupported,
        }),
      ),
    ).toBe(status);
  });
});

describe('the card that is to replace another', () => {
  // The characteristic sits in the first inner item of the first outer item, the one place where
  // selectCharacteristicsFromSubscriberOrder looks. The cast covers the fields that the mapper
  // does not need here, such as category.
  const order = (state: string, type = 'physicalSIM') =>
    ({
      state,
      productOrderItem: [
        {
          productOrderItem: [
            { product: { productCharacteristic: [{ name: 'simSwapType', value: type }] } },
          ],
        },
      ],
    }) as SwapOrder;

  type Case = {
    swap?: SwapOrder;
    iccid?: string;
    completion?: SwapOrder;
    sim?: ReturnType<typeof profile>;
  };
  // Any non-empty text would do, since the swap mapper only asks whether there is an ICCID.
  const iccid = '8942';

  // The rows follow a swap through its life. A completed physical order alone is not ready; with
  // an ICCID it is ready; with a completion order in progress it is processing; once that order is
  // completed too, the status disappears. For an eSIM the profile takes the part of the completion
  // order.
  it.each([
    ['simSwapNotReadyForActivation', { swap: order('acknowledged') }],
    ['simSwapNotReadyForActivation', { swap: order('completed') }],
    ['simSwapReadyForActivation', { swap: order('completed'), iccid }],
    [
      'simSwapActivationProcessing',
      { swap: order('completed'), iccid, completion: order('inProgress') },
    ],
    [undefined, { swap: order('completed'), iccid, completion: order('completed') }],
    ['eSimSwapNotReadyForActivation', { swap: order('inProgress', 'eSIM') }],
    [
      'eSimSwapNotReadyForActivation',
      { swap: order('completed', 'eSIM'), iccid, sim: profile('Available') },
    ],
    [
      'eSimSwapReadyForActivation',
      { swap: order('completed', 'eSIM'), iccid, sim: profile('Released') },
    ],
    [
      'eSimActivationInProcessing',
      { swap: order('completed', 'eSIM'), iccid, sim: profile('Installed', 'Inactive') },
    ],
    [undefined, { swap: order('completed', 'eSIM'), iccid, sim: profile('Installed', 'Active') }],
    [undefined, { swap: order('failed'), iccid }],
    [undefined, {}],
  ] as [SimCardStatus | undefined, Case][])('is %s for %j', (status, sources) => {
    expect(
      mapSimCardStatusForSimSwap(
        answer({
          simCardResource: sources.sim,
          lastSimSwapOrder: sources.swap,
          newIccidForSimSwap: sources.iccid,
          simSwapCompleteSubscriberOrder: sources.completion,
        }),
      ),
    ).toBe(status);
  });
});

describe('a list of cards', () => {
  // The type is derived from the status, so a test card cannot carry a pair that
  // getSimTypeByStatus would not give.
  const card = (status: SimCardStatus) => ({ status, type: getSimTypeByStatus(status) });
  const active = card(SimCardStatus.SIM_ACTIVE);
  const eSim = card(SimCardStatus.ESIM_ACTIVATION_PROCESSING);
  const blocked = card(SimCardStatus.SIM_BLOCKED);
  const ready = card(SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION);

  it('begins with what needs attention; unknown states come last', () => {
    // By the default priorities ready has 1, blocked 2 and active 4.
    expect(sortSimCardsByPriority([active, ready, blocked])).toEqual([ready, blocked, active]);
    // With this map SIM_ACTIVE has place 1, and the blocked card, which is not listed, gets the
    // size of the map, also 1. The sort is stable, so the tie leaves the blocked card first, as it
    // was passed in.
    const onlyActive = new Map([[SimCardStatus.SIM_ACTIVE, 1]]);
    expect(sortSimCardsByPriority([blocked, active], onlyActive)[0]).toBe(blocked);
  });

  it('tells whether a card is being replaced, and by an eSIM', () => {
    // toBe compares identity: the search hands back the very card from the list, not a copy.
    expect(isSimOrESimSwapOpened([active, ready])).toBe(ready);
    expect(isSimOrESimSwapOpened([active, blocked])).toBeUndefined();
    expect(getNewESimCardFromSimToESimSwapOperation([active, eSim])).toBe(eSim);
    // Without a physical card in the list there is nothing for the eSIM to replace, so the same
    // card that was found above is not found here.
    expect(getNewESimCardFromSimToESimSwapOperation([eSim])).toBeUndefined();
    expect(eSim.type).toBe('eSIM');
  });
});

// The PUK and the port-out code are absent, read as empty strings and are filtered out; the others
// keep the fixed order of getSimDetails.
it('lists only the codes that a card has', () => {
  const sim = { chv1: '1234', networkProfile: { iccid: '8942' }, resourceCharacteristic: [] };
  expect(getSimDetails(answer(sim))).toEqual([
    { label: 'PIN', value: '1234' },
    { label: 'ICCID', value: '8942' },
  ]);
});
