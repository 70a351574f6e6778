/*
 * Shows a failure with a picture, two texts and a single button, whose press is handed to the
 * sample's `report`.
 */
import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { StatusView } from './StatusView';

export const Failure: Sample = ({ report }) => (
  <StatusView
    image={Images.ic_warning_red}
    title="That did not work"
    description="Nothing was charged."
    primaryButtonProps={{ title: 'error_card_try_again_button_text', onPress: report('onPress') }}
  />
);
