/*
 * Draws an error message with a picture and, below them, a touchable that calls the owner's
 * handler. The card keeps no state and loads nothing: the owner decides when to show it and when
 * to take it away. The two layout flags are independent, one arranging the picture and the message
 * and setting the sizes, the other only shifting the action. Pictures and colours come from the
 * current theme unless the caller passes its own pictures.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

export interface DashboardErrorCardProps {
  /** Catalogue key of the message. */
  errorText?: string;
  /**
   * Runs on each press; the card does not block repeated presses while a retry is under way.
   */
  errorHandler?: () => void;
  /** The picture stands above the message; otherwise beside it. */
  isVerticalLayout?: boolean;
  /** Moves the way to try again under a message that is beside its picture. */
  isHorizontalLayout?: boolean;
  /**
   * Replaces the theme's warning picture; it is drawn at 40 in the vertical layout and at 25
   * otherwise.
   */
  errorImage?: PictureSource;
  /**
   * Replaces the theme's refresh picture beside the action text, drawn at 26 or 21 by the same
   * rule.
   */
  tryAgainImage?: PictureSource;
  /**
   * Comes after the theme colour in the style list, so it can change the colour of the message
   * too.
   */
  errorDetailsTextStyle?: StyleProp<TextStyle>;
  /** Test ids of the whole and of its parts. */
  accessibilityID?: string;
  /**
   * Each id has a default, so these are needed only where a screen must tell its own card apart
   * from others.
   */
  errorImageTestId?: string;
  errorTextTestId?: string;
  errorTryAgainTextTestId?: string;
  errorArrowTestId?: string;
}

/** Fills a tile whose content failed to load, and offers to try again. */
export function DashboardErrorCard({
  errorText,
  errorHandler,
  isVerticalLayout = true,
  isHorizontalLayout = false,
  errorImage,
  tryAgainImage,
  errorDetailsTextStyle,
  accessibilityID = testIds.dashboardErrorCardOuterView,
  errorImageTestId = testIds.ErrorIcon,
  errorTextTestId = testIds.ErrorText,
  errorTryAgainTextTestId = testIds.ErrorTryAgainText,
  errorArrowTestId = testIds.ErrorArrow,
}: DashboardErrorCardProps) {
  const { name, colors } = useTheme();
  // Looked up by theme name on each render, so the default pictures follow a change of theme.
  const images = getThemeImages(name);
  return (
    <View style={[styles.card, isVerticalLayout && styles.highCard]} testID={accessibilityID}>
      <View
        style={[styles.details, isVerticalLayout ? styles.column : styles.row]}
        testID={testIds.dashboardErrorCardView}
      >
        <Icon
          name={errorImage ?? images.ic_warning_mid}
          size={isVerticalLayout ? 40 : 25}
          style={!isVerticalLayout && styles.besideText}
          testID={errorImageTestId}
        />
        <KRText
          i18nKey={errorText}
          testID={errorTextTestId}
          style={[styles.text, { color: colors.sectionItemTextColor }, errorDetailsTextStyle]}
        />
      </View>
      <View
        style={[styles.action, isHorizontalLayout && styles.shifted]}
        testID={testIds.dashboardErrorCardActionView}
      >
        <Touchable
          onPress={errorHandler}
          accessibilityRole="button"
          slop={10}
          style={styles.row}
          testID={testIds.dashboardErrorCardActionViewTO}
        >
          <KRText
            i18nKey="dashboard_loading_error_try_again_button"
            testID={errorTryAgainTextTestId}
            style={[styles.actionText, { color: colors.tryAgainColor }]}
          />
          <Icon
            name={tryAgainImage ?? images.ic_RefreshRed}
            size={isVerticalLayout ? 26 : 21}
            style={styles.arrow}
            testID={errorArrowTestId}
          />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The details and the action share the height 3 to 2, so 100 units split into 60 and 40. The card
 * therefore needs a parent that gives it a height. The shifted style uses left, which moves the
 * action by 17 without changing the layout around it.
 */
const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', marginTop: 10 },
  highCard: { marginTop: 18 },
  details: { flex: 3, paddingHorizontal: 10 },
  column: { alignItems: 'center', justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  besideText: { marginRight: 7 },
  text: { fontFamily: Fonts.type.KRFont, fontSize: 17, textAlign: 'center', flexShrink: 1 },
  action: { flex: 2, justifyContent: 'center' },
  shifted: { left: 17 },
  actionText: { fontFamily: Fonts.type.KRFont, fontSize: 15, textAlign: 'center' },
  arrow: { marginLeft: 4 },
});
