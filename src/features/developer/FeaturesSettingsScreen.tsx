/*
 * Lists the feature flags with a switch to overrule each, narrowed by a search. The typed text and
 * the text sought are separate states: the field follows every keystroke, the filter only a pause
 * in typing. A switch stores its value under the flag's own name in the developer settings, and
 * the row redraws through useFeatureFlag.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { FeatureFlagEnum, type FeatureFlag } from '@/core/flags/featureFlags';
import { getFixFeatureFlags } from '@/core/flags/fixedFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { now, toDateText } from '@/core/language/clock';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch } from '@/core/store/hooks';
import { changeData } from '@/core/store/slices/developerSettings';
import { useTheme } from '@/core/theme';
import { getOKInputProps } from '@/core/ui/forms/inputColors';
import { KRInput } from '@/core/ui/forms/KRInput';
import { BiggerText } from '@/core/ui/KRGText/typography';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { ToggleRow } from './rows/controlRows';

/**
 * Milliseconds without typing before the list is filtered.
 */
const SEARCH_DELAY = 300;

/**
 * Sorted once, when the module loads. Object.values returns a new array, so sorting in place does
 * not touch the enum.
 */
const flags: FeatureFlag[] = Object.values(FeatureFlagEnum).sort((a, b) => a.localeCompare(b));

function FeatureToggleRow({ feature }: { feature: FeatureFlag }) {
  const dispatch = useAppDispatch();
  const isOn = useFeatureFlag(feature);
  // Compared with undefined because a flag can be fixed to false, which a plain truth test would
  // take for not fixed.
  const isFixed = getFixFeatureFlags()[feature] !== undefined;

  // The time is stored with the value because the overrule runs out: set at 12:00, it still holds
  // at 12:59 and has ended by 13:00.
  function override(flag: boolean) {
    // Keeps a fixed flag out of the store even if the row reports a change while disabled.
    if (isFixed) return;
    dispatch(changeData({ key: feature, value: { flag, lastUpdateAt: toDateText(now()) } }));
  }

  return (
    <ToggleRow
      title={feature}
      description={isFixed ? 'This value is fixed.' : `Turn ${isOn ? 'OFF' : 'ON'} the ${feature}.`}
      disabled={isFixed}
      value={isOn}
      onChange={override}
    />
  );
}

/** Overrules feature flags on this device, each for an hour. */
export default function FeaturesSettingsScreen() {
  const theme = useTheme();
  const [search, setSearch] = useState('');
  const [sought, setSought] = useState('');

  // Each change of the text cancels the timer before it, so typing pim and then o within 300 ms
  // filters once, for pimo. The cleanup also stops a timer still running when the screen goes.
  // Lowering the case here matches the lowered names in the filter, so capitals make no
  // difference.
  useEffect(() => {
    const timer = setTimeout(() => setSought(search.toLowerCase()), SEARCH_DELAY);
    return () => clearTimeout(timer);
  }, [search]);

  return (
    <AppScreenContainer
      title="Features Settings"
      showBack
      showClose={false}
      onBack={() => navigationAdapter.pop()}
      backButtonTestID="backIcon"
    >
      <View style={styles.top}>
        <BiggerText
          bold
          i18nKey="For some of the features to take the effect, restart of the app is needed."
        />
        <KRInput
          {...getOKInputProps(theme)}
          value={search}
          onChangeText={setSearch}
          placeholder="Search"
          inputAccessibilityLabel="Search"
          autoCapitalize="none"
          autoCorrect={false}
          showHelperText={false}
        />
      </View>
      <FlatList
        data={flags.filter((flag) => flag.toLowerCase().includes(sought))}
        keyExtractor={String}
        renderItem={({ item }) => <FeatureToggleRow feature={item} />}
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: theme.colors.backgroundColorThree }}
        contentContainerStyle={styles.list}
      />
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  top: { gap: 12, padding: 16 },
  list: { paddingHorizontal: 16, paddingBottom: 40 },
});
