/*
 * Shows a failure message that fills the screen and offers up to three ways on. The texts, the
 * retry and the go-back action are handed to the kit's StatusView inside a scroll view, while
 * closing belongs to the KRScreen around it. DetailedErrorScreen reuses it with a title and
 * description of its own.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import {
  StatusView,
  type StatusViewProps,
} from '@/packages/foundation/components/StatusView/StatusView';

export interface ErrorScreenProps extends StatusViewProps {
  /** Each of the three has its button only when it is given. */
  onRetryPress?: () => void;
  onGoBackPress?: () => void;
  onClose?: () => void;
}

/** Stands in place of a screen that could not be shown. */
export function ErrorScreen({
  onRetryPress,
  onGoBackPress,
  onClose,
  title = 'error_message_short',
  description = 'error_general_title',
  ...status
}: ErrorScreenProps) {
  const { ic_WarningHiLight_Theme } = useThemeImages();
  // The hook renders again when the window changes, so a rotation is taken into account. A height
  // of 699 loses the extra top padding, and 700 keeps it. LOW may stand further down because it is
  // read only when the component renders.
  const isLow = useWindowDimensions().height < LOW;
  // The remaining status props are spread last, so a caller's primaryButtonProps,
  // secondaryButtonProps or containerStyle replaces the one built here, along with the action it
  // carries.
  return (
    <KRScreen
      title="error_message_short"
      showClose={!!onClose}
      onClose={onClose}
      closeButtonTestID="CloseIcon"
      clearStatusBarEntries={false}
      containerStyle={styles.screen}
      testID="errorScreen"
    >
      <ScrollView contentContainerStyle={styles.whole} alwaysBounceVertical={false}>
        <StatusView
          image={ic_WarningHiLight_Theme}
          title={title}
          description={description}
          primaryButtonProps={
            onRetryPress && {
              title: 'button_try_again',
              onPress: onRetryPress,
              testKey: 'retryButton',
              style: styles.retry,
            }
          }
          secondaryButtonProps={
            onGoBackPress && {
              title: 'button_go_back',
              onPress: onGoBackPress,
              testKey: 'goBackButton',
              style: styles.goBack,
            }
          }
          containerStyle={[styles.status, !isLow && styles.lowered]}
          {...status}
        />
      </ScrollView>
    </KRScreen>
  );
}

/** A screen that is lower than this has no room to spare above the picture. */
const LOW = 700;

/**
 * whole grows to the height of the scroll view, so that short content can fill it while long
 * content still scrolls. The 40% in lowered is measured against the parent's width, not its
 * height: 350 points wide gives 140.
 */
const styles = StyleSheet.create({
  screen: { height: '100%', paddingHorizontal: 20 },
  whole: { flexGrow: 1 },
  status: { flexGrow: 1, justifyContent: 'center' },
  lowered: { paddingTop: '40%' },
  retry: { marginTop: 'auto', marginBottom: Metrics.baseMargin },
  goBack: { marginBottom: 90 },
});
