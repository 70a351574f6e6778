import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { BasicModalView } from '@/core/ui/BasicModalView/BasicModalView';
import { openMarketplaceWebsite } from './availability';

/** Tells why the marketplace is closed to this user, and leads to its offer on the web. */
export default function MarketplaceAvailabilityModal({
  openModalParams,
  closeModal,
}: ModalBodyProps<ModalEnum.MARKETPLACE_AVAILABILITY>) {
  return (
    <BasicModalView
      id="genericSuccessModal"
      iconName="icTickGreenHi"
      buttonTitle="marketplace_availability.show_offer"
      onButtonPress={() => {
        closeModal();
        openMarketplaceWebsite();
      }}
      {...openModalParams}
    />
  );
}
