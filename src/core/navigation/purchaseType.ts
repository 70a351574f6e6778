/** Which purchase follows the creation of an account. */
export enum PurchaseTypeEnum {
  PURCHASE_1_0 = '1.0',
  PURCHASE_2_0_LEGACY = '2.0-legacy',
  PURCHASE_2_0_NEW = '2.0-new',
  PURCHASE_3_0 = '3.0',
}
