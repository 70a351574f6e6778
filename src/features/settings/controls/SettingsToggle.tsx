/*
 * Draws a settings row with a BaseToggle at its end. The caller holds the state: isSelected sets
 * the position and onChange tells of a press.
 */
import { BaseToggle } from '@/features/onboarding';
import { ControlRow, usePicture, type OwnImages } from './ControlRow';

interface SettingsToggleProps {
  /** Catalogue keys. */
  title: string;
  description: string;
  icon: string;
  images?: OwnImages;
  isSelected?: boolean;
  /**
   * Typed without an argument, so the caller has to know the present state to work out the next
   * one.
   */
  onChange: () => void;
}

const testIds = {
  row: 'settingsToggleContainer',
  line: 'settingsToggleContainerView',
  icon: 'settingsToggleIcon',
  title: 'settingsToggleTitleText',
  description: 'settingsToggleDescriptionText',
};

/**
 * The title serves twice, as visible text and as the label of the switch.
 */
export const SettingsToggle = ({
  icon,
  images,
  isSelected,
  onChange,
  ...texts
}: SettingsToggleProps) => (
  <ControlRow {...texts} testIds={testIds} picture={usePicture(icon, images)}>
    <BaseToggle
      value={isSelected}
      onChange={onChange}
      label={texts.title}
      testID="settingsToggle"
    />
  </ControlRow>
);
