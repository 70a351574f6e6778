/*
 * Draws the upper part of the sub-header: a title, under it a subtitle row or an error, and an
 * optional component on the right. One props object goes whole to each part, and each picks what
 * it needs and decides for itself whether to show text, a placeholder, the screen's own content or
 * nothing. An error is chosen before the subtitle is asked, so it wins over loading and over a
 * custom subtitle.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { HeaderLoading } from './HeaderLoading';
import { headerStyles } from './styles';
import { SubHeaderError } from './SubHeaderError';

/**
 * The first line is the title, the second the subtitle and the third the description. Container
 * styles go to the view around a placeholder, the others to the placeholder itself.
 */
interface HeaderShimmerStyle {
  firstLineContainerStyle?: StyleProp<ViewStyle>;
  firstLineStyle?: StyleProp<ViewStyle>;
  secondLineContainerStyle?: StyleProp<ViewStyle>;
  secondLineStyle?: StyleProp<ViewStyle>;
  thirdLineContainerStyle?: StyleProp<ViewStyle>;
  thirdLineStyle?: StyleProp<ViewStyle>;
}

/** Texts are catalogue keys; `...AccessibilityLabel` are the test ids of the texts. */
export interface SubHeaderProps {
  subHeaderTitle?: string;
  subHeaderTitlePlaceholders?: KRTextProps['placeHolders'];
  subHeaderTitleNumberOfLines?: number;
  subHeaderTitleStyle?: StyleProp<TextStyle>;
  subHeaderTitleContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Has no default, unlike the test ids of the three subtitle texts.
   */
  subHeaderTitleAccessibilityLabel?: string;
  /** Drawn in place of the title. */
  renderSubHeaderTitle?: () => ReactNode;

  /**
   * This text, the subtitle and the text after it share one row, and each is left out when empty.
   */
  subHeaderBeforeSubTitle?: string;
  subHeaderSubTitle?: string;
  subHeaderSubTitlePlaceholders?: KRTextProps['placeHolders'];
  subHeaderAfterSubTitle?: string;
  subHeaderBeforeSubTitleStyle?: StyleProp<TextStyle>;
  subHeaderSubTitleStyle?: StyleProp<TextStyle>;
  subHeaderAfterSubTitleStyle?: StyleProp<TextStyle>;
  subHeaderBeforeSubTitleAccessibilityLabel?: string;
  subHeaderSubTitleAccessibilityLabel?: string;
  subHeaderAfterSubTitleAccessibilityLabel?: string;
  subHeaderSubTitleViewStyle?: StyleProp<ViewStyle>;
  /** Drawn at the end of the subtitle row. */
  renderAftersubHeaderAfterSubTitle?: () => ReactNode;
  /** Drawn in place of the subtitle row. */
  renderSubHeaderSubTitle?: () => ReactNode;

  /**
   * Stands beside title and subtitle, and is drawn in the loading and error states as well.
   */
  renderSubHeaderRightComponent?: () => ReactNode;
  subTitleSubHeaderAndRightComponentContainerStyle?: StyleProp<ViewStyle>;
  subHeaderRightComponentStyle?: StyleProp<ViewStyle>;

  /**
   * Puts placeholders in place of title, subtitle and description, but only for those that have a
   * text, so a text still to come needs a value beforehand.
   */
  isHeaderLoading?: boolean;
  /**
   * Affects the subtitle row only; title and description stay readable.
   */
  isSubHeaderLoading?: boolean;
  headerShimmerStyle?: HeaderShimmerStyle;
  /**
   * Goes to the container of the subtitle placeholder, before secondLineContainerStyle, which
   * therefore wins where both set the same property.
   */
  errorShimmerViewStyle?: StyleProp<ViewStyle>;

  /**
   * Replaces the subtitle even when no subtitle text is given.
   */
  isSubHeaderError?: boolean;
  /**
   * True when left out. With false only the warning and its title show, and nothing can be
   * pressed.
   */
  showSubHeaderTryAgain?: boolean;
  onErrorTryAgainPress?: () => void;
  subHeaderErrorTitleStyle?: StyleProp<TextStyle>;
  subHeaderErrorSubTitleStyle?: StyleProp<TextStyle>;
  subHeaderErrorSubTitleIconStyle?: StyleProp<ViewStyle>;
  subtitleHeaderErrorTryAgainStyle?: StyleProp<ViewStyle>;
  /**
   * Drawn after the try-again text, so it needs showSubHeaderTryAgain too.
   */
  subHeaderErrorSecondIcon?: PictureSource;

  /**
   * Handed to every text the sub-header draws itself; content from the render functions has to see
   * to its own scaling.
   */
  allowFontScaling?: boolean;
}

/** The large title of a screen, the line under it and what stands beside them. */
export function SubHeader(props: SubHeaderProps) {
  // The styles depend on the theme, so they are asked for on each render, here and in both parts
  // below.
  const styles = headerStyles(useTheme());
  const { renderSubHeaderRightComponent } = props;
  return (
    <View
      style={[styles.subHeaderRow, props.subTitleSubHeaderAndRightComponentContainerStyle]}
      testID={testIds.subHeaderContainer}
    >
      <View style={styles.subHeaderTexts} testID={testIds.subHeaderContainerView}>
        <Title {...props} />
        {props.isSubHeaderError ? <SubHeaderError {...props} /> : <Subtitle {...props} />}
      </View>
      {renderSubHeaderRightComponent && (
        <View
          style={[styles.subHeaderRight, props.subHeaderRightComponentStyle]}
          testID={testIds.subHeaderRightComponentView}
        >
          {renderSubHeaderRightComponent()}
        </View>
      )}
    </View>
  );
}

/**
 * The four outcomes are tested in a fixed order: own content, nothing, placeholder, text.
 */
function Title({
  subHeaderTitle,
  subHeaderTitlePlaceholders,
  subHeaderTitleNumberOfLines,
  subHeaderTitleStyle,
  subHeaderTitleContainerStyle,
  subHeaderTitleAccessibilityLabel,
  renderSubHeaderTitle,
  isHeaderLoading = false,
  headerShimmerStyle = {},
  allowFontScaling,
}: SubHeaderProps) {
  const styles = headerStyles(useTheme());
  // Comes before the loading test, so a screen that draws its own title must also draw its own
  // placeholder.
  if (renderSubHeaderTitle) return renderSubHeaderTitle();
  if (!subHeaderTitle) return null;
  if (isHeaderLoading) {
    const { firstLineContainerStyle, firstLineStyle } = headerShimmerStyle;
    // As large as the placeholder inside, 125 by 25, with a gap of 9 below. The caller's style
    // follows and can override each value.
    const container = [{ width: 125, height: 25, marginBottom: 9 }, firstLineContainerStyle];
    return (
      <HeaderLoading
        containerProps={{ style: container }}
        style={[{ width: 125, height: 25 }, firstLineStyle]}
      />
    );
  }
  return (
    <View
      style={[styles.largeTitleBox, subHeaderTitleContainerStyle]}
      testID={testIds.subHeaderTitleView}
    >
      <KRText
        i18nKey={subHeaderTitle}
        placeHolders={subHeaderTitlePlaceholders}
        numberOfLines={subHeaderTitleNumberOfLines}
        allowFontScaling={allowFontScaling}
        testID={subHeaderTitleAccessibilityLabel}
        style={[styles.largeTitle, subHeaderTitleStyle]}
      />
    </View>
  );
}

/**
 * Needs the title props only to learn whether anything stands above the row, since that decides
 * the row's top margin.
 */
function Subtitle({
  subHeaderTitle,
  renderSubHeaderTitle,
  subHeaderBeforeSubTitle,
  subHeaderSubTitle,
  subHeaderSubTitlePlaceholders,
  subHeaderAfterSubTitle,
  subHeaderBeforeSubTitleStyle,
  subHeaderSubTitleStyle,
  subHeaderAfterSubTitleStyle,
  subHeaderBeforeSubTitleAccessibilityLabel = testIds.subHeaderBeforeSubtitleText,
  subHeaderSubTitleAccessibilityLabel = testIds.subHeaderSubtitleMainText,
  subHeaderAfterSubTitleAccessibilityLabel = testIds.subHeaderAfterSubtitleText,
  subHeaderSubTitleViewStyle,
  renderAftersubHeaderAfterSubTitle,
  renderSubHeaderSubTitle,
  isHeaderLoading = false,
  isSubHeaderLoading = false,
  headerShimmerStyle = {},
  errorShimmerViewStyle,
  allowFontScaling,
}: SubHeaderProps) {
  const styles = headerStyles(useTheme());
  // Called even when all three texts are empty; a result of null leaves the place blank.
  if (renderSubHeaderSubTitle) return renderSubHeaderSubTitle();
  // One text is enough for a row or its placeholder. An addition from
  // renderAftersubHeaderAfterSubTitle alone does not bring up the row.
  if (!subHeaderBeforeSubTitle && !subHeaderSubTitle && !subHeaderAfterSubTitle) return null;
  if (isHeaderLoading || isSubHeaderLoading) {
    // One placeholder of 130 by 20 stands for the whole row, however many texts it will hold.
    const { secondLineContainerStyle, secondLineStyle } = headerShimmerStyle;
    return (
      <HeaderLoading
        containerProps={{
          testID: testIds.subHeaderLoadingView,
          style: [{ width: 130, height: 20 }, errorShimmerViewStyle, secondLineContainerStyle],
        }}
        style={[{ width: 130, height: 20 }, secondLineStyle]}
      />
    );
  }
  // Below a title the row is pulled up by 10, which cancels the title's bottom margin of 10; a
  // title the screen draws itself counts too. Without either, subtitleRowAlone sets the margin to
  // 0, or the row would be cut off at the top.
  return (
    <View
      style={[
        styles.subtitleRow,
        !subHeaderTitle && !renderSubHeaderTitle && styles.subtitleRowAlone,
        subHeaderSubTitleViewStyle,
      ]}
      testID={testIds.subHeaderSubtitleView}
    >
      {!!subHeaderBeforeSubTitle && (
        <KRText
          i18nKey={subHeaderBeforeSubTitle}
          allowFontScaling={allowFontScaling}
          testID={subHeaderBeforeSubTitleAccessibilityLabel}
          style={[styles.sideText, subHeaderBeforeSubTitleStyle]}
        />
      )}
      {!!subHeaderSubTitle && (
        <KRText
          i18nKey={subHeaderSubTitle}
          placeHolders={subHeaderSubTitlePlaceholders}
          allowFontScaling={allowFontScaling}
          testID={subHeaderSubTitleAccessibilityLabel}
          style={[styles.subtitle, subHeaderSubTitleStyle]}
        />
      )}
      {!!subHeaderAfterSubTitle && (
        <KRText
          i18nKey={subHeaderAfterSubTitle}
          allowFontScaling={allowFontScaling}
          testID={subHeaderAfterSubTitleAccessibilityLabel}
          style={[styles.sideText, subHeaderAfterSubTitleStyle]}
        />
      )}
      {renderAftersubHeaderAfterSubTitle?.()}
    </View>
  );
}
