/*
 * Renders a catalogue text with simple markup as texts nested in one KRGText. Line breaks are
 * replaced first, because the pattern has no case for them; the rest is cut into bold words, links
 * and plain stretches.
 */
import { Text } from 'react-native';

import { Fonts } from '@/core/theme';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { InlineLink } from '@/packages/foundation/components/InlineLink/InlineLink';

interface MarkedTextProps extends KRGTextProps {
  /** A text of the catalogue with line breaks, bold words and links, none inside another. */
  html: string;
  onLinkPress: (target: string) => void;
}

/**
 * The groups are the bold words, the link's target and the link's words. A plain stretch sets none
 * of them, so `bold ?? plain` falls back to the whole match: `Pay <b>now</b>` gives `Pay ` and
 * then `now` in bold.
 */
const pieces = /<b>(.*?)<\/b>|<a href="(.*?)">(.*?)<\/a>|[^<]+/g;

export const MarkedText = ({ html, onLinkPress, ...text }: MarkedTextProps) => (
  <KRGText {...text}>
    {[...html.replace(/<br ?\/?>/g, '\n').matchAll(pieces)].map(
      ([plain, bold, target, words], key) =>
        target ? (
          <InlineLink key={key} onPress={() => onLinkPress(target)}>
            {words}
          </InlineLink>
        ) : (
          <Text key={key} style={!!bold && Fonts.type.bold}>
            {bold ?? plain}
          </Text>
        ),
    )}
  </KRGText>
);
