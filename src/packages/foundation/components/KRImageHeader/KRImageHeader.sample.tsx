/*
 * Shows the header with a veiled picture, title and both buttons, then as a lower one with a
 * sub-header.
 */
import { TImages } from '@/packages/foundation/images/typeImages';
import type { Sample } from '@/packages/foundation/sample';
import { KRImageHeader } from './KRImageHeader';

export const WithTitle: Sample = ({ report }) => (
  <KRImageHeader
    image={TImages.background.tertiary}
    withOverlay
    title="Video pass"
    showBack
    onBack={report('onBack')}
    onClose={report('onClose')}
  />
);

/**
 * Passing `onClose` is enough to show the cross, and the height of 110 replaces the usual 200.
 */
export const WithSubHeader: Sample = ({ report }) => (
  <KRImageHeader
    image={TImages.background.tertiary}
    imageStyle={{ height: 110 }}
    onClose={report('onClose')}
    withSubHeader
    subHeaderTitle="My account"
  />
);
