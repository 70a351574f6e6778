import { createFarewell } from '@/platform/farewell';
import { chatCall, CONVERSATIONS_URL } from './chatCall';

const CONVERSATIONS_DELETE_URL = `${CONVERSATIONS_URL}/delete`;

const farewell = createFarewell('assistant', async () => {
  const { status } = await chatCall({
    method: 'POST',
    url: CONVERSATIONS_DELETE_URL,
    whenEmpty: [],
  });
  if (status >= 300) throw new Error(`The conversation was not deleted: ${status}`);
});

/** Does the deletion that is owed, if one is; fails while the assistant cannot be told. */
export const whenDeleted = farewell.whenTold;

/** Makes the assistant forget this device's conversation: now, or before the next one is fetched. */
export function deleteConversations() {
  farewell.say().catch(() => undefined);
}
