import type { GetSimResourceQuery } from '../../generated/operations';
import { getProductCharacteristicByName } from '../characteristics';

/** How far the profile of an eSIM has come on its way to the phone. */
export enum SmdpAdministrativeStatus {
  Released = 'Released',
  Installed = 'Installed',
  Available = 'Available',
  Allocated = 'Allocated',
  Error = 'Error',
}

export enum NetworkOperationalState {
  Inactive = 'Inactive',
  Active = 'Active',
}

export type SimResource = NonNullable<GetSimResourceQuery['resource']>[number];
type Resource = SimResource | null;

export const selectPinNumber = (resource?: Resource) => resource?.chv1 ?? '';
export const selectPukNumber = (resource?: Resource) => resource?.uchv1 ?? '';
export const selectSimPhoneNumber = (resource?: Resource) => resource?.msisdn ?? '';
export const selectIccidNumber = (
  resource?: Resource | { networkProfile: SimResource['networkProfile'] | undefined },
) => resource?.networkProfile?.iccid ?? '';

/** The code with which another operator may take the number over. */
export const selectOkuCode = (resource?: Resource) =>
  getProductCharacteristicByName(resource?.resourceCharacteristic, 'portoutCode')?.value ?? '';

export const getSimDetails = (resource?: Resource) =>
  [
    { label: 'PIN', value: selectPinNumber(resource) },
    { label: 'PUK', value: selectPukNumber(resource) },
    { label: 'ICCID', value: selectIccidNumber(resource) },
    { label: 'OKU', value: selectOkuCode(resource) },
  ].filter(({ value }) => value);

/** Whether the phone holds the eSIM and the network has let it in. */
export const isESimInUse = (resource?: Resource) =>
  resource?.networkProfile?.smdpAdministrativeStatus === SmdpAdministrativeStatus.Installed &&
  resource.networkProfile.networkOperationalState === NetworkOperationalState.Active;
