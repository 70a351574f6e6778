import { chatCall, CONVERSATIONS_URL } from './chatCall';

const CONVERSATIONS_DELETE_URL = `${CONVERSATIONS_URL}/delete`;

// Every start of the app asks for a deletion, so one that is owed need not be written down.
let asked = 0;
let done = 0;
let running: Promise<void> | undefined;

async function tryToDelete() {
  const upTo = asked;
  const { status } = await chatCall({
    method: 'POST',
    url: CONVERSATIONS_DELETE_URL,
    whenEmpty: [],
  });
  if (status >= 300) throw new Error(`The conversation was not deleted: ${status}`);
  done = upTo;
}

/** Does the deletion that is owed, if one is; fails while the assistant cannot be told. */
export async function whenDeleted() {
  while (done < asked) {
    running ??= tryToDelete().finally(() => {
      running = undefined;
    });
    await running;
  }
}

/** Makes the assistant forget this device's conversation: now, or before the next one is fetched. */
export function deleteConversations() {
  asked += 1;
  whenDeleted().catch(() => undefined);
}
