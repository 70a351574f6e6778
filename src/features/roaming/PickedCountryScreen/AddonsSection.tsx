/*
 * Lists the offers for a country as cards with name, price and period, and hands the tapped offer
 * back to its parent through `onBuy`.
 */
import { formatMoney } from '@/core/format/crowns';
import { useTheme } from '@/core/theme';
import { Translator } from '@/packages/foundation/services/translator';
import { RowCard, Section } from '../Section';
import type { RoamingOffer } from './roamingOffers';

interface AddonsSectionProps {
  offers: RoamingOffer[];
  onBuy: (offer: RoamingOffer) => void;
}

/**
 * An offer without a payment period shows its price alone. The cards are keyed by offer id, so ids
 * must not repeat within `offers`.
 */
export function AddonsSection({ offers, onBuy }: AddonsSectionProps) {
  // The icons are addresses that come with each offer, one for each theme.
  const isDark = useTheme().name === 'dark';
  return (
    <Section
      title="picked_counter_addons_section_title"
      description="picked_counter_addons_section_subtitle"
    >
      {offers.map((offer) => (
        <RowCard
          key={offer.id}
          title={offer.name}
          description={formatMoney(offer.price)}
          afterDescription={
            offer.paymentPeriod &&
            ` ${Translator.translate('roaming_price_per')} ${offer.paymentPeriod}`
          }
          iconName={isDark ? offer.darkIcon : offer.icon}
          isIconUrl
          onPress={() => onBuy(offer)}
        />
      ))}
    </Section>
  );
}
