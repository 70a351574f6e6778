import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';

interface TwoColorsHeaderProps {
  /** Catalogue keys; a part without one is left out. */
  header: { blackText1?: string; redText?: string; blackText2?: string };
}

/** A heading of one paragraph whose middle part stands out. */
export function TwoColorsHeader({ header }: TwoColorsHeaderProps) {
  const { critical } = useTheme().colors.alert;
  const { blackText1, redText, blackText2 } = header;
  return (
    <KRGText h4 bold testKey="TwoColorsHeader">
      {blackText1 && [<KRGText key="1" h4 bold i18nKey={blackText1} />, '\u00a0']}
      {redText && [<KRGText key="2" h4 bold color={critical} i18nKey={redText} />, '\u00a0']}
      {blackText2 && <KRGText h4 bold i18nKey={blackText2} />}
    </KRGText>
  );
}
