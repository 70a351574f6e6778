/*
 * Shows the display options with a description that fits the current choice: an option of "dark"
 * in DisplayContext picks "display_options_mode_dark_description".
 */
import { useContext } from 'react';

import { DisplayOptionsSection } from '@/core/displayOptions/DisplayOptionsSection';
import { DisplayContext } from '@/core/displayOptions/options';

const descriptions = {
  auto: 'display_options_mode_auto_description',
  dark: 'display_options_mode_dark_description',
  light: 'display_options_mode_light_description',
};

export function DisplayOptions() {
  const { option } = useContext(DisplayContext);
  return <DisplayOptionsSection description={descriptions[option]} />;
}
