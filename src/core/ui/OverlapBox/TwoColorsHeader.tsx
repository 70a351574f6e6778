import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';

interface TwoColorsHeaderProps {
  /** Catalogue keys; a part without one is left out. */
  header: { blackText1?: string; redText?: string; blackText2?: string };
}

/** Some of the texts end in a blank of their own. */
const withBlank = (key: string) => `${Translator.translate(key).trim()}\u00a0`;

/** A heading of one paragraph whose middle part stands out. */
export function TwoColorsHeader({ header }: TwoColorsHeaderProps) {
  const { critical } = useTheme().colors.alert;
  const { blackText1, redText, blackText2 } = header;
  return (
    <KRGText h4 bold role="heading" testKey="TwoColorsHeader">
      {blackText1 && withBlank(blackText1)}
      {redText && (
        <KRGText h4 bold color={critical}>
          {withBlank(redText)}
        </KRGText>
      )}
      {blackText2 && Translator.translate(blackText2)}
    </KRGText>
  );
}
