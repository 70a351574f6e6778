import { memo, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  ScrollView,
  StatusBar,
  useWindowDimensions,
  View,
  type ModalProps,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { testIds } from '@/packages/foundation/testIds';
import { Types, useTheme } from '@/packages/foundation/themes';
import { addSheet } from '@/platform/browserBack';
import { revealFocusedField } from '@/platform/focusedField';
import { ModalView } from '@/platform/ModalView';
import { SheetGround } from './SheetGround';
import { SheetHeader, type SheetHeaderProps } from './SheetHeader';
import { sheetStyles } from './styles';
import { useSheetMotion, type SheetEvents } from './useSheetMotion';

/** The settings of the platform's modal view that an owner may overrule. */
const modalSettings = [
  'hardwareAccelerated',
  'navigationBarTranslucent',
  'onDismiss',
  'onOrientationChange',
  'onRequestClose',
  'onShow',
  'statusBarTranslucent',
  'supportedOrientations',
] as const;

type ModalSettings = Pick<ModalProps, (typeof modalSettings)[number]>;

const givenSettings = (props: ModalSettings): ModalSettings =>
  Object.fromEntries(
    modalSettings.filter((name) => props[name] !== undefined).map((name) => [name, props[name]]),
  );

export interface QuickActionMenuProps extends SheetHeaderProps, SheetEvents, ModalSettings {
  /** The sheet never hides itself: its owner clears this. */
  isVisible: boolean;
  /** Called by the close cross unless `closeModal` is given. */
  toggleModal?: () => void;
  closeModal?: () => void;
  children?: ReactNode;
  customGradientBackgroundColors?: string[];
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Win over the sheet's own, `notScrollable` too. */
  scrollViewProps?: ScrollViewProps;
  notScrollable?: boolean;
  /** Lifts the sheet above the keyboard. */
  withKeyboardAvoid?: boolean;
  /** The same, by the modal view's name for it. */
  avoidKeyboard?: boolean;
  /** Test id of the sheet. */
  mainViewAccessibilityLabel?: string;
  /** Test id of what the sheet holds. */
  testID?: string;
}

/** A sheet that is leaving keeps what it showed, although its owner may have cleared it already. */
const KeptWhileLeaving = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, next) => next.isLeaving,
);
KeptWhileLeaving.displayName = 'KeptWhileLeaving';

const minTop = Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 36;
const minBottom = Platform.OS === 'android' ? 30 : 12;

/** The app's bottom sheet: as high as its content, and scrolling once that is too high. */
export function QuickActionMenu(props: QuickActionMenuProps) {
  useCatalogueVersion();
  const { isVisible, type = Types.PRIMARY, title, withCloseButton = true } = props;
  const { sheet, backdrop, isDrawn } = useSheetMotion(isVisible, props);
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const keyboardHeight = useKeyboardHeight();
  const insets = useInsets();
  const theme = useTheme();
  const styles = sheetStyles(theme);

  const close = () => (props.closeModal ?? props.toggleModal)?.();
  // The device's back action stands in for the cross, so a sheet without one stays.
  const goBack = props.onBackButtonPress ?? (withCloseButton ? close : () => undefined);
  const goBackInBrowser = useEffectEvent(goBack);
  useEffect(() => (isVisible ? addSheet(() => goBackInBrowser()) : undefined), [isVisible]);

  // On iOS the modal view stays, to hear when it is gone.
  if (!isDrawn && Platform.OS !== 'ios') return null;

  const covered = props.withKeyboardAvoid || props.avoidKeyboard ? keyboardHeight : 0;
  // A browser leaves the keyboard out of the window's height by itself.
  const roomAboveKeyboard = window.height - (Platform.OS === 'web' ? 0 : covered);
  const top = Math.max(insets.top, covered > 0 ? minTop : 0.05 * window.height);
  // A keyboard covers the system's bar too.
  const paddingBottom = covered > 0 ? 0 : Math.max(minBottom, insets.bottom);
  const reveal = () => covered > 0 && revealFocusedField();
  const colors =
    props.customGradientBackgroundColors ?? theme.colors.quickActionGradientColors[type];

  const content = [styles.content, props.contentContainerStyle];
  const isStill = props.notScrollable && !props.scrollViewProps;

  return (
    <ModalView
      visible={isDrawn}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={goBack}
      aria-label={title?.trim() && Translator.translate(title, props.titlePlaceholders)}
      {...givenSettings(props)}
    >
      <View style={[styles.stage, { paddingBottom: covered }]} onAccessibilityEscape={goBack}>
        <Animated.View style={[styles.backdrop, { opacity: backdrop }]} />
        <Animated.View
          onLayout={({ nativeEvent: { layout } }) => {
            setHeight(layout.height);
            reveal();
          }}
          onFocus={reveal}
          testID={props.mainViewAccessibilityLabel ?? testIds.QAMModal}
          style={[
            styles.sheet,
            // A second press on the way out must not act again.
            {
              maxHeight: roomAboveKeyboard - top,
              pointerEvents: isVisible ? 'auto' : 'none',
            },
            {
              transform: [
                { translateY: sheet.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
              ],
            },
            props.style,
          ]}
        >
          <SheetGround
            colors={colors}
            style={[styles.ground, { paddingBottom }]}
            testID={testIds.QAMModalLinearGradient}
          >
            <KeptWhileLeaving isLeaving={!isVisible}>
              <View
                style={[styles.container, props.containerStyle]}
                testID={props.testID ?? testIds.QAMModalContainerView}
              >
                <SheetHeader {...props} onClose={close} />
                {isStill ? (
                  <View style={[styles.scroll, content]} testID={testIds.QAScrollView}>
                    {props.children}
                  </View>
                ) : (
                  <ScrollView
                    style={styles.scroll}
                    contentContainerStyle={content}
                    showsVerticalScrollIndicator={false}
                    alwaysBounceVertical={false}
                    scrollEnabled={!props.notScrollable}
                    keyboardShouldPersistTaps="handled"
                    testID={testIds.QAScrollView}
                    {...props.scrollViewProps}
                  >
                    {props.children}
                  </ScrollView>
                )}
              </View>
            </KeptWhileLeaving>
          </SheetGround>
        </Animated.View>
      </View>
    </ModalView>
  );
}
