/*
 * Builds the list of header icons, which holds the inbox or nothing, as a feature flag decides.
 */
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Images, Metrics } from '@/core/theme';
import { useGetNewMessagessCount } from '@/graphql/messages/messages';
import type { HeaderIcon } from '@/packages/homepage/Homepage/HeaderIcons';

export function useHeaderIcons(): HeaderIcon[] {
  const hasMessages = useFeatureFlag(UnleashFF.BPU_444_MESSAGES);
  // Built before the flag is looked at, because the count comes from a hook, and hooks must run in
  // the same order at each render.
  const inbox = {
    iconName: Images.icEnvelop,
    iconSize: Metrics.icons.small,
    label: 'spoken_messages',
    notificationCount: useGetNewMessagessCount(),
    onPress: () => navigationAdapter.navigate('QMA12MessagesScreen'),
  };
  return hasMessages ? [inbox] : [];
}
