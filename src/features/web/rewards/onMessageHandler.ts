/*
 * Carries out messages that a rewards page posts to the app. A message passes three gates: the
 * origin of the page, readable JSON, and an object with both type and data. Then its type picks
 * the handler, and whatever fails a gate or has no handler is dropped silently.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Translator } from '@/packages/foundation/services/translator';
import { shareText } from '@/platform/share';
import { parseWebAddress } from '../addresses';
import { rewardsOrigins } from './platformAddresses';

enum RewardsPlatformAction {
  BACK = 'backToKestrel',
  SHARE = 'openShareContent',
}

const backHandler = () => navigationAdapter.navigate('Dashboard');

function shareHandler(message: unknown) {
  // The data comes from the page and can be of any type, so only a text that is not empty is
  // shared.
  if (!message || typeof message !== 'string') return;
  void shareText({ title: Translator.translate('jubil_share_dialog_title'), message });
}

/**
 * A Map finds only the entries put into it, whereas a plain object would also answer to inherited
 * names such as "constructor".
 */
const ACTION_HANDLER_MAP = new Map<unknown, (data: unknown) => void>([
  [RewardsPlatformAction.BACK, backHandler],
  [RewardsPlatformAction.SHARE, shareHandler],
]);

/**
 * The data key must be present even where the handler ignores it: {"type":"backToKestrel"} is
 * dropped, but with "data":null it works.
 */
const isRewardsMessage = (value: unknown): value is { type: unknown; data: unknown } =>
  typeof value === 'object' && value !== null && 'type' in value && 'data' in value;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Does what a page of the rewards platform asks of the app. */
export function onMessageHandler({ nativeEvent }: { nativeEvent: { data: string; url: string } }) {
  // Compares whole origins, not prefixes, so a host that merely begins like the platform's does
  // not match.
  if (!rewardsOrigins.includes(parseWebAddress(nativeEvent.url)?.origin ?? '')) return;
  const message = parse(nativeEvent.data);
  if (isRewardsMessage(message)) ACTION_HANDLER_MAP.get(message.type)?.(message.data);
}
