/*
 * Shows a titled row of three services, whose codes the mapper turns into pictures, with a press
 * that is reported.
 */
import type { Sample } from '@/packages/foundation/sample';
import { ServiceToImageMapper } from '../../core/serviceToImageMapper';
import { ImageList } from './ImageList';

export const Services: Sample = ({ report }) => (
  <ImageList
    title="billing_current_bill_included_services"
    images={ServiceToImageMapper({ services: ['DATA', 'TV', 'HOMEPHONE'] })}
    onPress={report('onPress')}
  />
);
