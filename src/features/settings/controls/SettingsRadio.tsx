/*
 * Draws one radio row: TouchableRadio takes the press and the selected state, and the ControlRow
 * inside it shows the picture and the texts.
 */
import { StyleSheet } from 'react-native';

import { TouchableRadio } from '@/core/ui/TouchableRadio/TouchableRadio';
import { ControlRow, usePicture, type OwnImages } from './ControlRow';

export interface RadioItem {
  /** The name of a picture, or else its address. */
  icon: string;
  /** Catalogue keys. */
  title: string;
  description?: string;
}

interface SettingsRadioProps extends RadioItem {
  images?: OwnImages;
  isSelected?: boolean;
  onPress: () => void;
  testID?: string;
}

const testIds = {
  row: 'settingsRadioView',
  line: 'settingsRadioTextView',
  icon: 'settingsRadioIcon',
  title: 'settingsRadioTitleText',
};

/**
 * When usePicture yields null or undefined for the icon, the same text is handed on as the uri of
 * an image, which is how an address works in place of a name.
 */
export const SettingsRadio = ({
  icon,
  images,
  title,
  description,
  isSelected = false,
  onPress,
  testID = 'settingsRadioButton',
}: SettingsRadioProps) => (
  <TouchableRadio
    selected={isSelected}
    onPress={onPress}
    touchableProps={{ style: styles.row, slop: 8, testID }}
  >
    <ControlRow
      picture={usePicture(icon, images) ?? { uri: icon }}
      title={title}
      description={description}
      containerStyle={styles.label}
      testIds={testIds}
    />
  </TouchableRadio>
);

/**
 * The reversed row turns round the order of the children in TouchableRadio, and the flex lets the
 * label take the width that is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse' },
  label: { flex: 1 },
});
