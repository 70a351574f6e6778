import { externalPath } from '../files';

/** Where the identity SDK keeps its log. */
export const getSdkLogPath = () => externalPath('IdSdkLogs.txt', 'cache');
