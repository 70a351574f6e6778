/*
 * Lists the TV offers above a footer with the picked one and its price. Selecting a plan only
 * writes it to the store, from which both the list and the footer read it back. The cart is not
 * touched until the footer button is pressed: useOfferUpdate then swaps the offering in a cart
 * that exists, and step 1 follows.
 */
import { View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSelectedKRTVCard, getSelectedKRTVId } from '@/core/store/selectors/krtvPurchase';
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { selectProductOfferingItem } from '@/graphql/model/offerings';
import { mapProductPurchaseListForKRTV } from '@/graphql/model/purchaseList';
import { useProductOfferingQualificationForKRTVQuery } from '@/graphql/offers/productOfferingQualification';
import { Translator } from '@/packages/foundation/services/translator';
import { tvChoice, type Plan } from '../plans/choice';
import { PlanAccordionList } from '../plans/PlanAccordionList';
import type { Offers } from '../plans/TariffListing';
import { SummaryPriceCard } from '../recap/SummaryPriceCard';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { Footer } from '../shell/Panel';
import { Step } from '../shell/Step';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { useOfferUpdate } from '../steps/useOfferUpdate';

interface KRTVListingProps {
  tariffData: Offers;
  handleSelectedPlan: (plan: Plan) => void;
}

function KRTVListing({ tariffData, handleSelectedPlan }: KRTVListingProps) {
  const pickedId = useAppSelector(getSelectedKRTVId);
  const images = useThemeImages();
  // The picked id goes into the mapping, so the sections are worked out anew after a pick. If the
  // mapping gives nothing, the list is empty. A single section cannot be collapsed, which keeps
  // its offers in view.
  const sections = mapProductPurchaseListForKRTV(tariffData, pickedId, images) ?? [];
  return (
    <View style={layout.block}>
      <Heading title="krtv_listing_title" text="krtv_listing_sub_title" />
      <PlanAccordionList
        sections={sections}
        isCollapsable={sections.length !== 1}
        fullWidth
        handleOnSelectPlan={handleSelectedPlan}
      />
    </View>
  );
}

export function KRTVListingStep() {
  const dispatch = useAppDispatch();
  const KRTVId = useAppSelector(getSelectedKRTVId);
  const KRTVCard = useAppSelector(getSelectedKRTVCard);
  const offers = useProductOfferingQualificationForKRTVQuery();
  const cart = usePurchaseCart('tv');
  // On a first purchase there is no cart yet; `put` then changes no cart and simply goes on.
  const update = useOfferUpdate(cart);
  // An id in the store may belong to an offer that is no longer listed, so having an id is not
  // enough. Until the offer is found in the current list, its name is left out and the button
  // stays disabled.
  const isPicked = Boolean(selectProductOfferingItem(offers.productOfferingList, KRTVId));

  // The polite live region lets screen readers tell of a new name and price after a pick without
  // cutting off other speech. The button lies outside it and is not read out again with each
  // change.
  const footer = (
    <Footer>
      <View aria-live="polite">
        <View style={layout.price}>
          <KRGText i18nKey="krtv_listing_footer_title" biggerText bold style={layout.fill} />
          {isPicked && <KRGText regular>{KRTVCard.name}</KRGText>}
        </View>
        <SummaryPriceCard
          title={Translator.translate('krtv_listing_footer_sub_title')}
          sub_title={crowns(KRTVCard.price)}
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
    </Footer>
  );

  return (
    <Step sources={[offers, cart, update]} footer={footer}>
      <KRTVListing
        tariffData={offers.productOfferingList}
        handleSelectedPlan={(plan) => tvChoice(plan).forEach((action) => dispatch(action))}
      />
    </Step>
  );
}
