import type { Maybe } from '@/graphql/generated/schema';
import { getCurrentTariff, getProductId, type ProductRecord } from '@/graphql/model/product';
import { findSimPart } from '@/graphql/model/simCard/simPart';

interface Part {
  id: Maybe<string>;
  status: Maybe<string>;
  productOffering: Maybe<{ id: Maybe<string>; name: Maybe<string> }>;
}

/** The products of one subscriber; the first holds all that an order refers to. */
type Tree = { products: Maybe<readonly ProductRecord<Part>[]> } | undefined;

export const TV_ROOT = 'PRKRTV';
const SIM = 'SIM';

const findPart = (tree: Tree, isWanted: (part: Part) => boolean) =>
  tree?.products?.[0]?.product?.find(isWanted);

const isOf = (offeringId: string) => (part: Part) => part.productOffering?.id === offeringId;
const isNamedSim = ({ productOffering }: Part) => productOffering?.name === SIM;

export const selectGsmL1ProductId = (tree: Tree) => findPart(tree, isOf('PRGSMSUB'))?.id ?? '';

export const selectKRTVTarvoL1ProductId = (tree: Tree) => findPart(tree, isOf(TV_ROOT))?.id ?? '';

/** The SIM product that a new card replaces. */
export const selectSIMProductId = (tree: Tree) => findSimPart(tree?.products?.[0])?.id ?? '';

/** The SIM product of an activation, in whatever state it is. */
export const selectLevel2ProductInstanceID = (tree: Tree) => findPart(tree, isNamedSim)?.id ?? '';

export const selectSimSwapProductOfferingId = (tree: Tree) =>
  findPart(tree, isNamedSim)?.productOffering?.id ?? '';

/** How an order names the tariff that it takes away. */
export const selectDeletedTariff = (tree: Tree) => ({
  deleteL2ProductOfferingId: getProductId(tree?.products) ?? '',
  deleteL2ProductId: getCurrentTariff(tree?.products?.[0])?.id ?? '',
});
