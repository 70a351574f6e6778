/*
 * Shows the logout question; cancelling closes it, while confirming is only reported and leaves it
 * open.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { Logout } from './Logout';

export const Question: Sample = ({ report }) => (
  <Opener>
    {(isVisible, close) => (
      <Logout isVisible={isVisible} toggleModal={close} logout={report('logout')} />
    )}
  </Opener>
);
