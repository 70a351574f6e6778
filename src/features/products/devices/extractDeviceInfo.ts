import type { PhysicalResourceExtended } from '@/graphql/generated/schema';
import { getProductCharacteristicByName } from '@/graphql/model/characteristics';

export interface LinkedDevice {
  id: string;
  deviceAlias: string;
  /** Name of a picture in the theme's registry. */
  icon: string;
  description?: string;
}

interface Answer {
  resource?:
    Pick<PhysicalResourceExtended, 'description' | 'id' | 'resourceCharacteristic'>[] | null;
}

const icons = new Map([
  ['SmartTV', 'icDeviceTvSystem'],
  ['Tablet', 'icDeviceTablet'],
  ['Mobile', 'icDeviceMobile'],
]);

export const extractDeviceInfo = (answer?: Answer): LinkedDevice[] =>
  (answer?.resource ?? []).flatMap(({ id, description, resourceCharacteristic }, index) => {
    const alias = getProductCharacteristicByName(resourceCharacteristic, 'deviceAlias')?.value;
    const family = getProductCharacteristicByName(
      resourceCharacteristic,
      'deviceFamilyName',
    )?.value;
    if (!alias && !family) return [];
    return {
      id: id ?? String(index),
      deviceAlias: alias || ' ',
      icon: icons.get(family ?? '') ?? 'icDeviceLaptop',
      description: description ?? undefined,
    };
  });
