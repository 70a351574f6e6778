/*
 * Runs the privacy dialog as a small state machine: one `page` value selects what the scroll view
 * shows, and page changes go through `goTo`. Accepting shows a processing page until the owner's
 * callback settles, while rejecting shows its result at once. The overlay's props are shared
 * through a context, so the pages receive just their navigation and actions as props.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { SpinnerOverlayModal } from '../SpinnerOverlayModal/SpinnerOverlayModal';
import { OverlayFrame } from '../OverlayFrame/OverlayFrame';
import { testIds } from '../testIds';
import { PrivacyPermissionsOverlayContext, type PrivacyPermissionsOverlayProps } from './context';
import { PageEnums } from './enums';
import { Intro, Privacy, Settings } from './pages';
import { AcceptFail, AcceptSuccess, Processing, RejectSuccess } from './resultPages';

export type { PrivacyPermissionsOverlayProps } from './context';

/** What the owner's callback gives, and false when it fails. */
async function attempt(save?: () => unknown) {
  try {
    // The `await` keeps a rejected promise inside this `try`; returning the promise directly would
    // let the rejection past the catch. Without a callback the result is undefined.
    return await save?.();
  } catch (error) {
    LoggerManager.warn('PrivacyPermissionsOverlay', 'The choice was not stored.', error);
    return false;
  }
}

/** A full-screen dialog in which the user accepts, rejects or picks privacy settings. */
export function PrivacyPermissionsOverlay(props: PrivacyPermissionsOverlayProps) {
  const [page, setPage] = useState(PageEnums.INTRO);
  const scroller = useRef<ScrollView>(null);

  // The scroll view is shared by the pages, so it is moved back to the top or the next page would
  // open at the old offset. The owner is told of each change made here, but not of the opening
  // page.
  function goTo(next: PageEnums) {
    scroller.current?.scrollTo({ y: 0, animated: false });
    props.onPageChange?.(next);
    setPage(next);
  }

  async function acceptAll() {
    goTo(PageEnums.PROCESSING);
    // Success needs a truthy result. False, a failure, a missing callback and one that resolves to
    // undefined all end on the failure page.
    goTo((await attempt(props.onAcceptAll)) ? PageEnums.ACCEPT_SUCCESS : PageEnums.ACCEPT_FAIL);
  }

  function rejectAll() {
    // Deliberately not awaited: the result page does not depend on storing, and `attempt` turns a
    // failure into a logged warning, so no rejection is left unhandled.
    void attempt(props.onRejectAll);
    goTo(PageEnums.REJECT_SUCCESS);
  }

  // The elements are all created on each render, but just the selected one is mounted.
  const pages = {
    [PageEnums.INTRO]: (
      <Intro goTo={goTo} onAcceptAll={() => void acceptAll()} onRejectAll={rejectAll} />
    ),
    [PageEnums.PRIVACY]: <Privacy goTo={goTo} />,
    [PageEnums.SETTINGS]: <Settings goTo={goTo} />,
    [PageEnums.PROCESSING]: <Processing />,
    [PageEnums.REJECT_SUCCESS]: <RejectSuccess />,
    [PageEnums.ACCEPT_SUCCESS]: <AcceptSuccess />,
    [PageEnums.ACCEPT_FAIL]: <AcceptFail onRetry={() => goTo(PageEnums.SETTINGS)} />,
  };

  // Back dismisses the dialog from whichever page is open; it does not return to the previous
  // page.
  return (
    <PrivacyPermissionsOverlayContext.Provider value={props}>
      <OverlayFrame
        isVisible={props.isVisible}
        label="privacy_permissions_set_settings"
        onBack={props.onDismiss}
        testID={testIds.PPOModal}
      >
        {props.isLoading && (
          <SpinnerOverlayModal isVisible autoPlay loop lottieStyle={styles.spinner} />
        )}
        <ScrollView
          ref={scroller}
          contentContainerStyle={styles.content}
          testID={testIds.PPOModalScrollView}
        >
          {pages[page]}
        </ScrollView>
      </OverlayFrame>
    </PrivacyPermissionsOverlayContext.Provider>
  );
}

const styles = StyleSheet.create({
  spinner: { width: 200, height: 200 },
  content: { flexGrow: 1, padding: 16.6, paddingBottom: 80 },
});
