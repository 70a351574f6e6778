import { NativeModules } from 'react-native';

import { nativePart } from '../nativePart';
import type { IdentitySdk } from './contract';
import { standIn } from './standIn';

/** Only the operator's own builds link the SDK; elsewhere its pages are opened directly. */
export const IDSdk = nativePart<IdentitySdk>('IDSdk', NativeModules.IDSdk, standIn);
