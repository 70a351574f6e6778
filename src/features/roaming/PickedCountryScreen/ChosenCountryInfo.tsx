/*
 * Draws the cost calculator for the chosen country as up to two blocks. The first has the
 * country's name and what using the phone there costs, the second what calling the country from
 * home costs. The functions of the calculator module work out the rows from the country's EU flag,
 * the offers and the add-ons held; Rows only lays them out. Tapping the country's card goes one
 * step back.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors, Metrics, useThemeColors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { RoamingAddon } from '../addons/roamingAddons';
import type { Country } from '../CountryPicker/countries';
import { WhiteText } from '../FeatureLine';
import { goBack } from '../RoamingFrame';
import { RowCard } from '../Section';
import {
  mapCalculatorDASDetails,
  mapCalculatorInternationalCallsDetails,
  type CalculatorRow,
} from './calculator';
import type { RoamingOffer } from './roamingOffers';

/**
 * Titles serve as keys, so they must differ within one table. The values are keyed by position
 * instead, because two packs may have the same name. Empty texts are dropped before drawing, and
 * the dividing border starts at the second row.
 */
function Rows({ rows, testID }: { rows: CalculatorRow[]; testID: string }) {
  const { cardBackgroundColor: backgroundColor, borderColorEight: borderColor } = useThemeColors();
  return (
    <View style={[styles.rows, { backgroundColor }]} testID={testID}>
      {rows.map(({ title, value }, index) => (
        <View key={title} style={[styles.row, index > 0 && { borderTopWidth: 1, borderColor }]}>
          <KRGText i18nKey={title} QMA12CardSectionTitle style={styles.title} />
          <View style={styles.values}>
            {value.filter(Boolean).map((text, line) => (
              <KRGText
                key={line}
                i18nKey={text}
                smaller
                bold
                textAlign="right"
                testKey={`${text}_value`}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `offers` feeds both tables, while `heldAddons` matters only to the first, where a held day pass
 * goes before an offered one.
 */
interface ChosenCountryInfoProps {
  country: Country;
  offers: RoamingOffer[];
  heldAddons: RoamingAddon[];
}

/** The calculator: what calls, texts and data cost the customer in the country. */
export function ChosenCountryInfo({ country, offers, heldAddons }: ChosenCountryInfoProps) {
  // In large letters a long name would break in the middle of the word.
  const hasRoomForName = useWindowDimensions().width >= 360;
  const { icChosenCountryInfo } = useThemeImages();
  // Empty for an EU country, and then the second block is left out altogether. Outside the EU, a
  // day pass and a pack named Calls give one row with two texts: the international calls key and
  // Calls. A day pass as the sole offer gives the row that says not available.
  const callsFromHome = mapCalculatorInternationalCallsDetails(country.isEU, offers);
  return (
    <View style={styles.blocks}>
      <View style={styles.block}>
        <View style={styles.head}>
          <View style={styles.heading}>
            <Icon name={icChosenCountryInfo} size={Metrics.icons.small} />
            <WhiteText
              i18nKey="picked_counter_chosen_Country_info_title"
              bold
              style={styles.title}
              testKey="test_chosen_country_info_title"
            />
          </View>
          <RowCard
            id={`test_${country.name}`}
            title={country.name}
            titleTextProps={{ h3: hasRoomForName }}
            countryISO={country.isoCode}
            onPress={goBack}
          />
        </View>
        <Rows
          rows={mapCalculatorDASDetails(country.isEU, heldAddons, offers)}
          testID="rooming-info"
        />
      </View>
      {callsFromHome.length > 0 && (
        <View style={styles.block}>
          <Rows rows={callsFromHome} testID="INT-info" />
        </View>
      )}
    </View>
  );
}

const padding = Metrics.QMA12.horizontalPadding;

/**
 * In a table row, `title` and `values` share the width 3 to 2.6, so the title gets about 54
 * percent of what the gap leaves. The heading uses `title` too, where it takes all the room beside
 * the icon. `overflow` clips the children to the rounded corners of the block.
 */
const styles = StyleSheet.create({
  blocks: { gap: 12 },
  block: {
    borderRadius: Metrics.cardRadius,
    overflow: 'hidden',
    boxShadow: `0 2px 3px ${Colors.lineGrey}`,
  },
  head: { backgroundColor: Colors.krGrey, padding, gap: Metrics.spacing.medium },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Metrics.spacing.medium },
  rows: { paddingHorizontal: padding },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, gap: 12 },
  title: { flex: 3 },
  values: { flex: 2.6, gap: Metrics.textSpace },
});
