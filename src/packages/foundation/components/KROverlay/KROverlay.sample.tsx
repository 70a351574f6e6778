/*
 * Samples of the overlay in its three layouts. `Opener` holds whether the overlay is visible and
 * supplies `close`, because the overlay never hides itself; the factory below fills in the
 * required props.
 */
import { Images } from '@/packages/foundation/images';
import { TImages } from '@/packages/foundation/images/typeImages';
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { KROverlay, type KROverlayProps } from './KROverlay';

/**
 * Builds a sample from the props in which it differs. They are spread last, so an `image` given
 * here replaces the gift picture.
 */
const overlay = (props: Partial<KROverlayProps>): Sample =>
  function Overlay({ report }) {
    return (
      <Opener>
        {(isVisible, close) => (
          <KROverlay
            isVisible={isVisible}
            image={require('@/assets/icons/giftImage.png')}
            title="cvm_overlay_title"
            description="cvm_overlay_description"
            buttonTitle="cvm_overlay_button_title"
            onClosePress={close}
            onButtonPress={report('onButtonPress')}
            {...props}
          />
        )}
      </Opener>
    );
  };

/**
 * Names no type and so gets the centred layout, the fallback.
 */
export const Centered = overlay({});
export const Card = overlay({
  type: 'card',
  backgroundImage: TImages.background.tertiary,
  closeIcon: Images.ic_close_white,
});
export const Top = overlay({
  type: 'top',
  image: require('@/assets/images/TopUp/goldIPhoneHi.png'),
});
