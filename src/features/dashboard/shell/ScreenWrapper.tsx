import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import {
  FlatList,
  StatusBar,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useBottomBarHeight } from '@/core/navigation/useBottomBarHeight';
import { useTheme } from '@/core/theme';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Pimo } from '@/packages/homepage/Pimo/Pimo';

const BUBBLE_ROOM = 100;
/** For about so long a way the screen's red header lies behind the status bar. */
const HEADER = 100;

/** The last one to appear decides, and the home may appear under the screen that a link has opened. */
const FrontStatusBar = ({ isOnLight }: { isOnLight: boolean }) =>
  useIsFocused() && <StatusBar barStyle={isOnLight ? 'dark-content' : 'light-content'} />;

interface ScreenWrapperProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The scrolling body of a main screen, above the bottom bar and under the assistant's bubble. */
export function ScreenWrapper({ children, style }: ScreenWrapperProps) {
  const { name, colors } = useTheme();
  const backgroundColor = colors.QMA12.dashboardMainBackground;
  const [isPastHeader, setIsPastHeader] = useState(false);
  const { isTrayVisable } = useScreenProps();
  const hasAssistant = useFeatureFlag(UnleashFF.BPU_1170_QMA12_ANONYMOUS_PIMO);
  const { openModal } = useModalOpener();
  const barHeight = useBottomBarHeight();
  const systemBar = useInsets().bottom;
  const paddingBottom = isTrayVisable ? barHeight : systemBar;

  return (
    <View style={[styles.fill, { backgroundColor, paddingBottom }]}>
      <FrontStatusBar isOnLight={isPastHeader && name !== 'dark'} />
      <View style={styles.fill}>
        {/* A list without rows, unlike a scroll view, may hold other lists. */}
        <FlatList
          data={null}
          renderItem={null}
          ListHeaderComponent={<>{children}</>}
          bounces={false}
          onScroll={({ nativeEvent }) => setIsPastHeader(nativeEvent.contentOffset.y > HEADER)}
          keyboardShouldPersistTaps="handled"
          style={style}
          testID="ScreenWrapper"
        />
        {hasAssistant && (
          <Pimo
            maxHeight={BUBBLE_ROOM}
            minHeight={BUBBLE_ROOM}
            onPimoPress={() => openModal(ModalEnum.PIMO)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
