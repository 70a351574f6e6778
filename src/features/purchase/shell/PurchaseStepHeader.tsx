/*
 * Draws the header of a purchase wizard, chosen by the step. Step 0 gets a red gradient with the
 * words of the offers and, if wanted, a banner that leads to the benefits; later steps get the
 * name and monthly price of what was picked. The words of step 0 also listen for quick presses
 * that open the dialog for choosing a sales agent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Colors, Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { layout, SPACE } from './layout';
import { useMultiTap } from './useMultiTap';

/**
 * Spread into KRGText as its color prop, for texts on the red and dark gradients.
 */
const white = { color: Colors.white };

interface PurchaseBenefitsBannerProps {
  icon: PictureSource;
  /** Catalogue keys. */
  header?: string;
  subHeader?: string;
  handleOnPress?: () => void;
}

/**
 * Either text may be missing. The view around them still fills the row, which keeps the chevron at
 * the far edge.
 */
const PurchaseBenefitsBanner = ({
  icon,
  header,
  subHeader,
  handleOnPress,
}: PurchaseBenefitsBannerProps) => (
  <Touchable role="button" onPress={handleOnPress} testID="BenefitsOfPurchaseBannerOnPress">
    <LinearGradient
      colors={[Colors.QMA12.primary4Inverse, Colors.QMA12.graphite]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 1 }}
      style={[layout.row, styles.banner]}
    >
      <Icon name={icon} size={Metrics.icons.large} />
      <View style={layout.fill}>
        {!!header && <KRGText i18nKey={header} smaller bold {...white} />}
        {!!subHeader && <KRGText i18nKey={subHeader} smaller {...white} />}
      </View>
      <Icon name={Images.icChevronRightWhite} size={Metrics.icons.small} />
    </LinearGradient>
  </Touchable>
);

interface OffersHeaderProps {
  /** Catalogue keys. */
  header: string;
  subHeader: string;
  /** Shows the banner that leads to the benefits. */
  isBenefitsPage?: boolean;
  /**
   * Has an effect only together with isBenefitsPage, since the banner is what calls it.
   */
  handleBenefitsOnPress?: () => void;
}

/**
 * An empty name or a price of 0 hides its own part of the header, so a card with a name and price
 * 0 shows the name alone.
 */
interface TariffCard {
  name: string;
  price: number;
}

/** Above the offers. Three quick presses on its words are the way in for the staff of a shop. */
function OffersHeader({
  header,
  subHeader,
  isBenefitsPage,
  handleBenefitsOnPress,
}: OffersHeaderProps) {
  const { openModal } = useModalOpener();
  // Uses the defaults of useMultiTap: three presses, each at most 300 ms after the one before. The
  // words cannot be selected, so quick presses do not mark them, and the Pressable around them is
  // left out of the tab order and is no accessibility element of its own.
  const tap = useMultiTap(() => openModal(ModalEnum.CHOOSE_SALES_AGENT));
  return (
    <LinearGradient
      colors={[Colors.QMA12.darkRed, Colors.krRed]}
      locations={[0, 0.9]}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={[layout.block, styles.header]}
      testID="Color_Wrapper_Linear_Gradient"
    >
      <Pressable onPress={tap} accessible={false} tabIndex={-1}>
        <KRGText i18nKey={header} selectable={false} h4 {...white} />
        <KRGText i18nKey={subHeader} selectable={false} h4 bold {...white} />
      </Pressable>
      {isBenefitsPage && (
        <PurchaseBenefitsBanner
          icon={Images.DAVivadLogo}
          header="krtv_purchase_header_benefits_header"
          subHeader="krtv_purchase_header_benefits_sub_header"
          handleOnPress={handleBenefitsOnPress}
        />
      )}
    </LinearGradient>
  );
}

/** Above the later steps: what has been picked. */
const ChoiceHeader = ({ name, price }: TariffCard) => (
  <View style={styles.choice}>
    {!!name && (
      <KRGText h3 lineHeight={30}>
        {name}
      </KRGText>
    )}
    {price !== 0 && (
      <View style={layout.price}>
        <KRGText h3 bold>
          {crowns(price)}
        </KRGText>
        <KRGText i18nKey="krtv_purchase_header_title_monthly_label" regular />
      </View>
    )}
  </View>
);

/**
 * Step 0 ignores tariffCard, and later steps ignore the props of the offers. A later step without
 * a card draws nothing, so { name: 'A', price: 299 } at step 1 gives the name and the formatted
 * 299, while undefined leaves the place empty.
 */
export const PurchaseStepHeader = ({
  step,
  tariffCard,
  ...offers
}: OffersHeaderProps & { step: number; tariffCard?: TariffCard }) =>
  step === 0 ? <OffersHeader {...offers} /> : tariffCard && <ChoiceHeader {...tariffCard} />;

const styles = StyleSheet.create({
  header: { paddingHorizontal: SPACE, paddingBottom: SPACE },
  banner: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: Metrics.cardRadius },
  choice: { paddingHorizontal: SPACE, paddingBottom: 10 },
});
