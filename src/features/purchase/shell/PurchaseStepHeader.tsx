import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { layout, SPACE } from './layout';
import { useMultiTap } from './useMultiTap';

const white = { color: Colors.white };

const PurchaseBenefitsBanner = () => (
  <Touchable
    role="button"
    onPress={() => navigationAdapter.navigate('KRTVBenefitsPage')}
    testID="BenefitsOfPurchaseBannerOnPress"
  >
    <LinearGradient
      colors={[Colors.QMA12.primary4Inverse, Colors.QMA12.graphite]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 1 }}
      style={[layout.row, styles.banner]}
    >
      <Icon name={Images.DAVivadLogo} size={Metrics.icons.large} />
      <View style={layout.fill}>
        <KRGText i18nKey="krtv_purchase_header_benefits_header" smaller bold {...white} />
        <KRGText i18nKey="krtv_purchase_header_benefits_sub_header" smaller {...white} />
      </View>
      <Icon name={Images.icChevronRightWhite} size={Metrics.icons.small} />
    </LinearGradient>
  </Touchable>
);

/** Above the offers. Three quick presses on its words are the way in for the staff of a shop. */
export function OffersHeader({ header, subHeader }: { header: string; subHeader: string }) {
  const { openModal } = useModalOpener();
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
      <PurchaseBenefitsBanner />
    </LinearGradient>
  );
}

/** Above the later steps: what has been picked. */
export const ChoiceHeader = ({ name, price }: { name: string; price: number }) => (
  <View style={styles.choice}>
    {!!name && <KRGText h3>{name}</KRGText>}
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

const styles = StyleSheet.create({
  header: { paddingHorizontal: SPACE, paddingBottom: SPACE },
  banner: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: Metrics.cardRadius },
  choice: {
    ...layout.price,
    justifyContent: 'space-between',
    paddingHorizontal: SPACE,
    paddingBottom: 10,
  },
});
