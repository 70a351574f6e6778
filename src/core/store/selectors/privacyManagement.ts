/*
 * Reads the `privacyManagement` slice, whole or only its `crashlyticsId`.
 */
import type { RootState } from '../store';

export const selectPrivacyManagementState = ({ privacyManagement }: RootState) => privacyManagement;
export const selectCrashlyticsId = ({ privacyManagement }: RootState) =>
  privacyManagement.crashlyticsId;
