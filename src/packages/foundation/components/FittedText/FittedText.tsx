import { KRText, type KRTextProps } from '../KRText/KRText';

export type FittedTextProps = Omit<KRTextProps, 'ref' | 'theme'>;

/** A text that shrinks until it fits into its lines; one line by default. */
export const FittedText = ({
  numberOfLines = 1,
  minimumFontScale = 0.6,
  ...text
}: FittedTextProps) => (
  <KRText
    {...text}
    numberOfLines={numberOfLines}
    minimumFontScale={minimumFontScale}
    adjustsFontSizeToFit
  />
);
