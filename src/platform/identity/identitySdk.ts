import { NativeModules } from 'react-native';

import { whenModalsHaveLeft } from '../ModalView/line';
import { nativePart } from '../nativePart';
import type { IdentitySdk } from './contract';
import { standIn } from './standIn';

/** The SDK presents its page by itself, and a sheet is often on its way out just then. */
function afterModals(sdk: IdentitySdk): IdentitySdk {
  const authenticate: IdentitySdk['authenticate'] = (options, callback) => {
    if (options.isSilent) sdk.authenticate(options, callback);
    else void whenModalsHaveLeft().then(() => sdk.authenticate(options, callback));
  };
  // A native module gives its functions when asked for them, so it cannot be copied.
  return Object.create(sdk, { authenticate: { value: authenticate } });
}

const linked: IdentitySdk | undefined = NativeModules.IDSdk;

/** Only the operator's own builds link the SDK; elsewhere its pages are opened directly. */
export const IDSdk = nativePart<IdentitySdk>('IDSdk', linked && afterModals(linked), standIn);
