/*
 * Shows the inbox of the selected subscriber under two tabs, unread and read. One query brings all
 * messages, getComposedMessage sorts them by read flag, and the active tab picks the group that
 * goes to the list. Switching tabs therefore needs no new request from this screen.
 */
import { useState } from 'react';

import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { useAppSelector } from '@/core/store/hooks';
import { useTheme } from '@/core/theme';
import { FailureView, LoadingView } from '@/core/ui/QueryView';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import {
  getComposedMessage,
  MessageReadFlag,
  selectInboxSubscriber,
  useMessagesQuery,
} from '@/graphql/messages/messages';
import { KRHeaderTabs } from '@/packages/foundation/components/HeaderTabs/KRHeaderTabs';
import { Messages } from './Messages';

/**
 * The order matters, since index 0 is taken as the unread tab below.
 */
const tabs = ['messages_tab_unread', 'messages_tab_read'].map((key, index) => ({
  index,
  tab_key: key,
  testID: key,
}));

export default function QMA12MessagesScreen() {
  const { cardBackgroundColor } = useTheme().colors;
  const subscriber = useAppSelector(selectInboxSubscriber);
  const { data, isLoading, isLoadingError, refetch } = useMessagesQuery(subscriber);
  const [activeTab, setActiveTab] = useState(0);
  // Any index but 0 means read, so a third tab would need a case of its own here.
  const messageType = activeTab === 0 ? MessageReadFlag.NEW : MessageReadFlag.READ;

  // The key on the list makes React build a new one for each tab, so no state inside it carries
  // over from unread to read.
  return (
    <AppScreenContainer
      title="messages_title"
      withBottomBar
      onClose={useLeaveScreen()}
      closeButtonTestID="messagesCloseButton"
      headerStyle={{ borderBottomColor: cardBackgroundColor }}
      testID="QMA12MessagesScreen"
    >
      <KRHeaderTabs
        tabs={tabs}
        activeTab={activeTab}
        setActiveTab={setActiveTab}
        containerStyle={{ backgroundColor: cardBackgroundColor }}
      />
      {isLoading ? (
        <LoadingView />
      ) : isLoadingError ? (
        <FailureView description="error_try_it_later" onRetry={refetch} />
      ) : (
        <Messages
          key={messageType}
          messageType={messageType}
          messages={getComposedMessage(data)[messageType]}
          subscriber={subscriber}
        />
      )}
    </AppScreenContainer>
  );
}
