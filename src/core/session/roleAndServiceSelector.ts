import { createSelector } from '@reduxjs/toolkit';

import {
  selectOwningAccounts,
  selectServiceNumber,
  selectUserBillingAccountIds,
} from './assetSelectors';
import { selectUserRole } from './loginSelectors';
import { UserRoles } from './userModel';

/** The user's role, and the id under which that role asks for products. */
export const roleAndServiceSelector = createSelector(
  [selectUserRole, selectOwningAccounts, selectUserBillingAccountIds, selectServiceNumber],
  (userRole, owningAccounts, billingAccounts, serviceNumber) => {
    const ids: Partial<Record<UserRoles, string>> = {
      [UserRoles.OWNER]: owningAccounts[0] ?? '',
      [UserRoles.ADMIN]: billingAccounts[0] ?? '',
    };
    return { serviceId: ids[userRole] ?? serviceNumber ?? '', userRole };
  },
);
