/*
 * Draws items as a radio group in which the selected one is known by its position. The caller
 * holds the selection; a press only reports the index.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { SettingsDivider } from '../section/SettingsSectionView';
import { SettingsRadio, type RadioItem } from './SettingsRadio';

interface RadioButtonListProps {
  items: readonly RadioItem[];
  /**
   * An index outside the list, such as -1, leaves every radio unselected.
   */
  selectedItemIndex: number;
  onSelectionChange: (index: number) => void;
}

/**
 * The index also makes the React key and the test id, so the second item is RBtn1 and a reordered
 * list reuses rows by position.
 */
export const RadioButtonList = ({
  items,
  selectedItemIndex,
  onSelectionChange,
}: RadioButtonListProps) => (
  <View role="radiogroup">
    {items.map((item, index) => (
      <Fragment key={index}>
        {index > 0 && <SettingsDivider />}
        <SettingsRadio
          {...item}
          isSelected={index === selectedItemIndex}
          onPress={() => onSelectionChange(index)}
          testID={`RBtn${index}`}
        />
      </Fragment>
    ))}
  </View>
);
