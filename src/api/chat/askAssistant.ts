import { watchLogin } from '@/core/session/loginEnd';
import { chatCall, CONVERSATIONS_URL, type ChatCall } from './chatCall';
import { deleteConversations, whenDeleted } from './deleteConversations';

const never = () => new Promise<never>(() => undefined);

/**
 * A call of the open chat. If the login ends meanwhile it comes to no result at all, since even its
 * failure would be written into the next person's chat.
 */
export async function askAssistant(call: ChatCall, isOfConversation = true) {
  const goesOn = watchLogin();
  try {
    if (isOfConversation) await whenDeleted();
    return goesOn() ? await chatCall(call) : await never();
  } finally {
    if (!goesOn()) {
      // The conversation that this call has started came too late for the deletion.
      if (call.method === 'POST' && call.url === CONVERSATIONS_URL) deleteConversations();
      await never();
    }
  }
}
