/*
 * Shows the modal with its animation running in a loop; Opener supplies the visibility and the
 * closing callback.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { SpinnerOverlayModal } from './SpinnerOverlayModal';

export const Running: Sample = () => (
  <Opener>
    {(isVisible, close) => (
      <SpinnerOverlayModal isVisible={isVisible} autoPlay loop onRequestClose={close} />
    )}
  </Opener>
);
