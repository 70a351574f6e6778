/*
 * Draws one tappable country of the picker, and the line that stands in for the list when nothing
 * matches. A tap passes on the whole country object, so the next screen needs no lookup of its own
 * by code.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { LineIds } from '@/core/session/line';
import { Metrics, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { NationFlag } from '@/core/ui/NationFlag/NationFlag';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { Country } from './countries';

interface CountryRowProps {
  country: Country;
  line?: LineIds;
}

/**
 * Typing renders the list again, but filtering keeps the same country objects, so memo lets the
 * rows that stay skip their render. A copied `country` or `line` would undo that.
 */
export const CountryRow = memo(function CountryRow({ country, line }: CountryRowProps) {
  return (
    <Touchable
      onPress={() => navigationAdapter.navigate('PickedCountryScreen', { country, line })}
      accessibilityRole="button"
      style={styles.row}
      testID={`country_${country.name}`}
    >
      <NationFlag code={country.isoCode} size={32} type="circle" />
      <KRGText biggerText style={styles.name}>
        {country.name}
      </KRGText>
    </Touchable>
  );
});

/**
 * Calls a hook, so it has to be rendered as a component. The polite live region lets a screen
 * reader finish speaking first.
 */
export const NoCountry = () => (
  <View style={styles.row} aria-live="polite">
    <Icon name={useThemeImages().icBlock} size={Metrics.icons.semiSmall} />
    <KRGText i18nKey="roaming_country_picker_Filter_no_match" biggerText style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.mainContentPadding,
    paddingVertical: 12,
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
  },
  name: { flex: 1 },
});
