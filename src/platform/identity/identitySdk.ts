import { NativeModules } from 'react-native';

import type { IdentitySdk } from './contract';
import { standIn } from './standIn';

/** Only the operator's own builds link the SDK; elsewhere its pages are opened directly. */
export const IDSdk: IdentitySdk = NativeModules.IDSdk ?? standIn;
