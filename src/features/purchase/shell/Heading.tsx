import { View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';

interface HeadingProps {
  /** Catalogue keys. */
  title: string;
  text?: string;
  titleKey?: string;
  textKey?: string;
}

/** What stands above each block of a step. */
export const Heading = ({ title, text, titleKey, textKey }: HeadingProps) => (
  <View>
    <KRGText i18nKey={title} h3 bold role="heading" testKey={titleKey} />
    {!!text && <KRGText i18nKey={text} regular lineHeight={22} testKey={textKey} />}
  </View>
);
