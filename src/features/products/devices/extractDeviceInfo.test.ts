/*
 * Checks which resources become linked devices, and with what id, alias and icon.
 */
import { answer } from '@/graphql/testing/answer';
import { extractDeviceInfo } from './extractDeviceInfo';

test('a device needs a name or a family, and is known by its place where it has no id', () => {
  const resource = [
    { resourceCharacteristic: [{ name: 'deviceFamilyName', value: 'Toaster' }] },
    { id: 'router', resourceCharacteristic: [] },
    {
      description: 'Vision 55',
      resourceCharacteristic: [
        { name: 'deviceAlias', value: 'Hall' },
        { name: 'deviceFamilyName', value: 'SmartTV' },
      ],
    },
    { id: 'bare' },
  ];
  // The router and the bare entry drop out but still count, hence '2' for the third. toEqual
  // ignores undefined fields, so the first needs no description.
  expect(extractDeviceInfo(answer({ resource }))).toEqual([
    { id: '0', deviceAlias: ' ', icon: 'icDeviceLaptop' },
    { id: '2', deviceAlias: 'Hall', icon: 'icDeviceTvSystem', description: 'Vision 55' },
  ]);
});
