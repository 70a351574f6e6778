/** The kinds of user that the payment components tell apart. */
export const User_Types = {
  PAY_M: 'PAYM',
  PAY_G: 'PAYG',
} as const;

export type UserType = (typeof User_Types)[keyof typeof User_Types];
