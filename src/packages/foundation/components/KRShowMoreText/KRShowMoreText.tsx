/*
 * Draws the text twice, once cut to the allowed lines and once whole but invisible, and compares
 * the two measured heights to decide whether a link is needed. A press on the link flips one
 * state, which lifts the line limit and swaps the link's text.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';

interface KRShowMoreTextProps {
  text?: string;
  showMoreText?: string;
  showLessText?: string;
  /** How many lines show while it is folded. */
  numberOfLines?: number;
  /**
   * Told the state that the press leads to, not the one it leaves.
   */
  onShowMoreToggle?: (isExpanded: boolean) => void;
  /** Drawn just above the link, folded or not. */
  renderContent?: (isExpanded: boolean) => ReactNode;
  /**
   * Goes to both copies; on one alone, the heights could no longer be compared.
   */
  style?: StyleProp<TextStyle>;
}

/** A text cut to a few lines, with a link to the rest. The link is left out where there is no rest. */
export function KRShowMoreText({
  text,
  showMoreText,
  showLessText,
  numberOfLines,
  onShowMoreToggle,
  renderContent,
  style,
}: KRShowMoreTextProps) {
  const [isExpanded, setExpanded] = useState(false);
  const [shownHeight, setShownHeight] = useState(0);
  // Infinite until measured, so the link shows at first and goes away if the text turns out to
  // fit.
  const [wholeHeight, setWholeHeight] = useState(Infinity);
  // An unfolded text is as high as its copy, so without the first condition the link would vanish
  // and the text could not be folded again. The extra 1 absorbs rounding: 50.4 against 50 gives no
  // link, 75 against 50 does.
  const hasLink = isExpanded || !!renderContent || wholeHeight > shownHeight + 1;

  function toggle() {
    onShowMoreToggle?.(!isExpanded);
    setExpanded(!isExpanded);
  }

  // The copy lies absolutely between the same left and right edges, so it wraps like the visible
  // text but takes no room; the clip cuts off what hangs below.
  return (
    <View>
      <View style={styles.clip}>
        <KRText
          i18nKey={text}
          numberOfLines={isExpanded ? undefined : numberOfLines}
          onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
          style={[styles.body, style]}
        />
        <View aria-hidden style={styles.measure}>
          <KRText
            i18nKey={text}
            onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
            style={[styles.body, style]}
          />
        </View>
      </View>
      {renderContent?.(isExpanded)}
      {hasLink && (
        <Touchable
          role="button"
          aria-expanded={isExpanded}
          slop={11}
          onPress={toggle}
          style={(isExpanded || numberOfLines !== 0) && styles.linkGap}
        >
          <KRText
            type="textWithIcon"
            i18nKey={isExpanded ? showLessText : showMoreText}
            style={styles.link}
            testKey={isExpanded ? testIds.showLessText : testIds.showMoreText}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  body: { fontSize: 16.6, lineHeight: 25, marginTop: 16.6 },
  linkGap: { marginTop: 12.5 },
  link: { fontSize: 16.6, lineHeight: 22, textAlign: 'center' },
});
