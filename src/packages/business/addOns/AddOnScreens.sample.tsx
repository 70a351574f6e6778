/*
 * Shows the add-on details and users screens with made-up data, playing the host that both expect.
 * Host keeps the mode and the users in state, swaps the details for the choice of users and back,
 * and moves to the next mode after a confirmed action. UsersHost only keeps the two user lists.
 * The exports at the end are thin variants that set props on one of these two.
 */
import { useState } from 'react';

import { TImages } from '@/packages/foundation/images/typeImages';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { PROFILE_ADD_ON_DETAILS_QUICK_ACTION_MENU_CONFIG } from '../quickActions';
import { answer, makeUsers, useFailedLoad } from '../sampleData';
import { AddOnDetails, type AddOnDetailsProps } from './AddOnDetails';
import type { AddOnMode } from './addOnRecords';
import { AddOnsUsers, type AddOnsUsersProps } from './AddOnsUsers';

const addOn = {
  id: 'DATA-5',
  name: 'Extra 5 GB',
  title: 'More data for work on the move',
  description:
    'Every user gets another 5 GB a month, at home and across the EU. It is drawn on only when the data of the plan has run out, and what is left of it at the end of a month carries over into the next one.',
  image: TImages.background.tertiary,
  price: { value: '99.90', currency: 'Kč', unitOfMeasure: '/month' },
  validFor: { endDate: '31/01/2027' },
  duration: { amount: '1', unit: 'month', units: 'month' },
};

interface HostProps extends SampleProps {
  refuses?: boolean;
}

function UsersHost({
  report,
  assigned = 3,
  others = 7,
  ...props
}: SampleProps & Partial<AddOnsUsersProps> & { assigned?: number; others?: number }) {
  // A save replaces both lists with the split, so the screen gets its own result back as the new
  // starting point. With the defaults it begins with 3 assigned and 7 other users.
  const [lists, setLists] = useState({
    users: makeUsers(assigned),
    unassignedUsers: makeUsers(others, assigned),
  });
  return (
    <AddOnsUsers
      {...addOn}
      {...lists}
      onBack={report('onBack')}
      onPrimaryButtonPress={({ newAssignedUsers, newUnAssignedUsers }) =>
        setLists({ users: newAssignedUsers, unassignedUsers: newUnAssignedUsers })
      }
      {...props}
    />
  );
}

/**
 * Host finds the unassigned users with includes, which compares by reference, so the users must be
 * the very objects of this array and not copies.
 */
const everyone = makeUsers(10);

/** Leads to the users screen and back, and takes the add-on to its next mode when it agrees. */
function Host({
  report,
  refuses,
  mode: firstMode,
  ...props
}: HostProps & Partial<AddOnDetailsProps> & { mode: AddOnMode }) {
  const [mode, setMode] = useState(firstMode);
  // The count comes from the first mode only: 3 holders for REMOVE and 1 for the others, which
  // leaves 7 or 9 of the ten to choose from.
  const [users, setUsers] = useState(everyone.slice(0, mode === 'REMOVE' ? 3 : 1));
  const [isChoosing, setChoosing] = useState(false);
  // This early return must stay below the hooks, as React needs the same hooks in every render.
  // Mode and users belong to Host, so they survive the trip to the other screen and back.
  if (isChoosing) {
    return (
      <AddOnsUsers
        {...addOn}
        users={users}
        unassignedUsers={everyone.filter((user) => !users.includes(user))}
        onBack={() => setChoosing(false)}
        onPrimaryButtonPress={({ newAssignedUsers }) => {
          setUsers(newAssignedUsers);
          setChoosing(false);
        }}
      />
    );
  }
  // The mode that follows each confirmed action, for example REQUEST to CANCEL_REQUEST and back.
  // It is set only when the promise from answer fulfils; on a rejection the mode stays.
  const after = {
    BUY: 'REMOVE',
    EDIT: 'REMOVE',
    REMOVE: 'BUY',
    REQUEST: 'CANCEL_REQUEST',
    CANCEL_REQUEST: 'REQUEST',
  } as const;
  return (
    <AddOnDetails
      {...addOn}
      mode={mode}
      users={users}
      withPriceVat
      isPrimaryButtonDisabled={users.length === 0}
      onBack={report('onBack')}
      onUsersPress={() => setChoosing(true)}
      onToggleAutoRenew={report('onToggleAutoRenew')}
      onQAConfirmPress={({ QAmode }) => answer(refuses).then(() => setMode(after[QAmode]))}
      onPrimaryModalSuccessPress={report('onPrimaryModalSuccessPress')}
      {...props}
    />
  );
}

export const Buy: Sample = (props) => <Host {...props} mode="BUY" />;
export const BuyRefusing: Sample = (props) => <Host {...props} mode="BUY" refuses />;
export const Owned: Sample = (props) => <Host {...props} mode="REMOVE" />;
export const OwnedRefusing: Sample = (props) => <Host {...props} mode="REMOVE" refuses />;
export const Requested: Sample = (props) => (
  <Host
    {...props}
    mode="CANCEL_REQUEST"
    withUsers={false}
    QAConfig={PROFILE_ADD_ON_DETAILS_QUICK_ACTION_MENU_CONFIG}
    getPrimaryButtonTitle={(mode) =>
      mode === 'REQUEST' ? 'soho_addons_request_quick_action_title' : undefined
    }
    getSecondaryButtonTitle={() => 'soho_addons_cancel_request_quick_action_title'}
  />
);
export const Users: Sample = (props) => <UsersHost {...props} />;
export const UsersEmpty: Sample = (props) => <UsersHost {...props} assigned={0} others={0} />;
export const UsersMany: Sample = (props) => <UsersHost {...props} others={2000} />;
export const UsersLoading: Sample = (props) => <UsersHost {...props} isLoading />;
export const UsersFailed: Sample = (props) => <UsersHost {...props} {...useFailedLoad()} />;

// A sample left out of this list does not get the flag, so a new full-screen one has to be added
// here too.
for (const sample of [
  Buy,
  BuyRefusing,
  Owned,
  OwnedRefusing,
  Requested,
  Users,
  UsersEmpty,
  UsersMany,
  UsersLoading,
  UsersFailed,
])
  sample.fillsScreen = true;
