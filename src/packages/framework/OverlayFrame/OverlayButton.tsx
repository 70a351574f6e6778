/*
 * Draws a header button whose picture and spoken label are both chosen by one kind, so the two
 * cannot get out of step.
 */
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';

/**
 * The const assertion keeps the picture names literal, which lets the compiler check them as keys
 * of the theme's images.
 */
const kinds = {
  back: { picture: 'ic_arrow_left', label: 'spoken_back' },
  close: { picture: 'ic_close', label: 'spoken_close' },
} as const;

interface OverlayButtonProps {
  kind: keyof typeof kinds;
  /**
   * Called with no arguments; the press event is not passed on.
   */
  onPress: () => void;
  testID: string;
  iconTestID?: string;
}

/** The arrow or the cross in the header of an overlay. */
export function OverlayButton({ kind, onPress, testID, iconTestID }: OverlayButtonProps) {
  const images = getThemeImages(useTheme().name);
  const { picture, label } = kinds[kind];
  return (
    <Touchable
      role="button"
      aria-label={Translator.translate(label)}
      slop={10}
      onPress={() => onPress()}
      testID={testID}
    >
      <Icon name={images[picture]} size={25.2} testID={iconTestID} />
    </Touchable>
  );
}
