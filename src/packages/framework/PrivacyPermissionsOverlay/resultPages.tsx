/*
 * Draws what the privacy overlay shows while a choice is being stored and once the outcome is
 * known. Processing stands by itself, whereas the outcomes share Result, which fixes the layout of
 * a StatusView. Both successes go through Success, which takes onDismiss from the overlay's
 * context and gets its second action from its caller, so they must be rendered inside the
 * provider. The failure page gets its retry as a prop and reads nothing from that context.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  StatusView,
  type StatusViewProps,
} from '@/packages/foundation/components/StatusView/StatusView';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { useOverlayProps } from './context';

export function Processing() {
  const color = useTheme().colors.loadingTextColor;
  return (
    <View style={styles.processing} testID={testIds.PPOProcessing}>
      <ThemedLottie
        type="spinner"
        autoPlay
        loop
        lottieViewStyle={styles.spinner}
        lottieViewTestID={testIds.PPOLottie}
      />
      <KRText
        i18nKey="privacy_permissions_processing"
        style={[styles.processingText, { color }]}
        testID={testIds.PPOProcessingText}
      />
    </View>
  );
}

/**
 * The testID is split off for the outer view, and the remaining props go to StatusView. The styles
 * follow the spread, so a containerStyle or textStyles handed in by a caller has no effect.
 */
const Result = ({ testID, ...status }: StatusViewProps & { testID: string }) => (
  <View role="status" style={styles.fill} testID={testID}>
    <StatusView
      {...status}
      containerStyle={styles.result}
      textStyles={{
        textContainer: styles.texts,
        title: styles.title,
        description: styles.description,
      }}
    />
  </View>
);

/**
 * Title and description pass on to Result untouched, while the other three fields become the two
 * buttons.
 */
interface SuccessProps {
  /** Catalogue keys. */
  title: string;
  description: string;
  leave: string;
  manage: string;
  onManage: () => void;
}

function Success({ leave, manage, onManage, ...texts }: SuccessProps) {
  const { onDismiss } = useOverlayProps();
  return (
    <Result
      {...texts}
      lottieProps={{ type: 'tick', autoPlay: true, loop: false, lottieViewStyle: styles.tick }}
      primaryButtonProps={{
        title: leave,
        // The wrapper keeps the press event from reaching the owner's callback, which is declared
        // without parameters.
        onPress: () => onDismiss(),
        testID: testIds.PPOReturnDashboard,
      }}
      secondaryButtonProps={{
        title: manage,
        onPress: () => onManage(),
        testID: testIds.PPOManagePrivacy,
      }}
      testID={testIds.PPOSuccess}
    />
  );
}

/**
 * The hook sits in an attribute but runs on each render without a condition, as React requires.
 */
export const RejectSuccess = () => (
  <Success
    title="privacy_permissions_overlay_reject_all_success_modal_title"
    description="privacy_permissions_overlay_reject_all_success_modal_description"
    leave="privacy_permissions_overlay_reject_all_success_modal_primary_button"
    manage="privacy_permissions_overlay_reject_all_success_modal_secondary_button"
    onManage={useOverlayProps().onRejectAllManagePrivacy}
  />
);

export const AcceptSuccess = () => (
  <Success
    title="privacy_settings_quick_action_title"
    description="privacy_permissions_accept_all_success_description"
    leave="privacy_permissions_dashboard_button"
    manage="privacy_permissions_manage_button"
    onManage={useOverlayProps().onAcceptAllManagePrivacy}
  />
);

/**
 * Shows a still picture chosen by the theme's name instead of an animation, and a single button.
 */
export const AcceptFail = ({ onRetry }: { onRetry: () => void }) => (
  <Result
    image={getThemeImages(useTheme().name).ic_WarningHiLight_Theme}
    title="privacy_settings_accept_all_error_screen_title"
    description="privacy_settings_accept_all_error_screen_message"
    primaryButtonProps={{
      title: 'privacy_settings_accept_all_error_screen_button',
      onPress: onRetry,
      testID: testIds.PPOTryAgain,
    }}
    testID={testIds.PPOFail}
  />
);

/**
 * Using flexGrow rather than flex: 1 keeps the content's own height as the starting size, so the
 * pages fill spare room without being squeezed.
 */
const styles = StyleSheet.create({
  processing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 200, height: 200 },
  processingText: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  fill: { flexGrow: 1 },
  result: { flexGrow: 1, paddingBottom: 33 },
  texts: { flexGrow: 1, justifyContent: 'center' },
  tick: { width: 140, height: 140 },
  title: { fontSize: 24 },
  description: { fontSize: 16, marginHorizontal: 32 },
});
