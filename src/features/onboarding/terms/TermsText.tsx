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

export function TermsText({
  terms: { header, prefix, sections, links },
  onOpenPage,
}: TermsTextProps) {
  const { colors } = useTheme();
  const look = { regular: true, lineHeight: 25, color: colors.textColor, style: styles.paragraph };

  function drawParagraph(name: string) {
    const key = prefix + name;
    const link = links[name];
    if (!link) return <KRGText {...look} key={key} i18nKey={key} />;
    const follow = () =>
      link === 'loginDocument' ? void openLinkingURL(EMAIL_LOGIN_PDF) : onOpenPage(link);
    return (
      <TextWithLinks
        {...look}
        key={key}
        i18Key={key}
        onLinkPress={follow}
        linkProps={{ testKey: key }}
      />
    );
  }

  return (
    <>
      <KRGText i18nKey={header} h2 bold role="heading" style={styles.header} />
      {Object.entries(sections).map(([section, paragraphs]) => (
        <Fragment key={section}>
          <KRGText
            i18nKey={prefix + section}
            h3
            bold
            role="heading"
            color={colors.alert.critical}
            style={styles.header}
          />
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
