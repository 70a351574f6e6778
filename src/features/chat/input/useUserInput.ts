/*
 * Holds the draft, decides when it may be sent, and gives both input bars the props for their
 * field and button. A message goes by the button or, on the web, by Enter; both end in `send`,
 * which posts the text and empties the field. Enter pressed too early is remembered in
 * `isEntered`, and an effect sends the message once `canSend` turns true.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type TextInputKeyPressEvent, type TextInputProps } from 'react-native';

import { useDraft } from '@/core/session/draft';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import { useTheme } from '@/core/theme';
import { Translator } from '@/packages/foundation/services/translator';
import { resolveOutageText } from '../protocol/configuration';
import { postMessage } from '../state/actions';
import {
  selectConfigurationData,
  selectConversations,
  selectMessageSending,
} from '../state/selectors';
import { usePimoMessage } from '../state/usePimoMessage';

const USER_INPUT_MAX_LENGTH = 500;

export interface UserInputProps {
  /** Scrolls the conversation to its end. */
  handleScroll: () => void;
}

/**
 * Listening takes a loaded conversation with at least one record, no message under way and no
 * outage text in the settings.
 */
function selectIsListening(state: RootState) {
  const { loading, wasLoaded, response } = selectConversations(state);
  return (
    wasLoaded &&
    !loading &&
    response.data.length > 0 &&
    !selectMessageSending(state) &&
    !resolveOutageText(selectConfigurationData(state))
  );
}

/** All that the two input bars do alike. */
export function useUserInput({ handleScroll }: UserInputProps) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const [text, setText] = useDraft('message', '');
  const message = usePimoMessage(text);
  const canSend = useAppSelector(selectIsListening) && text !== '';

  // Enter can't be greyed out like the button, so its message goes as soon as the assistant listens.
  const isEntered = useRef(false);
  const sendEntered = useEffectEvent(() => isEntered.current && send());
  useEffect(() => void sendEntered(), [canSend]);

  // Editing withdraws an early Enter, so a changed draft has to be entered again. Clearing the
  // field after a send passes here too, which keeps the effect from sending twice.
  function type(typed: string) {
    isEntered.current = false;
    setText(typed);
  }

  // The check is needed although the button is disabled, because Enter and the effect call this
  // directly.
  function send() {
    if (!canSend) return;
    void dispatch(postMessage(message));
    type('');
  }

  function sendOnEnter(event: TextInputKeyPressEvent) {
    const { key, shiftKey, isComposing } = event.nativeEvent as Partial<KeyboardEvent>;
    // Shift+Enter makes a new line, and Enter while composing confirms the characters of an input
    // method.
    if (key !== 'Enter' || shiftKey || isComposing) return;
    event.preventDefault();
    // Set before `send`, which clears it if the message goes and leaves it set if it has to wait.
    isEntered.current = true;
    send();
  }

  const placeholder = Translator.translate('pimo_modal_placeholder');
  const field: TextInputProps = {
    value: text,
    onChangeText: type,
    multiline: true,
    maxLength: USER_INPUT_MAX_LENGTH,
    placeholder,
    'aria-label': placeholder,
    placeholderTextColor: colors.textInput.default.selectionColor,
    testID: 'pimo-user-input',
    ...Platform.select<TextInputProps>({
      web: { enterKeyHint: 'send', onKeyPress: sendOnEnter, onFocus: handleScroll },
      default: {
        numberOfLines: 4,
        clearButtonMode: 'always',
        returnKeyType: 'done',
        submitBehavior: 'blurAndSubmit',
        [Platform.OS === 'android' ? 'onPressOut' : 'onFocus']: handleScroll,
      },
    }),
  };
  return { field, button: { onPress: send, disabled: !canSend, testKey: 'pimo-user-send-button' } };
}
