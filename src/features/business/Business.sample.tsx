/*
 * Three sample renderings of business components: the dialog that creates a group, a licence card
 * and two loading placeholders. Callbacks are built by `report` from the name of the prop, so the
 * samples need no behaviour of their own.
 */
import { useRef } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample } from '@/packages/foundation/sample';
import { LicenceDetailsCard } from './marketplace/licenceDetails/detailsCards';
import {
  LICENCE_DETAILS_SHIMMERING_TYPES,
  LicenceDetailsLoading,
} from './marketplace/licenceDetails/LicenceDetailsLoading';
import { CreateGroupModal, type CreateGroupModalHandle } from './usersAndGroups/CreateGroupModal';

export const CreateGroup: Sample = ({ report }) => {
  // The dialog is opened through its ref handle and not by a prop, so the button needs this ref.
  // Before the dialog has mounted the ref is null and a press does nothing.
  const modal = useRef<CreateGroupModalHandle>(null);
  return (
    <>
      <KRButton title="Open" onPress={() => modal.current?.openQAM()} />
      <CreateGroupModal
        ref={modal}
        groups={[{ name: 'Sales' }]}
        onSaveGroupName={report('onSaveGroupName')}
      />
    </>
  );
};

export const LicenceToRequest: Sample = ({ report }) => (
  <LicenceDetailsCard
    name="Lipa Office"
    category={[{ id: '1', name: 'Collaboration' }]}
    price={{ value: 300, unit: 'CZK', unitOfMeasure: '/user/month' }}
    isUser
    onPrimaryButtonPress={report('onPrimaryButtonPress')}
  />
);

export const LicenceSectionsLoading: Sample = () => (
  <>
    <LicenceDetailsLoading type={LICENCE_DETAILS_SHIMMERING_TYPES.MORE_INFO} />
    <LicenceDetailsLoading type={LICENCE_DETAILS_SHIMMERING_TYPES.RELATED_PRODUCTS} />
  </>
);
