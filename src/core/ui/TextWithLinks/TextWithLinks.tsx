import { Platform, Text } from 'react-native';

import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { TextDescription, TextDescriptionLink } from '@/core/ui/KRGText/typography';
import { Translator } from '@/packages/foundation/services/translator';
import { parseTextWithLink } from './parseTextWithLink';

interface TextWithLinksProps extends Omit<KRGTextProps, 'i18nKey' | 'children'> {
  /** Key of the paragraph, and the start of the keys of its links. */
  i18Key: string;
  onLinkPress?: (link: string) => void;
  /** Style of the links; `testKey` is the test id of each. */
  linkProps?: KRGTextProps;
}

/** Browsers press only real links by keyboard. */
const pressedByEnter = (press: () => void) =>
  Platform.OS === 'web' && {
    onKeyDown: (event: { key: string }) => {
      if (event.key === 'Enter') press();
    },
  };

/** A paragraph in which marked words are links. */
export function TextWithLinks({
  i18Key,
  onLinkPress,
  linkProps: { testKey, ...linkStyle } = {},
  ...rest
}: TextWithLinksProps) {
  const parts = parseTextWithLink(Translator.translate(i18Key), i18Key, Translator.translate);
  return (
    <KRGText {...rest}>
      {parts.map((part, index) => {
        if (!('link' in part)) {
          return (
            <TextDescription key={index} {...rest}>
              {`${part.text.trimEnd()} `}
            </TextDescription>
          );
        }
        const press = () => {
          if (part.link) onLinkPress?.(part.link);
        };
        return (
          <Text key={index} role="link" onPress={press} testID={testKey} {...pressedByEnter(press)}>
            <TextDescriptionLink {...rest} {...linkStyle}>
              {part.text}
            </TextDescriptionLink>
          </Text>
        );
      })}
    </KRGText>
  );
}
