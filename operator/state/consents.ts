const ofAccount = ['CAKRCommercialCommunication'] as const;
const ofSubscription = [
  'SubKRCommercialCommunication',
  'SubKR3rdPartyCommunication',
  'SubKROperData',
  'SubKRLocalData',
  'SubPersonalIdentification',
  'SubPublicRegister3rdParty',
  'SubPublicRegisterEmail',
  'SubPublicRegisterPhone',
  'SubTNPS',
] as const;

type ConsentName = (typeof ofAccount | typeof ofSubscription)[number];

/** What a customer has said when asked; a consent that is missing was never asked for. */
export type Consents = Partial<Record<ConsentName, boolean>>;

export const consentNames = { ofAccount, ofSubscription };

/** For a line whose owner agrees to whatever a screen offers. */
export const agreesToEverything: Consents = {
  SubKRCommercialCommunication: true,
  SubKR3rdPartyCommunication: true,
  SubKROperData: true,
  SubKRLocalData: true,
  SubPersonalIdentification: true,
};
