/*
 * Two rows lie on top of each other just above the content and cross-fade: the pull prompt takes
 * opacityValue as its opacity, the checking or updated row takes one minus it. At 0.25 the prompt
 * is a quarter visible and the other row three quarters. translateY fades the pair in and turns
 * the arrow, while the two booleans pick texts, icons and test ids. Nothing here holds state, so
 * the caller must drive both animated values.
 */
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Images } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { testIDs } from '../testIDs';
import { REFRESH_TRIGGER } from './PullToRefreshContainer';

export interface RefreshControlProps {
  translateY: Animated.Value;
  opacityValue: Animated.Value;
  isRefreshing?: boolean;
  refreshTriggered: boolean;
}

/**
 * Without isRefreshing this row shows the tick and the updated text, even before a first refresh.
 * It stays unseen then only as long as opacityValue is 1.
 */
const RefreshAnimations = ({ isRefreshing, opacityValue }: RefreshControlProps) => (
  <Animated.View
    style={[styles.row, { opacity: Animated.subtract(1, opacityValue) }]}
    testID={isRefreshing ? testIDs.checkingForNewUpdates : undefined}
  >
    <View style={styles.circle}>
      {isRefreshing ? (
        <ActivityIndicator size="small" color={Colors.krRed} testID={testIDs.spinningIcon} />
      ) : (
        <Icon name={Images.icRedTick} size={14} testID={testIDs.tickSign} />
      )}
    </View>
    <KRText
      i18nKey={
        isRefreshing ? 'dashboard_refresh_control_checking' : 'dashboard_refresh_control_updated'
      }
      testID={isRefreshing ? undefined : testIDs.updatedText}
      style={styles.text}
    />
  </Animated.View>
);

function RefreshControls({ translateY, opacityValue, refreshTriggered }: RefreshControlProps) {
  // The arrow keeps still for the first half of the trigger distance and turns during the second:
  // at three quarters of REFRESH_TRIGGER it stands at 90 degrees. The clamp stops it at 180
  // degrees however far the pull goes.
  const rotate = translateY.interpolate({
    inputRange: [REFRESH_TRIGGER / 2, REFRESH_TRIGGER],
    outputRange: ['0deg', '180deg'],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.row, { opacity: opacityValue }]}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon name={Images.icArrow} size={20} testID={testIDs.arrow} />
      </Animated.View>
      <KRText
        i18nKey={
          refreshTriggered ? 'dashboard_refresh_control_release' : 'dashboard_refresh_control_pull'
        }
        testID={refreshTriggered ? testIDs.releaseToRefresh : testIDs.pullDownToRefresh}
        style={styles.text}
      />
    </Animated.View>
  );
}

/** Tells what a pull will do and what it did; at rest it is not seen. */
export function RefreshControl(props: RefreshControlProps) {
  const opacity = props.translateY.interpolate({
    inputRange: [0, 5],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View aria-hidden style={[styles.control, { opacity }]}>
      <RefreshAnimations {...props} />
      <RefreshControls {...props} />
    </Animated.View>
  );
}

/**
 * With 24 the control's top is -32, so a row ends 8 above the upper edge of its parent.
 */
const SIZE = 24;

const styles = StyleSheet.create({
  control: { position: 'absolute', left: 0, right: 0, top: -SIZE - 8, pointerEvents: 'none' },
  row: {
    position: 'absolute',
    width: '100%',
    height: SIZE,
    gap: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  text: { fontSize: Fonts.size.medium, color: Colors.white },
});
