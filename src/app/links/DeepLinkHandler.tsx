/*
 * Decodes a link, applies its theme and language, clears what covers the screens if the link leads
 * to one, and then carries out the action. Targets go to the modal opener, except for the chat,
 * which is held here: `chatOpening` counts its openings, and 0 means that no window is mounted.
 * The window reports back through `onToggle`, and on phones that report decides whether the app
 * below is hidden from screen readers.
 */
import { useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Platform, View } from 'react-native';

import { DisplayContext } from '@/core/displayOptions/options';
import { changeLanguage } from '@/core/language/changeLanguage';
import type { LanguageEnum } from '@/core/language/languageEnum';
import { urlToDLAction } from '@/core/links/decodeLink';
import { DeeplinkActionTypes } from '@/core/links/deepLink';
import { executeAction, type OpenTarget } from '@/core/links/executeAction';
import { useLinkModalOpener } from '@/core/links/useLinkModalOpener';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { SheetNotLoaded } from '@/core/modals/SheetNotLoaded';
import { useScreenUncoverer } from '@/core/modals/useScreenUncoverer';
import { useAppDispatch } from '@/core/store/hooks';
import { storeLanguage } from '@/core/store/slices/appLanguage';
import { ApplicationStyles } from '@/core/theme';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { onAppLink } from '@/platform/appLinks';

const CHAT_TARGET = 'pimo';

/**
 * The wide type lets `includes` take any action type, which an array of just these three would
 * refuse.
 */
const screenActions: unknown[] = [
  DeeplinkActionTypes.SCREEN,
  DeeplinkActionTypes.TARIFF,
  DeeplinkActionTypes.JUBIL_REWARDS,
];

function ChatNotLoaded({ onRetry }: { onRetry: () => void }) {
  // Dismissing it lasts for one opening only: the `key` given below changes with the count, so the
  // next link mounts it anew and visible.
  const [isVisible, setVisible] = useState(true);
  return (
    <SheetNotLoaded isVisible={isVisible} closeModal={() => setVisible(false)} onRetry={onRetry} />
  );
}

const ChatWindow = loadLater(() => import('./ChatWindow'), {
  failure: (retry, { opening }) => <ChatNotLoaded key={opening} onRetry={retry} />,
});

/** Follows the links that reach the running app, and holds the chat that a link may open above it. */
export function DeepLinkHandler({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const { changeTheme } = useContext(DisplayContext);
  const openLinkModal = useLinkModalOpener();
  const uncoverScreens = useScreenUncoverer();
  const [chatOpening, setChatOpening] = useState(0);
  const [isChatOpen, setChatOpen] = useState(false);

  const openLinkTarget: OpenTarget = (target, params) => {
    // From 0 to 1 the window is mounted; from 1 to 2 it is there already and shows itself because
    // its `opening` has changed.
    if (target === CHAT_TARGET) setChatOpening((opening) => opening + 1);
    else openLinkModal(target, params);
  };

  const switchLanguage = (language: LanguageEnum) => {
    changeLanguage(language).catch((error: unknown) =>
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'changing the language by a link', error),
    );
    dispatch(storeLanguage(language));
  };

  // The listener is registered once, on mount. As an effect event this still sees the theme setter
  // and modal opener of the latest render.
  const follow = useEffectEvent((link: string) => {
    const { action, globalParams } = urlToDLAction(link);
    if (globalParams?.theme) changeTheme(globalParams.theme);
    if (globalParams?.lang) switchLanguage(globalParams.lang);
    if (screenActions.includes(action.actionType)) {
      // What is open above the screens would hide the one that the link names.
      uncoverScreens();
      // Unmounts the window, whose cleanup reports it closed and so gives the app back to screen
      // readers.
      setChatOpening(0);
    }
    executeAction(openLinkTarget, action);
  });

  useEffect(() => onAppLink((link) => follow(link)), []);

  return (
    <>
      {/* A phone's screen reader would go on into the app below; a browser's is held by the dialog. */}
      <View
        style={ApplicationStyles.mainContainer}
        aria-hidden={isChatOpen && Platform.OS !== 'web'}
      >
        {children}
      </View>
      {chatOpening > 0 && <ChatWindow opening={chatOpening} onToggle={setChatOpen} />}
    </>
  );
}
