/*
 * Turns the answer of the hardware query into the linked devices a list can show, reading alias
 * and family from each resource's characteristics.
 */
import type { GetHardwareResourceQuery } from '@/graphql/generated/operations';
import { getProductCharacteristicByName } from '@/graphql/model/characteristics';

export interface LinkedDevice {
  id: string;
  deviceAlias: string;
  /** Name of a picture in the theme's registry. */
  icon: string;
  description?: string;
}

const icons = new Map([
  ['SmartTV', 'icDeviceTvSystem'],
  ['Tablet', 'icDeviceTablet'],
  ['Mobile', 'icDeviceMobile'],
]);

export const extractDeviceInfo = (answer?: GetHardwareResourceQuery): LinkedDevice[] =>
  (answer?.resource ?? []).flatMap(({ id, description, resourceCharacteristic }, index) => {
    const alias = getProductCharacteristicByName(resourceCharacteristic, 'deviceAlias')?.value;
    const family = getProductCharacteristicByName(
      resourceCharacteristic,
      'deviceFamilyName',
    )?.value;
    // An empty array makes flatMap leave the entry out.
    if (!alias && !family) return [];
    // Uses || so that an empty alias becomes a space too, whereas ?? would let it through. An
    // empty alias with family Tablet gives ' ' and icDeviceTablet.
    return {
      id: id ?? String(index),
      deviceAlias: alias || ' ',
      icon: icons.get(family ?? '') ?? 'icDeviceLaptop',
      description: description ?? undefined,
    };
  });
