/*
 * Looks up SIM cards and devices on the lines within the caller's reach. Both queries end in
 * findResources, which chooses the kind of search from the fields that are filled in, and the
 * describe functions turn what it finds into resources. Nothing is changed here.
 */
import type {
  QuerygetResourceArgs,
  QuerygetResourcesArgs,
  PhysicalResourceExtended,
  SIMResource,
  TMF639ResourceQueryInput,
} from '../../../src/graphql/generated/schema';
import type { Product } from '../../state/customer';
import { profileCodes } from '../../state/eSims';
import { type SimCard, portoutCodeOf } from '../../state/simCards';
import { type Context, requireCaller } from './context';

/**
 * Derived from the card's own number: one ending in 0000001234 gives 230990000001234.
 * findResources searches by the same rule, so an imsi handed out earlier is found again only while
 * the rule stays the same.
 */
const imsiOf = ({ iccid }: SimCard) => `23099${iccid.slice(-10)}`;

/**
 * The second codes aren't stored but are the first ones reversed: a pin of 1234 gives a chv2 of
 * 4321. Cards without a profile lack the codes and the administrative status in networkProfile.
 */
function describeSim({ serviceNumber }: Product, card: SimCard): SIMResource {
  const { technology, iccid, pin, puk, profile, isActive } = card;
  return {
    __typename: 'SIMResource',
    id: iccid,
    imsi: imsiOf(card),
    msisdn: serviceNumber,
    chv1: pin,
    chv2: pin.split('').reverse().join(''),
    uchv1: puk,
    uchv2: puk.split('').reverse().join(''),
    technology,
    resourceCharacteristic: [
      { name: 'portoutCode', value: portoutCodeOf(serviceNumber), valueType: 'string' },
    ],
    networkProfile: {
      id: `profile-${iccid}`,
      iccid,
      ...(profile && {
        ...profileCodes(card),
        smdpfqdn: '/esim',
        smdpAdministrativeStatus: profile,
      }),
      networkOperationalState: isActive ? 'Active' : 'Inactive',
      atType: 'NetworkProfileResource',
    },
    resourceRelationship: [],
  };
}

const describeDevices = ({ devices }: Product): PhysicalResourceExtended[] =>
  devices.map(({ id, name, family, model }) => ({
    __typename: 'PhysicalResourceExtended',
    id,
    name,
    description: model,
    administrativeState: 'unlocked',
    operationalState: 'enable',
    resourceStatus: 'available',
    resourceCharacteristic: [
      { name: 'deviceAlias', value: name },
      { name: 'deviceFamilyName', value: family },
    ],
    resourceRelationship: [],
  }));

/**
 * The fields are tried in order: hardware, then the number, then the card. A number that matches
 * no line doesn't end the search, which goes on by iccId or imsi.
 */
function findResources(
  { iccId, imsi, msisdn, hardware }: TMF639ResourceQueryInput,
  context: Context,
) {
  const { products } = requireCaller(context).reach;
  const owner = products.find(({ serviceNumber }) => serviceNumber === msisdn);
  // Devices are found by number only, so without a matching line the list is empty.
  if (hardware) return owner ? describeDevices(owner) : [];
  // A search by number gives the current card alone; a new card waiting on the line is found only
  // by its own iccId or imsi below.
  if (owner) return owner.sim ? [describeSim(owner, owner.sim)] : [];
  return products.flatMap((product) =>
    [product.sim, product.newSim]
      .filter((card) => card !== undefined)
      .filter((card) => card.iccid === iccId || imsiOf(card) === imsi)
      .map((card) => describeSim(product, card)),
  );
}

export const resourceQueries = {
  // Here the arguments are themselves the query, while getResources has them one level deeper.
  // Both answer with a list.
  getResource: (_: unknown, query: QuerygetResourceArgs, context: Context) =>
    findResources(query, context),
  getResources: (_: unknown, { query }: QuerygetResourcesArgs, context: Context) =>
    findResources(query, context),
};
