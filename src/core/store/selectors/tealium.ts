/*
 * Reads the `tealium` slice, which holds analytics data, whole or by field. `resetData` brings the
 * slice back to its initial values, the modal data included.
 */
import type { RootState } from '../store';

export const selectTealiumState = ({ tealium }: RootState) => tealium;
export const selectTealiumDebug = ({ tealium }: RootState) => tealium.debug;
export const selectTealiumDebugModalData = ({ tealium }: RootState) => tealium.modalData;
export const selectIsPrivacyLoaded = ({ tealium }: RootState) => tealium.isPrivacyLoaded;
export const selectVisitorId = ({ tealium }: RootState) => tealium.visitorId;
export const selectVisitorIdAecid = ({ tealium }: RootState) => tealium.visitorIdAecid;
