/*
 * Renders the finished texts of a privacy section in two parts, the first of them shown at once
 * and the second unfolded by a link. Both parts go through the same renderer, which draws
 * paragraphs, bullets, lead-in lines and breakdowns in that fixed order, whatever the order of the
 * object's fields. Whether the second part is open is local state, so each section unfolds by
 * itself and starts folded when mounted anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

/**
 * Serves both a breakdown's heading and its single items, where the title is plain and the
 * description bold.
 */
interface Described {
  title: string;
  description: string;
}

/** Finished texts, not catalogue keys. */
interface SectionText {
  /**
   * Each field is optional, and a missing one draws nothing.
   */
  paragraphs?: string[];
  bullets?: string[];
  /** A bold beginning and the rest. */
  info?: [string, string][];
  /**
   * `items` is required and may be empty, which leaves the heading and its description.
   */
  breakdown?: (Described & { items: Described[] })[];
}

/**
 * The link depends on `moreContent` being present, not on its having texts, so leave it undefined
 * when there is nothing to unfold.
 */
export interface SectionTexts {
  content?: SectionText;
  /** Shown when the user asks for more. */
  moreContent?: SectionText;
}

/**
 * Keys are list positions. That suits these rows because they hold no state; rows with state of
 * their own would need stable keys.
 */
function Texts({ paragraphs, bullets, info, breakdown, color }: SectionText & { color: string }) {
  const plain = [styles.plain, { color }];
  const bold = [styles.line, styles.bold, { color }];
  // In `info` the two parts are nested in one text so that they wrap as a single paragraph.
  // Nothing is put between them, so the lead must bring its own space, as in 'Who: '.
  return (
    <>
      {paragraphs?.map((text, index) => (
        <KRText
          key={index}
          style={plain}
          testID={testIds.permissionsDescriptionSectionParaghraphText}
        >
          {text}
        </KRText>
      ))}
      {bullets?.map((text, index) => (
        <View
          key={index}
          style={styles.bullet}
          testID={testIds.permissionsDescriptionSectionBulletContainer}
        >
          <View
            style={[styles.dot, { backgroundColor: color }]}
            testID={testIds.permissionsDescriptionSectionBulletView}
          />
          <KRText
            style={[plain, styles.bulletText]}
            testID={testIds.permissionsDescriptionSectionBulletText}
          >
            {text}
          </KRText>
        </View>
      ))}
      {info?.map(([lead, text], index) => (
        <KRText
          key={index}
          style={plain}
          testID={testIds.permissionsDescriptionSectionInfoWholeText}
        >
          <KRText style={bold} testID={testIds.permissionsDescriptionSectionInfoFirstText}>
            {lead}
          </KRText>
          <KRText
            style={[styles.line, { color }]}
            testID={testIds.permissionsDescriptionSectionInfoSecondText}
          >
            {text}
          </KRText>
        </KRText>
      ))}
      {breakdown?.map(({ title, description, items }, index) => (
        <View
          key={index}
          style={styles.breakdown}
          testID={testIds.permissionsDescriptionSectionBreakdownView}
        >
          <KRText
            style={[bold, styles.breakdownTitle]}
            testID={testIds.permissionsDescriptionSectionBreakdownTitleText}
          >
            {title}
          </KRText>
          <KRText
            style={plain}
            testID={testIds.permissionsDescriptionSectionBreakdownDescriptionText}
          >
            {description}
          </KRText>
          {items.map((item, place) => (
            <View key={place} style={styles.item}>
              <KRText
                style={[styles.line, { color }]}
                testID={testIds.permissionsDescriptionSectionBreakdownItemTitle}
              >
                {item.title}
              </KRText>
              <KRText
                style={bold}
                testID={testIds.permissionsDescriptionSectionBreakdownItemDescription}
              >
                {item.description}
              </KRText>
            </View>
          ))}
        </View>
      ))}
    </>
  );
}

/** The texts of a privacy section, with a link that unfolds the rest of them. */
export function PermissionsDescriptionSection({
  section,
  textColor,
}: {
  section: SectionTexts;
  /**
   * Colours the texts and bullet dots, but not the link, which keeps its theme colour.
   */
  textColor?: string;
}) {
  const { colors } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const color = textColor ?? colors.text.primary;

  // Spreading an undefined `content` is allowed and leaves just the colour, so a section without
  // texts renders an empty part instead of failing.
  return (
    <View>
      <Texts {...section.content} color={color} />
      {isExpanded && <Texts {...section.moreContent} color={color} />}
      {section.moreContent && (
        <Touchable
          role="button"
          aria-expanded={isExpanded}
          slop={11}
          onPress={() => setIsExpanded(!isExpanded)}
          style={[styles.more, !isExpanded && styles.pulledUp]}
          testID={testIds.PPOMoreButton}
        >
          <KRText
            i18nKey={
              isExpanded ? 'privacy_permissions_show_less' : 'privacy_permissions_learn_more'
            }
            style={[styles.line, { color: colors.activeTabColorThree }]}
            testID={testIds.permissionsDescriptionSectionBreakdownMoreText}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Kept outside the style sheet because `plain` spreads it, and an object cannot refer to its own
 * fields while it is being built.
 */
const line = { fontSize: 16.6, lineHeight: 22.9 };

/**
 * `pulledUp` tightens the gap above the link while the section is folded: a last paragraph leaves
 * 22.9 below it, and -12.9 brings that to 10. Unfolded, the link keeps the full distance. The
 * dot's 8 points of top margin and 8 of height put its centre at 12, about the middle of a 22.9
 * line.
 */
const styles = StyleSheet.create({
  line,
  plain: { ...line, marginBottom: 22.9 },
  bold: Fonts.type.bold,
  bullet: { flexDirection: 'row' },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 8, marginHorizontal: 16 },
  bulletText: { flex: 1 },
  breakdown: { marginBottom: 33 },
  breakdownTitle: { fontSize: 24, lineHeight: 30, marginBottom: 16 },
  item: { marginBottom: 10 },
  more: { alignSelf: 'center', marginBottom: 22.9 },
  pulledUp: { marginTop: -12.9 },
});
