/*
 * Builds sample devices, one for each sample user and under that user's id. Both terms of a device
 * are measured from the moment of the call: the first began 9000 hours ago, while the second began
 * 500 hours ago at even indexes and starts 3000 hours ahead at odd ones.
 */
import { iconSource } from '@/packages/foundation/images/iconSource';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { makeUsers } from '../sampleData';
import type { Device } from './deviceRecords';

export const phonePicture = iconSource('ic_mobile_system_red');

/** A term that lies so many hours from now. */
export const term = (from: number, to: number) => ({
  validFor: {
    startDateTime: dayjs().add(from, 'hour').toISOString(),
    endDateTime: dayjs().add(to, 'hour').toISOString(),
  },
});

/** Every other one can be upgraded today. */
export const makeDevices = (count: number): Device[] =>
  makeUsers(count).map((user, index) => ({
    id: user.id,
    user,
    image: phonePicture,
    deviceInfo: { brandName: 'Lumen', modelName: `Arc ${12 + index} Pro` },
    productTerm: [term(-9000, 9000), term(index % 2 ? 3000 : -500, 9000)],
    recommendationPrice: { price: { taxIncludedAmount: { unit: 'Kč', value: 1990 } } },
  }));
