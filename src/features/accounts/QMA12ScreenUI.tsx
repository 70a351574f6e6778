import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useShowTray } from '@/core/navigation/useShowTray';
import { Colors, Images, Metrics } from '@/core/theme';
import { ScreenWrapper } from '@/features/dashboard';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRImageHeader } from '@/packages/foundation/components/KRImageHeader/KRImageHeader';
import { useInsets } from '@/packages/foundation/hooks/useInsets';

interface QMA12ScreenUIProps {
  /** Test id, and the beginning of those of the header. */
  screenID: string;
  /** Catalogue key. */
  subHeaderTitle?: string;
  /** Each of the two has its button only when it is given. */
  onCloseHandle?: () => void;
  onBackHandle?: () => void;
  withPimoIcon?: boolean;
  withBottomBar?: boolean;
  children?: ReactNode;
}

const PADDING = Metrics.QMA12.horizontalPadding;
/** Keeps the assistant's bubble off the last button. */
const BUBBLE_ROOM = 80;

/** The frame of the account's pages: a picture at the top, and all of it scrolls. */
export function QMA12ScreenUI({
  screenID,
  subHeaderTitle,
  onCloseHandle,
  onBackHandle,
  withPimoIcon = false,
  withBottomBar = true,
  children,
}: QMA12ScreenUIProps) {
  useShowTray(withBottomBar);
  const hasBubble = useFeatureFlag(UnleashFF.BPU_1170_QMA12_ANONYMOUS_PIMO);
  // Without the bar a page reaches the foot of the window, where its buttons stand.
  const wholeWindow = {
    minHeight: useWindowDimensions().height - useInsets().bottom,
    paddingBottom: hasBubble ? BUBBLE_ROOM : 0,
  };

  return (
    <ScreenWrapper>
      <View style={!withBottomBar && wholeWindow} testID={screenID}>
        <KRImageHeader
          image={Images.headerBackground}
          imageStyle={styles.picture}
          imageResizeMode="stretch"
          headerStyle={!!subHeaderTitle && !onBackHandle && !onCloseHandle && styles.noButtons}
          showBack={Boolean(onBackHandle)}
          onBack={onBackHandle}
          leftIcon={Images.icArrowLeftWhite}
          backButtonTestID={`${screenID}BackButton`}
          onClose={onCloseHandle}
          rightIcon={Images.icCloseWhite}
          closeButtonTestID={`${screenID}CloseButton`}
          withSubHeader={Boolean(subHeaderTitle)}
          subHeaderTitle={subHeaderTitle}
          subHeaderTitleAccessibilityLabel={`${screenID}Title`}
        />
        <View style={styles.content}>
          {withPimoIcon && (
            <View style={styles.badge}>
              <Icon name={Images.ic_pimo} size={96} />
            </View>
          )}
          {children}
        </View>
      </View>
    </ScreenWrapper>
  );
}

const RIM = 8;

const styles = StyleSheet.create({
  picture: { height: 110 },
  noButtons: { minHeight: 0 },
  content: { flexGrow: 1, padding: PADDING },
  // Without the disc the red cap is lost on the header and the grey face on the page.
  badge: {
    alignSelf: 'center',
    padding: RIM,
    marginTop: -50 - PADDING - RIM,
    marginBottom: PADDING - RIM,
    borderRadius: '50%',
    backgroundColor: Colors.white,
  },
});
