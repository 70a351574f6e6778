/*
 * Draws a saved card as a gradient with its number, expiry date and brand logo. The brand picks an
 * entry of `paymentCardMap`, and that entry supplies the colours, the logo and its width.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Colors } from '@/packages/foundation/themes';
import type { BankCardData } from './bankCard';
import { paymentCardMap } from './paymentCardMap';

/**
 * Fractions of the card's size, not pixels: on a card 360 wide the gradient starts at 342, by the
 * top right corner.
 */
const start = { x: 0.95, y: 0 };

/** The picture of a saved card. */
export function PaymentCard({ paymentCardData }: { paymentCardData?: BankCardData }) {
  // Without data an empty view takes the card's place, so callers may pass on what they have while
  // it is still missing.
  if (!paymentCardData) return <View />;
  const { brand, cardNumber, expirationDate } = paymentCardData;
  // There is no fallback look, so a new brand needs its entry in the map before it can be drawn.
  const look = paymentCardMap[brand];
  return (
    <LinearGradient
      colors={look.backgroundColors}
      start={start}
      style={styles.card}
      testID="Payment_Card_Container"
    >
      <KRGText color={look.cardNOColor} style={styles.number} testID="Payment_Card_Card_Number">
        {cardNumber}
      </KRGText>
      <KRGText
        i18nKey="card_details_modal_payment_card_expire_text"
        small
        bold
        color={look.ExpirationTitleColor}
        testID="Payment_Card_Expire_Text"
      />
      <View style={styles.footer}>
        <KRGText biggerText color={look.ExpirationDateColor} testID="Payment_Card_Expire_Date">
          {expirationDate}
        </KRGText>
        <View accessible role="img" aria-label={brand}>
          <Icon
            name={look.brandLogo}
            style={{ width: look.logoWidth, height: 40 }}
            testID="Payment_Card_Brand_Logo"
          />
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * The card fills a narrow screen and stops growing at 360, where `alignSelf` keeps it centred. Its
 * content is pushed to the bottom edge.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 360,
    height: Metrics.paymentCardHeight,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    padding: Metrics.doubleBaseMargin,
    borderRadius: Metrics.cardRadius,
    boxShadow: `0 2px 4px ${Colors.linegrey}`,
  },
  number: { fontSize: 22, lineHeight: 30, letterSpacing: 1.5, marginBottom: Metrics.section },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
});
