/*
 * Supplies the kinds of rows that developer screens are put together from: switches, radio
 * choices, buttons and links. Each wraps its control in the common row, which draws title and
 * description. The switch and radio rows for settings read their value from the store and write it
 * back with changeData, so they hold no state of their own and show a change only once the store
 * has it.
 */
import { StyleSheet, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { changeData, type SwitchSetting } from '@/core/store/slices/developerSettings';
import { useThemeImages } from '@/core/theme';
import { TextButton } from '@/core/ui/Buttons/Buttons';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { RadioButton } from '@/packages/foundation/components/RadioButton/RadioButton';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { DeveloperSettingRow, type RowProps } from './DeveloperSettingRow';

interface ToggleRowProps extends RowProps {
  value: boolean;
  /**
   * Receives the wanted new value, not the current one.
   */
  onChange: (value: boolean) => void;
  testID?: string;
}

/**
 * A controlled switch: it reports the opposite of value and moves only when the parent passes the
 * new one back. Without a testID it derives one from the title, so 'Show all logs' gives
 * toggle_Show_all_logs; two rows with the same title would then share an id.
 */
export const ToggleRow = ({ value, onChange, testID, ...row }: ToggleRowProps) => (
  <DeveloperSettingRow {...row}>
    <Toggle
      size="small"
      selected={value}
      onChange={() => onChange(!value)}
      accessibilityLabel={row.title}
      testID={testID ?? `toggle_${row.title.replaceAll(' ', '_')}`}
    />
  </DeveloperSettingRow>
);

interface SettingRowProps extends RowProps {
  setting: SwitchSetting;
  /** What else is to be done with the new value. */
  onChange?: (value: boolean) => void;
  /**
   * Not picked out by SettingRow, it travels on to ToggleRow with the other row props.
   */
  testID?: string;
}

/** The switch of one developer setting. */
export function SettingRow({ setting, onChange, ...row }: SettingRowProps) {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => selectDeveloperSettingsState(state)[setting]);
  // The store is written before the caller's onChange runs, so a callback that reads the store
  // finds the new value there.
  const change = (value: boolean) => {
    dispatch(changeData({ key: setting, value }));
    onChange?.(value);
  };
  // A setting that has no value yet shows as off.
  return <ToggleRow {...row} value={!!isOn} onChange={change} />;
}

interface RadioRowsProps {
  /**
   * Limited to the two settings named here, whose chosen option is stored as a string.
   */
  setting: 'selectedDashboardError' | 'selectedBalanceError';
  label: string;
  options: { title: string; value: string; testID: string }[];
}

/**
 * The options share one setting, so choosing one deselects the other without further code. Each
 * value serves both as React key and for the comparison and has to be unique within the list. If
 * the stored value matches none, no button is selected.
 */
export function RadioRows({ setting, label, options }: RadioRowsProps) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => selectDeveloperSettingsState(state)[setting]);
  return (
    <View role="radiogroup" aria-label={label} style={styles.options}>
      {options.map(({ title, value, testID }) => (
        <DeveloperSettingRow key={value} title={title} hasLine={false}>
          <RadioButton
            selected={value === chosen}
            onPress={() => dispatch(changeData({ key: setting, value }))}
            accessibilityLabel={title}
            testID={testID}
          />
        </DeveloperSettingRow>
      ))}
    </View>
  );
}

interface PressRowProps extends RowProps {
  onPress: () => void;
  testID?: string;
}

/**
 * The label joins title and button text, because several rows may have buttons with the same
 * words: title 'Cache' and text 'Clear' are read out as 'Cache: Clear'.
 */
export const ButtonRow = ({
  buttonText,
  onPress,
  testID,
  ...row
}: PressRowProps & { buttonText: string }) => (
  <DeveloperSettingRow {...row}>
    <TextButton
      title={buttonText}
      accessibilityLabel={`${row.title}: ${buttonText}`}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    />
  </DeveloperSettingRow>
);

/** A row that opens another screen. */
export function LinkRow({ onPress, testID, ...row }: PressRowProps) {
  // The chevron is only a sign; the press is handled by the Touchable around the whole row.
  const { icChevronRight } = useThemeImages();
  return (
    <Touchable role="button" onPress={onPress} testID={testID}>
      <DeveloperSettingRow {...row}>
        <Icon name={icChevronRight} size={25} />
      </DeveloperSettingRow>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  options: { marginLeft: 20 },
  button: { paddingHorizontal: 0 },
});
