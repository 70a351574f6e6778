/*
 * Sets up the plan screen and the plan users screen with made-up data, one sample for each
 * situation worth seeing. A host hook holds the list of assigned users and changes it once a
 * simulated answer resolves, so that adding and removing can be tried out. The samples differ only
 * in the props they lay over the hosts.
 */
import { useState } from 'react';

import type { Sample, SampleProps } from '@/packages/foundation/sample';
import {
  answer,
  makeUsers,
  plan,
  sellingExtras,
  useFailedLoad,
  useSampleImages,
} from '../sampleData';
import type { PlanUser } from './planRecords';
import { PlanScreen, type PlanScreenProps } from './PlanScreen';
import { PlanUsers } from './PlanUsers';

interface HostProps extends SampleProps {
  /**
   * Passed to each simulated answer, for removing, adding and refreshing alike.
   */
  refuses?: boolean;
  assigned?: number;
  others?: number;
}

/** Keeps who is on the plan, and changes that when it agrees. */
function useHost({ report, refuses, assigned = 3, others = 7 }: HostProps) {
  // Made once and kept, since users are told apart by object identity below. Fresh objects at each
  // render would make everyone look unassigned. With the defaults there are 10 users, of whom the
  // first 3 are assigned and 7 are not.
  const [everyone] = useState(() => makeUsers(assigned + others));
  const [users, setUsers] = useState(everyone.slice(0, assigned));
  return {
    users,
    unassignedUsers: everyone.filter((user) => !users.includes(user)),
    krScreenProps: { onClose: report('onClose') },
    // The list changes inside then, so a rejected answer leaves it as it was and the rejection
    // reaches the screen.
    onRemovePress: ({ user }: { user: PlanUser }) =>
      answer(refuses).then(() => setUsers(users.filter((each) => each !== user))),
    // Added users go to the end, in the order given; they leave unassignedUsers at the next render
    // because that list is derived.
    onAddUsersPress: (added: { users: PlanUser[] }) =>
      answer(refuses).then(() => setUsers([...users, ...added.users])),
    onReturnToPlanPress: report('onReturnToPlanPress'),
    onReturnToBusinessOverviewPress: report('onReturnToBusinessOverviewPress'),
  };
}

function PlanHost(props: HostProps & Partial<PlanScreenProps>) {
  // The users are taken out because PlanScreen expects them inside the plan. The sample's own
  // props are spread last and can replace anything the host sets.
  const { users, ...host } = useHost(props);
  const { report, refuses } = props;
  return (
    <PlanScreen
      {...host}
      plan={{ ...plan, users }}
      images={useSampleImages()}
      shouldShowAddUsageButton
      withPriceVat
      onRefreshPress={() => answer(refuses)}
      onAddUserPress={report('onAddUserPress')}
      {...sellingExtras(refuses)}
      onUpgradePlanPress={report('onUpgradePlanPress')}
      onViewProfilePress={report('onViewProfilePress')}
      {...props}
    />
  );
}

/**
 * The whole plan serves as priceInfo, as it carries the price along with its currency.
 */
const UsersHost = (props: HostProps) => (
  <PlanUsers {...useHost(props)} name={plan.name} priceInfo={plan} />
);

export const Plan: Sample = (props) => <PlanHost {...props} />;
export const PlanRefusing: Sample = (props) => <PlanHost {...props} refuses />;
export const PlanTerminated: Sample = (props) => (
  <PlanHost {...props} plan={{ ...plan, status: 'terminated' }} />
);
/**
 * The full screen in its loading state, not the placeholder component that shares this name.
 */
export const PlanLoading: Sample = (props) => <PlanHost {...props} isLoading />;
export const PlanFailed: Sample = (props) => <PlanHost {...props} {...useFailedLoad()} />;
export const Users: Sample = (props) => <UsersHost {...props} />;
export const UsersRefusing: Sample = (props) => <UsersHost {...props} refuses />;
export const UsersEmpty: Sample = (props) => <UsersHost {...props} assigned={0} others={0} />;
/**
 * Makes 2003 users, 3 assigned and 2000 not, to try the lists at length.
 */
export const UsersMany: Sample = (props) => <UsersHost {...props} others={2000} />;

// The flag is set on the functions themselves, so a new sample has to be added to this list to get
// it.
for (const sample of [
  Plan,
  PlanRefusing,
  PlanTerminated,
  PlanLoading,
  PlanFailed,
  Users,
  UsersRefusing,
  UsersEmpty,
  UsersMany,
])
  sample.fillsScreen = true;
