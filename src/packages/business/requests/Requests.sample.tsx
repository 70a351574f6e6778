/*
 * Shows request cards in their pending, past and own forms, with a working decision behind the
 * buttons. A press on a card button opens the journey with the new state as its data; on
 * confirmation that state is written to the requests of the card, which then redraws from it.
 * `Host` holds the states and derives the tab, the rows and the action names from them.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import type { Sample, SampleProps } from '@/packages/foundation/sample';
import {
  ConfirmationJourney,
  type ConfirmationJourneyHandle,
} from '../confirmation/ConfirmationJourney';
import { answer, makeUsers } from '../sampleData';
import { TextArea } from '../shared/TextArea';
import { RequestCard } from './RequestCard';
import { RequestCardSubtitle } from './RequestCardSubtitle';
import { openRequestJourney } from './requestJourney';
import { formatAndInjectSubtitleToUserObject } from './requestLabels';
import { TABS_LABELS, type RequestAction, type RequestType } from './requestRecords';

interface HostProps extends SampleProps {
  type: RequestType;
  name: string;
  /**
   * Only the starting states: they seed `useState`, so a later change of this prop has no effect.
   */
  states: string[];
  /**
   * Handed to `answer`. If the promise it returns rejects, the states stay as they were.
   */
  refuses?: boolean;
  isSohoUser?: boolean;
}

/** Keeps the state of each request, and changes it when it agrees. */
function Host({ report, type, name, refuses, isSohoUser, ...first }: HostProps) {
  // One entry per request, in the order of the users made below.
  const [states, setStates] = useState(first.states);
  // The data of this journey is a string, the state that the requests are to take.
  const journey = useRef<ConfirmationJourneyHandle<string>>(null);
  // One pending request is enough to put the card on the pending tab. Once a decision replaces
  // them all, the tab becomes `PAST` and the buttons go.
  const tabKey = states.includes('PENDING') ? TABS_LABELS.PENDING : TABS_LABELS.PAST;
  // Users and states are paired by index. The first request is recurring and the others are
  // one-off, so both price types show in a card of two.
  const requests = makeUsers(states.length).map(({ id, name }, index) => ({
    user: { id, name },
    state: states[index],
    price: { priceType: index ? 'oneoff' : 'recurring' },
    requestedDate: '2026-11-02',
    requestedApprovedDate: '2026-11-04',
    cancellationDate: '2026-11-05',
  }));
  // Reads the ref at the time of the press, when the journey below has been mounted. `name` here
  // is the item asked for, not a user.
  const ask = (action: RequestAction, state: string) =>
    openRequestJourney(journey.current, { type, action, name, dataToBeSent: state });
  // Two requests turn "approve" into "approve_multi"; one leaves it as it is.
  const many = states.length > 1 ? '_multi' : '';

  return (
    <>
      <RequestCard
        title={name}
        renderMainSubTitle={() => (
          <RequestCardSubtitle firstPart="99Kč" secondPart="soho_addons_cost_per_month" />
        )}
        users={formatAndInjectSubtitleToUserObject(requests, 'Requested %1$s', type, tabKey)}
        tabKey={tabKey}
        isSohoUser={isSohoUser}
        withViewDetails={!isSohoUser}
        onViewDetailsPress={report('onViewDetailsPress')}
        {...(type === 'licence' && { activeLicencesCount: '4', licencesCount: '5' })}
        {...(isSohoUser
          ? {
              primaryButtonTitle: 'soho_requests_cancel_addon_quick_action_title',
              // Cancelling has no form for several requests, so `many` is not added.
              onPrimaryButtonPress: () => ask('cancel', 'CANCELLED'),
            }
          : {
              primaryButtonTitle: 'soho_requests_approve_addon_quick_action_confirm_button_title',
              secondaryButtonTitle: 'soho_requests_reject_addon_quick_action_confirm_button_title',
              onPrimaryButtonPress: () => ask(`approve${many}`, 'COMPLETED'),
              onSecondaryButtonPress: () => ask(`reject${many}`, 'REJECTED'),
            })}
      />
      <ConfirmationJourney<string>
        ref={journey}
        onConfirmPress={(state) => answer(refuses).then(() => setStates(states.map(() => state)))}
        onCancelPress={report('onCancelPress')}
        onPrimaryBtnSuccessModalPress={report('onPrimaryBtnSuccessModalPress')}
      />
    </>
  );
}

/**
 * Two requests in the first card and one in the second, so both the multiple and the single
 * decisions can be tried.
 */
const Pending = (props: SampleProps & { refuses?: boolean }) => (
  <View style={{ gap: 16 }}>
    <Host {...props} type="addon" name="Extra 5 GB" states={['PENDING', 'PENDING']} />
    <Host {...props} type="licence" name="Team Mail" states={['PENDING']} />
  </View>
);

export const Agreeing: Sample = (props) => <Pending {...props} />;
export const Refusing: Sample = (props) => <Pending {...props} refuses />;
/**
 * With no pending state among the three, the card has no buttons and each row is dated by how it
 * ended.
 */
export const Past: Sample = (props) => (
  <Host
    {...props}
    type="device"
    name="Lumen Arc 12 Pro"
    states={['COMPLETED', 'REJECTED', 'CANCELLED']}
  />
);
/**
 * The requester's own view: one button, to cancel, and no details link.
 */
export const Own: Sample = (props) => (
  <Host {...props} type="addon" name="Extra 5 GB" states={['PENDING']} isSohoUser />
);
export const Reason: Sample = () => {
  const [reason, setReason] = useState(
    'The team has enough data this month.\nAsk again in January.',
  );
  return <TextArea label="Reason" value={reason} onChangeText={setReason} />;
};
