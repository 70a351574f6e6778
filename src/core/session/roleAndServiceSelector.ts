import { createSelector } from '@reduxjs/toolkit';

import { selectServiceNumber } from './assetSelectors';
import { selectLine } from './line';
import { selectUserRole } from './loginSelectors';
import { UserRoles } from './userModel';

/** The user's role, and the id under which that role asks for products. */
export const roleAndServiceSelector = createSelector(
  [selectUserRole, selectLine, selectServiceNumber],
  (userRole, { caNumber, baNumber }, serviceNumber) => {
    const ids: Partial<Record<UserRoles, string>> = {
      [UserRoles.OWNER]: caNumber,
      [UserRoles.ADMIN]: baNumber,
    };
    return { serviceId: ids[userRole] ?? serviceNumber ?? '', userRole };
  },
);
