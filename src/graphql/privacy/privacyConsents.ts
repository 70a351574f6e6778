/** What a customer may allow, by the names of the privacy profile. */
export enum PrivacyConsents {
  /** Offers of the operator to a subscription. */
  SubKRCommercialCommunication = 'SubKRCommercialCommunication',
  /** Offers of the operator to the contact number of a customer account. */
  CAKRCommercialCommunication = 'CAKRCommercialCommunication',
  /** Offers of partners. */
  SubKR3rdPartyCommunication = 'SubKR3rdPartyCommunication',
  /** Marketing from traffic data. */
  SubKROperData = 'SubKROperData',
  /** Marketing from location data. */
  SubKRLocalData = 'SubKRLocalData',
  SubPersonalIdentification = 'SubPersonalIdentification',
  SubPublicRegister3rdParty = 'SubPublicRegister3rdParty',
  SubPublicRegisterEmail = 'SubPublicRegisterEmail',
  SubPublicRegisterPhone = 'SubPublicRegisterPhone',
  SubTNPS = 'SubTNPS',
}
