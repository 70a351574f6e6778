/** Which purchase follows the creation of an account. */
export enum PurchaseTypeEnum {
  PURCHASE_2_0_NEW = '2.0-new',
  PURCHASE_3_0 = '3.0',
}
