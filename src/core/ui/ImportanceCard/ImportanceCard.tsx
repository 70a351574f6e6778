/*
 * Stacks a header, an amount line, a warning and a footer in a CardContainer. `importance` flows
 * to the header's label and, unless overruled, to the amount, whose colour is looked up in
 * ImportancePalette. The amount line and the warning appear only when they have text, whereas the
 * header is always drawn. The card itself can't be pressed: `onPress` works through the default
 * footer, so a caller with a `customFooter` has to handle presses there.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { TextMediumLight } from '@/core/ui/KRGText/typography';
import { Colors } from '@/packages/foundation/themes';
import { ContentImportance } from '@/packages/framework/contentImportance';
import { CardContainer } from './CardContainer';
import { CardFooter, type CardFooterProps } from './CardFooter';
import { CardHeader } from './CardHeader';
import { ImportancePalette } from './importancePalette';

interface ImportanceCardProps {
  /** The texts are catalogue keys or finished texts. */
  leftHeaderText?: string;
  /** The state, as a label in the colour of `importance`. */
  rightHeaderText?: string;
  importance?: ContentImportance;
  mainLeftText?: string;
  mainRightText?: string;
  /** Colours the main right text in place of `importance`. */
  mainRightTextImportance?: ContentImportance;
  warningText?: string;
  /**
   * Its `onPress` has no effect, since the card's own is passed after it, even when undefined.
   */
  footer?: CardFooterProps;
  onPress?: () => void;
  /** Draws another footer, or none. */
  customFooter?: () => ReactNode;
  /** Also the beginning of the test ids of the middle line. */
  testID?: string;
  shadow?: boolean;
}

/** A summary with a state and an amount: a billing account, a bill, a payment. */
export function ImportanceCard({
  leftHeaderText,
  rightHeaderText,
  importance = ContentImportance.Ok,
  mainLeftText,
  mainRightText,
  mainRightTextImportance = importance,
  warningText,
  footer,
  onPress,
  customFooter,
  testID = '',
  shadow = false,
}: ImportanceCardProps) {
  const { colors, isDark } = useTheme();
  // The `!!` in the conditions below matter: `&&` on an empty text would yield that text itself,
  // and React Native expects no bare strings directly inside a View.
  return (
    <CardContainer style={[styles.card, shadow && raised]} testID={testID}>
      <CardHeader
        title={leftHeaderText}
        rightText={rightHeaderText}
        rightTextType={importance}
        style={styles.header}
      />
      {!!(mainLeftText || mainRightText) && (
        <View style={styles.middle} testID={`${testID}_Middle_Text_Container`}>
          <KRGText
            i18nKey={mainLeftText}
            bannerSecondary
            style={styles.mainText}
            testKey={`${testID}_Middle_Left_Text`}
          />
          <KRGText
            i18nKey={mainRightText}
            h2
            style={styles.amount}
            color={ImportancePalette[mainRightTextImportance]}
            testKey={`${testID}_Middle_Right_Text`}
          />
        </View>
      )}
      {!!warningText && (
        <TextMediumLight
          i18nKey={warningText}
          color={isDark ? colors.textInput.error.tintColor : colors.alert.critical}
          textAlign="right"
          style={styles.warning}
          testKey="Warning_Text"
        />
      )}
      {customFooter ? customFooter() : <CardFooter {...footer} onPress={onPress} />}
    </CardContainer>
  );
}

/**
 * Android draws its shadow from `elevation`, the other platforms from `boxShadow`. The platform's
 * style is picked once, when the module loads; `shadow` only decides whether it is added to the
 * card.
 */
const raised = Platform.select<ViewStyle>({
  android: { elevation: 6, shadowColor: Colors.black },
  default: { boxShadow: `2px 2px 4px ${Colors.linegrey}` },
});

/**
 * `card` is merged over CardContainer's own style, so the padding becomes 16 at the sides and the
 * bottom but stays 15.5 at the top. The automatic left margin of `amount` takes up the free space,
 * which keeps the amount at the right edge even when the line wraps and it stands alone in the
 * second row.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 16 },
  header: { minHeight: 24 },
  middle: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 15,
    marginBottom: 10,
  },
  mainText: { flexShrink: 1, marginRight: 8 },
  amount: { marginLeft: 'auto' },
  warning: { alignSelf: 'flex-end', marginBottom: 17 },
});
