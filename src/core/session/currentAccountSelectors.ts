/*
 * Answers what is currently chosen, an account, a billing account or a product, from the
 * `currentAccount` slice. The kind checks compare the stored entity type with one value each, so
 * while nothing is chosen they give false, and the combined checks are built from them.
 */
import type { RootState } from '@/core/store/store';
import { CustomerSegment, EntityTypes } from './userModel';

/** Nothing until an account, a billing account or a product is picked. */
export const selectCurrentAccount = ({ currentAccount }: RootState) =>
  currentAccount.entityType && currentAccount.id ? currentAccount : undefined;

export const selectCurrentAccountId = ({ currentAccount }: RootState) => currentAccount.id;
export const selectCurrentEntityType = ({ currentAccount }: RootState) => currentAccount.entityType;
export const selectHasDigiSub = ({ currentAccount }: RootState) => currentAccount.hasDigiSub;
export const selectServiceNumberFromDashboard = ({ currentAccount }: RootState) =>
  currentAccount.serviceNumberFromDashboard;

const isOfType = (type: EntityTypes) => (state: RootState) =>
  selectCurrentEntityType(state) === type;

export const selectIsCustomer = isOfType(EntityTypes.OWNING_ACCOUNT);
export const selectIsBillingAccount = isOfType(EntityTypes.BILLING_ACCOUNT);
export const selectIsProduct = isOfType(EntityTypes.PRODUCT);

export const selectIsCustomerOrBilling = (state: RootState) =>
  selectIsCustomer(state) || selectIsBillingAccount(state);

export const selectIsBusinessConsumer = ({ currentAccount }: RootState) =>
  currentAccount.customerSegment === CustomerSegment.BUSINESS;

/**
 * The segment alone is not enough: a product in the business segment gives false, since the pick
 * must also be a customer or a billing account.
 */
export const selectIsBusinessCaOrBa = (state: RootState) =>
  selectIsBusinessConsumer(state) && selectIsCustomerOrBilling(state);
