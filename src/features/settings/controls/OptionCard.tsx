/*
 * Draws a settings row that can be pressed as a whole and ends in a chevron, either bare or inside
 * a card. OptionCard takes out the test id of the card and hands its other props to
 * OptionCardContent, which looks up the pictures with usePicture and lays everything out through
 * ControlRow.
 */
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { SettingsCard } from '../section/SettingsCard';
import { ControlRow, usePicture, type OwnImages } from './ControlRow';

interface OptionCardContentProps {
  icon: string;
  /**
   * Goes into both usePicture calls, so it bears on the chevron as well as on the icon.
   */
  images?: OwnImages;
  /** Catalogue keys. */
  title: string;
  description?: string;
  onPress: () => void;
  /** Test ids of the parts. */
  titleAccessibilityLabel?: string;
  descriptionAccessibilityLabel?: string;
  iconAccessibilityLabel?: string;
  rightIconAccessibilityLabel?: string;
}

/**
 * The press belongs to the Touchable around the row; the chevron is a plain picture without a
 * handler. Both usePicture calls stand unconditionally in the JSX, which keeps the order of hooks
 * the same on each render.
 */
export const OptionCardContent = ({ icon, images, onPress, ...props }: OptionCardContentProps) => (
  <Touchable role="button" slop={6} onPress={onPress} testID="settingsOptionItemTO">
    <ControlRow
      picture={usePicture(icon, images)}
      title={props.title}
      description={props.description}
      testIds={{
        line: 'settingsOptionItemTitleView',
        icon: props.iconAccessibilityLabel,
        title: props.titleAccessibilityLabel,
        description: props.descriptionAccessibilityLabel,
      }}
    >
      <Icon
        name={usePicture('ic_chevron_right', images)}
        size={32}
        testID={props.rightIconAccessibilityLabel}
      />
    </ControlRow>
  </Touchable>
);

/** A card that leads to further settings. */
export const OptionCard = ({
  cardAccessibilityLabel = 'settingsOptionCardView',
  ...content
}: OptionCardContentProps & { cardAccessibilityLabel?: string }) => (
  <SettingsCard testID={cardAccessibilityLabel}>
    <OptionCardContent {...content} />
  </SettingsCard>
);
