import { Platform } from 'react-native';

import { appId } from '../appInfo';
import { documentPath } from '../files';

const NAME = 'IdSdkLogs.txt';

/** Where the identity SDK keeps its log: on Android in the app's external caches. */
export const getSdkLogPath = () =>
  Platform.OS === 'android'
    ? `file:///storage/emulated/0/Android/data/${appId}/cache/${NAME}`
    : documentPath(NAME);
