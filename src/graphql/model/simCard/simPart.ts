import type { Maybe } from '../../generated/schema';
import { TMF637ProductStatusType } from '../../schema/enumerations';

interface Part {
  status: Maybe<string>;
  productOffering: Maybe<{ id: Maybe<string> }>;
}

/** The part of a digital subscription that a new card takes the place of; none while it is stopped. */
export const findSimPart = <Found extends Part>(
  subscription?: { product: Maybe<readonly Found[]> } | null,
) =>
  subscription?.product?.find(
    ({ status, productOffering }) =>
      productOffering?.id === 'SIM' && status === TMF637ProductStatusType.active,
  );
