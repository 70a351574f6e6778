/*
 * Fills the homepage frame with the header of the current account: name, role, translated
 * salutation, icons and a button that opens the account switcher. All of it comes from the store
 * and from hooks, so the component takes no props.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import type { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { EntityTypeMap, useCurrentAccountName } from '@/features/accounts';
import { Homepage } from '@/kestrel/libs/homepage/frame/Homepage';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { getSalutation } from '../shell/getSalutation';
import { useHeaderIcons } from '../shell/useHeaderIcons';

export function HomeHeader() {
  useCatalogueVersion();
  const { openModal } = useModalOpener();
  // Undefined without a current account. The cast below only satisfies the type checker, so the
  // role is then whatever the map gives for a missing key.
  const entityType = useAppSelector(selectCurrentAccount)?.entityType;
  return (
    <Homepage
      headerIcons={useHeaderIcons()}
      headerButtonAction={() => openModal(ModalEnum.ACCOUNT_SWITCHER)}
      userName={useCurrentAccountName()}
      userRole={EntityTypeMap[entityType as EntityTypes]}
      headerTitle={Translator.translate(getSalutation())}
      subHeaderTitle="QMA12_dashboard_header_my_account"
    />
  );
}
