/*
 * A pressable icon with a spoken name, which the screen header uses for back, share and close. The
 * label is translated here, so callers pass the key.
 */
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Icon } from '../Icon/Icon';
import { Touchable } from '../Touchable/Touchable';
import { iconSize } from './styles';

interface HeaderButtonProps {
  icon?: PictureSource;
  /** What a screen reader says: a catalogue key or a finished text. */
  label: string;
  onPress?: () => void;
  testID?: string;
}

export function HeaderButton({ icon, label, onPress, testID }: HeaderButtonProps) {
  // Called only for its effect: the label translated below has to follow a language chosen while
  // the button shows.
  useCatalogueVersion();
  return (
    <Touchable
      slop={15}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={Translator.translate(label)}
      testID={testID}
    >
      <Icon name={icon} size={iconSize} />
    </Touchable>
  );
}
