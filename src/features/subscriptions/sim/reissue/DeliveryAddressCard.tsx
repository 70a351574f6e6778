/*
 * Shows the delivery address as a card that opens its editing when pressed. The component keeps no
 * state: the caller owns the address and decides what editing means.
 */
import { StyleSheet, View } from 'react-native';

import { bindNumbers } from '@/core/format/address';
import { Metrics, useThemeColors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';

/**
 * The card needs just these four fields. An object with more of them, such as the values of the
 * contact form, fits as well.
 */
export type Address = Record<'streetName' | 'houseNo' | 'city' | 'postcode', string>;

/**
 * Gives two lines: street "Main Street" and number "5" start the first as "Main Street 5, ",
 * followed by the city as bindNumbers returns it, and the postcode stands alone on the second.
 */
const describe = ({ streetName, houseNo, city, postcode }: Address) =>
  `${streetName} ${houseNo}, ${bindNumbers(city)}\n${postcode}`;

interface DeliveryAddressCardProps {
  /**
   * Undefined when there is no valid address to show. The card then carries a translated title in
   * its place and can still be pressed.
   */
  address?: Address;
  onEdit: () => void;
}

/**
 * The whole card is a single button, so the edit icon is only a sign and has no handler of its
 * own.
 */
export function DeliveryAddressCard({ address, onEdit }: DeliveryAddressCardProps) {
  const { icPackage, icEdit } = useThemeImages();
  const { fillColor, cardBackgroundColor } = useThemeColors();
  return (
    <View style={styles.section}>
      <H3Bold i18nKey="delivery_address_title" role="heading" />
      <KRGText i18nKey="delivery_address_sub_title" regular />
      <Touchable
        role="button"
        onPress={onEdit}
        style={[styles.card, { borderColor: fillColor, backgroundColor: cardBackgroundColor }]}
        testID="Edit_Address_Button"
      >
        <Icon name={icPackage} size={Metrics.icons.medium} />
        <KRGText regular style={styles.address}>
          {address ? describe(address) : Translator.translate('delivery_address_editor_card_title')}
        </KRGText>
        <Icon name={icEdit} size={Metrics.icons.semiSmall} />
      </Touchable>
    </View>
  );
}

/**
 * The flex on the address gives it the room between the two icons, so a long one wraps instead of
 * pushing the edit icon out of the card.
 */
const styles = StyleSheet.create({
  section: { marginTop: Metrics.section, gap: Metrics.smallMargin },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: Metrics.baseMargin,
    padding: 16,
    borderWidth: 1,
    borderRadius: Metrics.cardRadius,
  },
  address: { flex: 1 },
});
