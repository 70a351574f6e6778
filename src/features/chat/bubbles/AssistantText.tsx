/*
 * Renders a text of the assistant, either as it stands or, where it holds a link or bold tag, as a
 * row of styled runs. The configured addresses are filled in before parsing, so links made from
 * them are read like the others.
 */
import { Text } from 'react-native';

import { Fonts } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { InlineLink } from '@/packages/foundation/components/InlineLink/InlineLink';
import { pimoUrlParser } from '../protocol/configuration';
import { hasMarkup, parseMarkup } from './markup';
import type { ChatSurroundings } from './surroundings';
import { usePimoLink } from './usePimoLink';

/** The assistant's words. Their HTML becomes the app's own text, so nothing in it can run. */
export function AssistantText({ text, urls, hidePimoModal }: ChatSurroundings & { text: string }) {
  // Called ahead of the early return because hooks must run in the same order on every render.
  const openLink = usePimoLink(hidePimoModal);
  if (!hasMarkup(text)) return <KRGText pimoMessage>{text}</KRGText>;

  return (
    <KRGText pimoMessage>
      {parseMarkup(pimoUrlParser(text, urls)).map(({ text: words, isBold, href }, index) => {
        // False for plain runs, which React Native ignores as a style.
        const style = isBold && Fonts.type.bold;
        return href ? (
          <InlineLink key={index} style={style} onPress={() => openLink(href)}>
            {words}
          </InlineLink>
        ) : (
          <Text key={index} style={style}>
            {words}
          </Text>
        );
      })}
    </KRGText>
  );
}
