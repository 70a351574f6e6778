/*
 * Shows one message of a subscriber's inbox and reports it as read after it has been on show for a
 * while. The message is picked by id out of the whole list that the query returns, and its text
 * decides both what is drawn and whether the timer runs. Leaving the screen before the time is up
 * cancels the report.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { EmptyView, FailureView, LoadingView } from '@/core/ui/QueryView';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { getMessageHtml, getMessageLabel, useMessagesQuery } from '@/graphql/messages/messages';
import { setMessageRead } from '@/graphql/messages/setMessageRead';
import { Translator } from '@/packages/foundation/services/translator';
import { HtmlView } from '@/platform/HtmlView';

/** A message counts as read when it has been on show for so many milliseconds. */
const READING_TIME = 3000;

/**
 * Replacing the route, rather than adding one, keeps this dead end out of the way back from the
 * inbox.
 */
const NoSuchMessage = () => (
  <EmptyView
    image={useThemeImages().icNewsHI}
    title="messages_not_found_title"
    description="messages_not_found_description"
  >
    <ModalPrimaryButton
      title="messages_not_found_button"
      onPress={() => navigationAdapter.replace('QMA12MessagesScreen')}
      testKey="showMessagesButton"
    />
  </EmptyView>
);

export default function QMA12MessageDetailScreen() {
  // Plain params win over those in the link, and an empty string stands in when both are absent.
  // The link has to be taken out first, as the later defaults read it.
  const {
    link,
    id = link?.id ?? '',
    subscriber = link?.subscriber ?? '',
  } = useRouteParams('QMA12MessageDetailScreen');
  const { data, isLoading, isLoadingError, refetch } = useMessagesQuery(subscriber);
  const leave = useLeaveScreen();

  // Stays undefined while the list is loading as well as when no id matches.
  const message = data?.messages?.find((candidate) => candidate.id === id);
  const html = message && getMessageHtml(message);
  const title = (message && getMessageLabel(message)) ?? Translator.translate('messages_title');

  // The hook stands before the && so that it runs on each render. Put second, it would be skipped
  // while there is no text, which breaks React's rule on hook order.
  const isOnShow = useIsFocused() && Boolean(html);
  // The effect depends on whether there is text, not on the text itself, so a refetch of the same
  // message neither restarts the timer nor marks it twice.
  useEffect(() => {
    if (!isOnShow) return undefined;
    const read = () => void setMessageRead({ subscriberId: subscriber, messageId: id });
    const timer = setTimeout(read, READING_TIME);
    // Runs on loss of focus, on unmount and on a change of message. Someone who leaves after 2000
    // ms and returns starts again from zero.
    return () => clearTimeout(timer);
  }, [id, subscriber, isOnShow]);

  // Text already at hand is shown first, whatever the query is doing. What remains at the end is a
  // finished query without a match, or a message whose text is empty.
  return (
    <AppScreenContainer
      title={title}
      withBottomBar
      showBack
      onBack={leave}
      onClose={leave}
      backButtonTestID="backIcon"
      closeButtonTestID="closeIcon"
      testID="QMA12MessageDetailScreen"
    >
      {html ? (
        <HtmlView html={html} label={title} />
      ) : isLoadingError ? (
        <FailureView description="error_try_it_later" onRetry={refetch} />
      ) : isLoading ? (
        <LoadingView />
      ) : (
        <NoSuchMessage />
      )}
    </AppScreenContainer>
  );
}
