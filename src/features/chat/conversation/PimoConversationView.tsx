/*
 * Shows a conversation above an input bar, and closes the window when the login ends or when no
 * new record has come for a while. `Transcript` takes the records from `useConversation`, turns
 * them into blocks of bubbles, announces the latest answer and offers a retry after a failure. A
 * retry raises `attempt`, the key of `Transcript`, so React mounts it anew and its loading effects
 * run again. The input bar stands outside that key and is not remounted by a retry.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { onLoginEnd } from '@/core/session/loginEnd';
import { useAppSelector } from '@/core/store/hooks';
import { useTheme } from '@/core/theme';
import { PrimaryButtonSmall } from '@/core/ui/Buttons/Buttons';
import { useAnnouncement } from '@/packages/foundation/hooks/useAnnouncement';
import { Translator } from '@/packages/foundation/services/translator';
import { PimoMessageBlock } from '../bubbles/PimoMessageBlock';
import { PimoUserInput } from '../input/PimoUserInput';
import { PimoUserInputQMA12 } from '../input/PimoUserInputQMA12';
import { handleErrorMessage } from '../protocol/errorRecord';
import { selectConfigurationData } from '../state/selectors';
import { lastAnswer, toBubbleItems } from './bubbleItems';
import { PimoTypingIndicator } from './PimoTypingIndicator';
import { useCloseWindowTimer } from './useCloseWindowTimer';
import { useConversation } from './useConversation';

/** Minutes without a new record. */
const CLOSE_WINDOW_INTERVAL_TIME = 15;

interface PimoConversationViewProps {
  /** Closes a window other than the modal `PIMO`, which the view closes by itself. */
  hidePimoModal?: () => void;
}

interface TranscriptProps {
  closeChat: () => void;
  onRetry: () => void;
}

function Transcript({ closeChat, onRetry }: TranscriptProps) {
  const { records, isWaiting, hasFailed } = useConversation();
  const { urls } = useAppSelector(selectConfigurationData);
  // A new `records` array restarts the countdown, while a render with the same array leaves it
  // running. A retry restarts it too, as the timer lives in the remounted part.
  useCloseWindowTimer(closeChat, records, CLOSE_WINDOW_INTERVAL_TIME);

  // The error bubble stands in when there is no record to show. If records are there, a failure
  // leaves them in place and adds just the retry button.
  const blocks = useMemo(
    () => toBubbleItems(hasFailed && records.length === 0 ? [handleErrorMessage()] : records),
    [records, hasFailed],
  );
  // A phone's live region would read the whole conversation again.
  useAnnouncement(lastAnswer(blocks), { isNew: true, isLive: false });

  return (
    <>
      {blocks.map((messages, index) => (
        <PimoMessageBlock key={index} messages={messages} urls={urls} hidePimoModal={closeChat} />
      ))}
      {isWaiting && <PimoTypingIndicator />}
      {hasFailed && (
        <PrimaryButtonSmall
          title="button_try_again"
          onPress={onRetry}
          style={styles.retry}
          testKey="pimo-retry-button"
        />
      )}
    </>
  );
}

/** The body of every chat window: the conversation, and under it the bar to write in. */
export function PimoConversationView({ hidePimoModal }: PimoConversationViewProps) {
  const isQMA12 = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const backgroundColor = useTheme().colors.QMA12.dashboardMainBackground;
  const { closeModal } = useModal(ModalEnum.PIMO);
  const [attempt, setAttempt] = useState(0);
  const list = useRef<ScrollView>(null);

  // Keeps its identity while the two functions behind it do. A new function on every render would
  // make the effect below subscribe again each time.
  const closeChat = useCallback(() => (hidePimoModal ?? closeModal)(), [hidePimoModal, closeModal]);
  useEffect(() => onLoginEnd(closeChat), [closeChat]);
  // The ref is null until the list is mounted. This runs when the content grows and also when the
  // list itself is resized, as by a growing input bar.
  const scrollToEnd = () => list.current?.scrollToEnd();
  const UserInput = isQMA12 ? PimoUserInputQMA12 : PimoUserInput;

  return (
    <View style={[styles.view, isQMA12 && { backgroundColor }]} testID="pimo-conversation">
      <ScrollView
        ref={list}
        // In a browser this is a live region by itself.
        role="log"
        accessibilityLabel={Translator.translate('spoken_chat_conversation')}
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        onContentSizeChange={scrollToEnd}
        onLayout={scrollToEnd}
      >
        <Transcript key={attempt} closeChat={closeChat} onRetry={() => setAttempt(attempt + 1)} />
      </ScrollView>
      <UserInput handleScroll={scrollToEnd} />
    </View>
  );
}

/**
 * `flexGrow` stretches a short conversation to the height of the list, so that `flex-end` can set
 * it right above the input bar. A longer one scrolls.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, paddingTop: 36, paddingBottom: 8 },
  retry: { alignSelf: 'flex-start', marginLeft: 10 },
});
