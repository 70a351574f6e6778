/*
 * Lists the environments as radio buttons and applies the one pressed. The selection lives in the
 * store, from which the modal reads it back to mark a row. A press goes to three places in turn:
 * the settings slice, the closing of the modal and the website module.
 */
import { StyleSheet, View } from 'react-native';

import { BGWEnvironments } from '@/core/config/environment';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCurrentBGWEnv } from '@/core/store/selectors/developerSettings';
import { changeData } from '@/core/store/slices/developerSettings';
import { Colors, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { TouchableRadio } from '@/core/ui/TouchableRadio/TouchableRadio';
import { setServerUrl } from '@/core/website/website';

/** Chooses the environment of the gateway, and with it those of the login, the flags and the web. */
export default function EnvSelectModal({ closeModal }: ModalBodyProps) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(selectCurrentBGWEnv);

  // The website module is told separately from the store, with the same value, so a new way of
  // changing the environment has to do both.
  function choose(value: BGWEnvironments) {
    dispatch(changeData({ key: 'selectedBGWEnv', value }));
    closeModal();
    setServerUrl(value);
  }

  return (
    <View role="radiogroup" style={styles.list}>
      {Object.entries(BGWEnvironments).map(([name, value]) => {
        // Rows are compared by value but labelled by name, so the entry INT has the test id
        // LinkENV_INT whatever its value is.
        const isSelected = value === current;
        return (
          <TouchableRadio
            key={name}
            selected={isSelected}
            onPress={() => choose(value)}
            touchableProps={{ style: styles.row, testID: `LinkENV_${name}` }}
            testID={`ENV_${name}`}
          >
            <KRGText regular bold={isSelected} color={isSelected ? Colors.ocean : undefined}>
              {name}
            </KRGText>
          </TouchableRadio>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 20 },
  row: { gap: 10, paddingVertical: Metrics.baseMargin },
});
