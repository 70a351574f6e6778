/*
 * Draws a whole set of terms from a Terms object: the main heading, then each section with its
 * heading and paragraphs. The catalogue keys are built from the prefix, the section name and the
 * paragraph number. A paragraph named in links becomes one with a link, which opens the login
 * document directly or hands a web route to the caller.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { TextWithLinks } from '@/core/ui/TextWithLinks/TextWithLinks';
import type { WebRoute } from '@/core/website/webRoutes';
import { EMAIL_LOGIN_PDF } from '@/core/website/website';
import { openLinkingURL } from '@/platform/openLinkingURL';
import type { Terms } from './termsTexts';

interface TermsTextProps {
  terms: Terms;
  onOpenPage: (route: WebRoute) => void;
}

function SectionHeader({ i18key }: { i18key: string }) {
  const color = useTheme().colors.alert.critical;
  return <KRGText i18nKey={i18key} h3 bold role="heading" color={color} style={styles.header} />;
}

/** A paragraph, which holds a link where there is something to follow. */
function SectionItem({ i18key, onLinkPress }: { i18key: string; onLinkPress?: () => void }) {
  const color = useTheme().colors.textColor;
  const look = { regular: true, lineHeight: 25, color, style: styles.paragraph };
  return onLinkPress ? (
    <TextWithLinks
      {...look}
      i18Key={i18key}
      onLinkPress={onLinkPress}
      linkProps={{ testKey: i18key }}
    />
  ) : (
    <KRGText {...look} i18nKey={i18key} />
  );
}

export function TermsText({
  terms: { header, prefix, sections, links },
  onOpenPage,
}: TermsTextProps) {
  // For section general and number 1 the name is general_1, and QMA12_TERMS turns it into the key
  // qma_terms_and_conditions_general_1. The links are looked up by the name without the prefix.
  function drawParagraph(name: string) {
    const link = links[name];
    // Without a link this stays undefined, and SectionItem then draws plain text.
    const follow =
      link &&
      (() => (link === 'loginDocument' ? void openLinkingURL(EMAIL_LOGIN_PDF) : onOpenPage(link)));
    return <SectionItem key={name} i18key={prefix + name} onLinkPress={follow} />;
  }

  // Sections appear in the order in which the object lists them, and a string such as '1 1_1 2'
  // gives three paragraphs in that order.
  return (
    <>
      <KRGText i18nKey={header} h2 bold role="heading" style={styles.header} />
      {Object.entries(sections).map(([section, paragraphs]) => (
        <Fragment key={section}>
          <SectionHeader i18key={prefix + section} />
          {paragraphs.split(' ').map((number) => drawParagraph(`${section}_${number}`))}
        </Fragment>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 20, marginBottom: Metrics.baseMargin },
  paragraph: { marginBottom: Metrics.baseMargin },
});
