/*
 * Holds the look of a saved card for each brand in `PaymentCardBrands`: background colours, logo
 * and text colours. It is plain constant data, looked up by the `brand` of a card.
 */
import { Colors, Images } from '@/core/theme';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { PaymentCardBrands } from './bankCard';

interface CardLook {
  /**
   * The tuple type asks for two colours at least and lets more follow, as the three of Diners do.
   */
  backgroundColors: readonly [string, string, ...string[]];
  brandLogo: PictureSource;
  cardNOColor: string;
  ExpirationDateColor: string;
  ExpirationTitleColor: string;
  logoWidth: number;
}

/**
 * The keys are the enum's values, such as 'Mastercard', so a brand that passed `isCardValid` finds
 * its entry without a fallback. A brand added to the enum doesn't compile until it has a look
 * here.
 */
export const paymentCardMap: Record<PaymentCardBrands, CardLook> = {
  [PaymentCardBrands.MC]: {
    backgroundColors: [Colors.lightSalmon, Colors.darkSalmon],
    brandLogo: Images.icMasterCard,
    cardNOColor: Colors.black,
    ExpirationDateColor: Colors.black,
    ExpirationTitleColor: Colors.black,
    logoWidth: 70,
  },
  [PaymentCardBrands.VISA]: {
    backgroundColors: [Colors.lightBlue, Colors.darkBlue],
    brandLogo: Images.icVisaTransparent,
    cardNOColor: Colors.white,
    ExpirationDateColor: Colors.white,
    ExpirationTitleColor: Colors.yellow,
    logoWidth: 70,
  },
  [PaymentCardBrands.MC_MAESTRO]: {
    backgroundColors: [Colors.pinkRed, Colors.cyan],
    brandLogo: Images.icMCMaestro,
    cardNOColor: Colors.white,
    ExpirationDateColor: Colors.white,
    ExpirationTitleColor: Colors.duronMinorBlue,
    logoWidth: 70,
  },
  [PaymentCardBrands.DINERS]: {
    backgroundColors: [Colors.whiteSmoke, Colors.lightGreyBg, Colors.veryLightGrey],
    brandLogo: Images.icDinners,
    cardNOColor: Colors.black,
    ExpirationDateColor: Colors.black,
    ExpirationTitleColor: Colors.blue2,
    logoWidth: 110,
  },
};
