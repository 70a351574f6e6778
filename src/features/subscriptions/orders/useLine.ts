/*
 * Finds the mobile line first and then asks for the products of its number, giving both as one set
 * of ids, product tree and readiness. Orders take their common ids from the root built here.
 */
import type { LineIds } from '@/core/session/line';
import { UserRoles } from '@/core/session/userModel';
import { mergeStates } from '@/graphql/client/mergeStates';
import { useMobileLine } from '@/graphql/products/mobileLine';
import { useProducts } from '@/graphql/products/products';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { selectGsmL1ProductId } from './productTree';

/**
 * Keeps the ids strings while no line is found, so callers need not check for undefined.
 */
const NONE: LineIds = { serviceNumber: '', baNumber: '', caNumber: '' };

/** A line with the products that orders refer to. */
export function useLine(wanted: Partial<LineIds>) {
  const { line = NONE, ...found } = useMobileLine(wanted);
  const { serviceNumber, baNumber, caNumber } = line;
  const products = useProducts({ role: UserRoles.SUBSCRIBER, id: serviceNumber });
  // A missing line counts as an error here, so whoever waits for the data gets a failure to show
  // and not a set of blank ids.
  return {
    serviceNumber,
    baNumber,
    caNumber,
    ...mergeStates(
      { isLoading: found.isLoading, isError: found.isError || found.isMissing },
      products,
    ),
    tree: products.data,
    activeTariff: products.activeTariff,
    isSuspended: products.activeTariff?.status === TMF637ProductStatusType.suspended,
    /** What every order of a mobile subscription begins with. */
    root: { baNumber, serviceNumber, level1ProductInstanceID: selectGsmL1ProductId(products.data) },
  };
}

export type Line = ReturnType<typeof useLine>;
