import { buildMockMapper } from '../gateway/mockMapper';

const characteristic = (name: string, privacyUsagePurpose: string, value: string | boolean) => ({
  name,
  privacyUsagePurpose,
  valueType: typeof value,
  value,
  '@type': 'PartyPrivacyProfileCharacteristic',
});

const consents = [
  'SubKROperData',
  'SubKRLocalData',
  'SubKR3rdPartyCommunication',
  'SubKRCommercialCommunication',
  'SubPB',
  'SubPBEml',
  'SubPBMkt',
  'SubPersonalIdentification',
  'SubTNPS',
];

export const privacyManagementProfileMock = [
  {
    id: 'SN:420777000111',
    agreedByParty: { id: '420777000111', role: 'product', '@type': 'RelatedParty' },
    partyPrivacyProfileCharacteristic: [
      characteristic('51', 'ACR', '0123456789AB'.repeat(6)),
      ...consents.map((name) => characteristic(name, 'consent', false)),
    ],
    '@type': 'PartyPrivacyProfile',
  },
];

export const mockPrivacyManagementProfile = buildMockMapper(privacyManagementProfileMock);
