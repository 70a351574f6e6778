/*
 * Draws the dashboard's status banner and lets it grow from a strip to the whole screen.
 * useExpansion owns one animated height and tells whether the banner is open or moving; the title,
 * the cross, the flying icons and the details in children follow that height. A tap goes through
 * toggle and a drag through dragHandlers, and both end in the same kind of run. Because isOpen
 * flips only when a run has finished, it must be read together with isMoving: a closing banner is
 * still open and moving.
 */
import { cloneElement, type ReactElement } from 'react';
import { Animated, Platform, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { BlinkView } from '@/packages/foundation/components/BlinkView/BlinkView';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useRefreshTimer } from '@/packages/foundation/hooks/useRefreshTimer';
import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { onKeys } from '@/packages/foundation/services/onKeys';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Colors, Fonts, Metrics, Types, useTheme } from '@/packages/foundation/themes';
import type { DetailsScreenProps } from './DetailsScreen';
import { MIN_HEADER_SIZE, Status, type EIOType } from './status';
import { StatusIcons, type StatusIcon } from './StatusIcons';
import { useExpansion, type ExpansionProps } from './useExpansion';

export interface EverythingIsOkHeaderProps extends ExpansionProps {
  /** Catalogue keys; the subtitle shows only while all is fine. */
  title: string;
  subTitle?: string;
  placeHolders?: string[];
  /**
   * Chooses the ink, the logo and the cross, and with Types.PRIMARY leaves the status icons out.
   */
  type: EIOType;
  /**
   * Left out, it counts as Status.FINE, so the subtitle may show.
   */
  status?: number;
  icons?: StatusIcon[];
  blinkHeader?: boolean;
  /** The icons wait for it. */
  runAnimation?: boolean;
  getLogoRef?: (logo: View | null) => void;
  onRefresh?: () => unknown;
  refreshInterval?: number;
  logo?: PictureSource;
  logoSize?: number;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * One element, since cloneElement sets animationValue, showDetailsIcons and closeExpanding on
   * it, over any the host gave.
   */
  children?: ReactElement<DetailsScreenProps>;
}

/** Neither a tap nor a drag that begins on the logo moves the banner. */
const touchSink = {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};

/** The banner above the dashboard, which a tap or a drag opens to the whole screen. */
export function EverythingIsOkHeader(props: EverythingIsOkHeaderProps) {
  const { title, subTitle, placeHolders, type, status = Status.FINE, icons = [] } = props;
  const { blinkHeader, runAnimation, getLogoRef, logo, logoSize = 32, children } = props;
  const { name, colors } = useTheme();
  const { KRLogo, ic_close } = getThemeImages(name).TImages;
  const { height, openHeight, isOpen, isMoving, toggle, close, dragHandlers } = useExpansion(props);
  useRefreshTimer(props.onRefresh, props.refreshInterval);
  // Translator.translate below is a plain call during render, so the spoken label is only as fresh
  // as the last render.
  useCatalogueVersion();

  const isPrimary = type === Types.PRIMARY;
  const ink = { color: isPrimary ? colors.headerTitleColor : Colors.white };
  // Clamping holds each opacity between 0 and 1. With an openHeight of 800 the title fades from 1
  // at 110 to 0 at 640, passing 0.5 at 375, and the cross appears only from 640 on, reaching 1 at
  // 800. An input range must not descend, so 0.8 * openHeight may not fall below MIN_HEADER_SIZE.
  const between = (inputRange: number[], outputRange: number[]) =>
    height.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const titleOpacity = between([MIN_HEADER_SIZE, 0.8 * openHeight], [1, 0]);
  const closeOpacity = between([0.8 * openHeight, openHeight], [0, 1]);

  // The Touchable comes first and so lies under the row, whose titles and cross let touches
  // through to it. Closed, it fills the banner; open, it shrinks to the corner and leaves the
  // details free to be pressed. Its onPress wraps toggle, which would otherwise take the press
  // event for the height of a released drag. The details stay mounted while hidden. Their own
  // icons wait until the banner rests, when the flying ones vanish; with Types.PRIMARY nothing
  // flies, so they need not wait.
  return (
    <Animated.View
      {...dragHandlers}
      {...(isOpen && onKeys({ Escape: close }))}
      style={[styles.banner, { height }]}
      testID="EIOHeaderAnimatedView"
    >
      {/* One control opens and closes, so that the focus stays on it. */}
      <Touchable
        role="button"
        aria-expanded={isOpen}
        aria-label={Translator.translate(isOpen ? 'spoken_close' : 'spoken_details')}
        dims={false}
        onPress={() => toggle()}
        style={isOpen ? styles.closeTarget : StyleSheet.absoluteFill}
        testID={isOpen ? 'EIOCloseButton' : 'DBHeaderLayout'}
      />
      <View style={styles.row} testID="EIOHeaderLogoAndTitleContainerView">
        <View
          {...touchSink}
          ref={getLogoRef}
          renderToHardwareTextureAndroid
          collapsable={false}
          testID="EIOHeaderLogoView"
        >
          <Icon name={logo ?? KRLogo[type]} size={logoSize} testID="KrLogo" />
        </View>
        <Animated.View
          aria-hidden={isOpen}
          aria-live="polite"
          style={[styles.titles, { opacity: titleOpacity }]}
          testID="EIOHeaderTitleContainer"
        >
          <BlinkView disabled={!blinkHeader} blinkRate={500}>
            <KRText
              i18nKey={title}
              placeHolders={placeHolders}
              style={[styles.title, ink, props.titleStyle]}
              testID="DBHeaderTitle"
            />
            {status === Status.FINE && !!subTitle && (
              <KRText
                i18nKey={subTitle}
                placeHolders={placeHolders}
                style={[styles.subTitle, ink]}
                testID="DBHeaderSubTitle"
              />
            )}
          </BlinkView>
        </Animated.View>
        <Animated.View style={[styles.cross, { opacity: closeOpacity }]}>
          <Icon name={ic_close[type]} size={24} testID="EIOHeaderCloseButtonIcon" />
        </Animated.View>
      </View>
      <View
        style={[styles.icons, (isPrimary || (isOpen && !isMoving)) && styles.unseen]}
        testID="EIOHeaderIconsContainer"
      >
        <StatusIcons
          icons={isPrimary ? [] : icons}
          runAnimation={runAnimation}
          blinkHeader={blinkHeader}
          height={height}
          openHeight={openHeight}
        />
      </View>
      <View style={isOpen || isMoving ? styles.details : styles.absent}>
        {children &&
          cloneElement(children, {
            animationValue: height,
            showDetailsIcons: isPrimary || !isMoving,
            closeExpanding: close,
          })}
      </View>
    </Animated.View>
  );
}

/**
 * Padding counts within the animated height, so the closed banner of 110 keeps 60 for the row
 * after a TOP of 20 and the 30 of the icons, and 55 on Android.
 */
const TOP = Platform.OS === 'android' ? 25 : 20;

/**
 * closeTarget has to cover the cross, which is placed from the row and not from the banner: with a
 * TOP of 20 the cross spans 24 to 48 from the banner's top and the target 14 to 58, so both have
 * their middle at 36.
 */
const styles = StyleSheet.create({
  banner: {
    marginHorizontal: Metrics.mainContentPadding,
    paddingTop: TOP,
    overflow: 'hidden',
    ...Platform.select({ web: { userSelect: 'none' as const } }),
  },
  closeTarget: { position: 'absolute', top: TOP - 6, right: 0, width: 44, height: 44 },
  row: { flexDirection: 'row', gap: 35, pointerEvents: 'box-none' },
  titles: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  title: { fontSize: 16, lineHeight: 20, textAlign: 'right' },
  subTitle: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: Platform.OS === 'ios' ? 14.6 : 14,
    lineHeight: 18.7,
    marginTop: 5,
    textAlign: 'right',
  },
  cross: { position: 'absolute', top: 4, right: 4, pointerEvents: 'none' },
  icons: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  unseen: { opacity: 0 },
  details: { flex: 1 },
  absent: { display: 'none' },
});
