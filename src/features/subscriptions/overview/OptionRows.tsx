/*
 * Draws a list of options as pressable rows. Each option names its action, and the handler for it
 * is looked up in the record that the caller passes in.
 */
import { View, type ViewStyle } from 'react-native';

import { findPicture, Metrics, useThemeImages } from '@/core/theme';
import { OptionRow } from '@/core/ui/OptionRow/OptionRow';
import type { ActionName, SubscriptionOption } from './statusConfig';

/**
 * A handler is required for every action name, so no option can lead nowhere.
 */
export type Actions = Record<ActionName, () => void>;

interface OptionRowsProps {
  options: SubscriptionOption[];
  actions: Actions;
}

const row: ViewStyle = { paddingHorizontal: 0 };
/**
 * Drops the top border, which the rows below keep as separators.
 */
const firstRow: ViewStyle = { ...row, borderTopWidth: 0 };

/**
 * Titles serve as React keys, so they must differ within one list.
 */
export function OptionRows({ options, actions }: OptionRowsProps) {
  const images = useThemeImages();
  return (
    <View>
      {options.map(({ icon, title, action }, index) => (
        <OptionRow
          key={title}
          title={title}
          onPress={actions[action]}
          leftIcon={findPicture(images, icon)}
          leftIconSize={Metrics.icons.medium}
          rightIcon={images.icChevronRightRed}
          containerStyle={index === 0 ? firstRow : row}
          testID={title}
        />
      ))}
    </View>
  );
}
