import { ModalEnum } from '@/core/modals/modalEnum';
import type { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';

// The type check fails as soon as one of these calls compiles.
export function wrongCalls({ openModal }: ReturnType<typeof useModalOpener>) {
  // @ts-expect-error there is no such route
  navigationAdapter.navigate('Nowhere');
  // @ts-expect-error the route has no such parameter
  navigationAdapter.navigate('AlertScreen', { message: 'No network' });
  // @ts-expect-error the parameter is of another type
  navigationAdapter.reset(0, [{ name: 'ForcedUpgradeScreen', params: { canSkip: 'yes' } }]);
  // @ts-expect-error the modal cannot do without its parameters
  openModal(ModalEnum.KRTV_REMOVE_LINKED_DEVICE);
  // @ts-expect-error the parameter is of another type
  openModal(ModalEnum.ERROR_MODAL, { withCloseButton: 'no' });
}
