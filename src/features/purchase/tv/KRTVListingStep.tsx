import { View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { krtvPurchaseSelector } from '@/core/store/selectors/krtvPurchase';
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { mapProductPurchaseListForKRTV } from '@/graphql/model/purchaseList';
import { useProductOfferingQualificationForKRTVQuery } from '@/graphql/offers/productOfferingQualification';
import { Translator } from '@/packages/foundation/services/translator';
import { tvChoice } from '../plans/choice';
import { PlanAccordionList } from '../plans/PlanAccordionList';
import { PriceRow } from '../recap/PriceRow';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { Panel } from '../shell/Panel';
import { Step } from '../shell/Step';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { useOfferUpdate } from '../steps/useOfferUpdate';

export function KRTVListingStep() {
  const dispatch = useAppDispatch();
  const { KRTVId, KRTVCard } = useAppSelector(krtvPurchaseSelector);
  const offers = useProductOfferingQualificationForKRTVQuery();
  const cart = usePurchaseCart('tv');
  const update = useOfferUpdate(cart);
  const images = useThemeImages();
  const sections = mapProductPurchaseListForKRTV(offers.productOfferingList, KRTVId, images) ?? [];
  const isPicked = sections.some(({ isActive }) => isActive);

  const footer = (
    <Panel style={layout.footer}>
      <View aria-live="polite">
        <View style={layout.price}>
          <KRGText i18nKey="krtv_listing_footer_title" biggerText bold style={layout.fill} />
          {isPicked && <KRGText regular>{KRTVCard.name}</KRGText>}
        </View>
        <PriceRow
          label={Translator.translate('krtv_listing_footer_sub_title')}
          value={crowns(KRTVCard.price)}
        />
      </View>
      <ModalPrimaryButton
        title="krtv_listing_footer_button"
        disabled={!isPicked}
        onPress={() =>
          update.put(KRTVId, KRTVCard.price, () => dispatch(setKRTVStep({ KRTVStep: 1 })))
        }
        style={layout.button}
        testKey="summaryCompleteOrderBtn"
      />
    </Panel>
  );

  return (
    <Step sources={[offers, cart, update]} footer={footer}>
      <View style={layout.block}>
        <Heading title="krtv_listing_title" text="krtv_listing_sub_title" />
        <PlanAccordionList
          sections={sections}
          isCollapsable={sections.length !== 1}
          fullWidth
          handleOnSelectPlan={(plan) => tvChoice(plan).forEach((action) => dispatch(action))}
        />
      </View>
    </Step>
  );
}
