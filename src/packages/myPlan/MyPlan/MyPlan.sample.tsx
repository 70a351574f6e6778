/*
 * Shows `MyPlan` in several situations with invented data. `Host` plays the app around the page:
 * it holds the cards and the chosen one in state, supplies handlers for buying and saving, and
 * spreads the remaining props last so that a sample can replace its defaults. Each exported sample
 * is that host with a few props changed.
 */
import { useState } from 'react';

import { Images } from '@/packages/foundation/featureTheme/images';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import type { SavedCard } from '@/packages/payment/records';
import { addExtraPlanData, answer, sell, useFailedLoad, useSampleImages } from '../sampleData';
import { MyPlan, type MyPlanProps, type PlanData } from './MyPlan';

/**
 * Covers a measured and an unlimited kind of usage. The percentages are written by hand and must
 * be kept in step with the placeholders: 4 of 10 GB is 40, and 12 of 100 is 12. The contract has
 * three items because the page folds away what follows the second.
 */
const plan: PlanData = {
  status: 'soho_main_tile_my_plan_active_status',
  title: 'Red Basic 10',
  renewalDate: '2027-01-14',
  price: 599,
  priceUnit: 'Kč',
  usageData: [
    {
      key: 'data',
      icon: 'data',
      usageItemLabel: 'my_plan_primary_card_data',
      usageValuesText: 'my_plan_primary_card_consumption',
      usageValuesPlaceholders: ['4 GB', '10 GB'],
      usagePercentageValue: 40,
      shouldShowAddUsageButton: true,
      addUsageButtonTitle: 'my_plan_primary_card_data_add_button',
    },
    {
      key: 'calls',
      icon: 'calls',
      usageItemLabel: 'my_plan_primary_card_local_calls',
      isUnlimitedUsage: true,
    },
    {
      key: 'sms',
      icon: 'sms',
      usageItemLabel: 'my_plan_primary_card_sms',
      usageValuesText: 'my_plan_primary_card_consumption',
      usageValuesPlaceholders: [12, 100],
      usagePercentageValue: 12,
      shouldShowAddUsageButton: true,
      addUsageButtonTitle: 'my_plan_primary_card_sms_add_button',
    },
  ],
  contractData: [
    { key: 'my_plan_primary_card_contract_end_label', value: '2027-11-30' },
    { key: 'my_plan_primary_card_upgrade_start_label', value: '2027-05-31' },
    { key: 'my_plan_primary_card_sim_number_label', value: '8942 0310 0012 345' },
  ],
};

/**
 * Uses the other form of a usage row, with a left and a right text and `percentageValue`, and
 * shows it at zero. It also has a text of its own at the right of the card and turns the upgrade
 * button off.
 */
const bundle: PlanData = {
  subtitle: 'my_plan_primary_card_subtitle_basic_bundle',
  status: 'soho_main_tile_my_plan_active_status',
  cardRightText: '+420 601 000 100',
  title: 'Tablet 5',
  withUpgradePlanCTA: false,
  percentageIndicatorShouldAnimate: true,
  usageData: [
    {
      key: 'data',
      icon: 'data',
      withIconBackground: true,
      leftText: 'my_plan_primary_card_data',
      rightText: '0 GB',
      percentageValue: 0,
      withPercentageText: true,
      shouldShowAddUsageButton: true,
      addUsageButtonTitle: 'my_plan_primary_card_data_add_button',
    },
  ],
};

/**
 * Here `planData` is a list, so each card shows only its own properties and none of the page's. In
 * the group, 12 GB at 60 and 3 GB at 15 both fit a total of 20 GB.
 */
const everything: MyPlanProps = {
  planData: [plan, bundle],
  upcomingPlan: {
    subtitle: 'Your next plan',
    name: 'Red Unlimited',
    price: 899,
    currency: 'Kč',
    priceUnit: 'Kč',
    useCurrencyLocale: true,
    minimumFractionDigits: 0,
    activationDate: '2027-02-01',
    withUpgradePlanCTA: false,
    usageData: [
      {
        key: 'data',
        icon: 'data',
        usageItemLabel: 'my_plan_primary_card_data',
        isUnlimitedUsage: true,
      },
    ],
  },
  groupData: {
    status: 'soho_main_tile_my_plan_active_status',
    title: 'Family data',
    renewalDate: '2027-01-14',
    usageData: [
      { key: 'alena', icon: 'data', leftText: 'Alena', rightText: '12 GB', percentageValue: 60 },
      { key: 'petr', icon: 'data', leftText: 'Petr', rightText: '3 GB', percentageValue: 15 },
    ],
  },
};

/**
 * Also the base of every card saved in a sample, which then replaces the expiry with the one typed
 * in.
 */
const visa = { brand: 'Visa', icon: Images.ic_payment_red, expiry: '08/29' };
const savedCards = [
  { ...visa, cardName: 'Personal', lastFourDigits: '4242' },
  { ...visa, cardName: 'Family', lastFourDigits: '1881' },
];

/** Sells extras and keeps the cards, unless it refuses. */
function Host({
  report,
  refuses,
  paymentCards = savedCards,
  ...props
}: SampleProps & MyPlanProps & { refuses?: boolean }) {
  // The prop is only the starting value; later changes to it are not followed. With an empty list
  // `cards[0]` is undefined, so no card is chosen.
  const [cards, setCards] = useState(paymentCards);
  const [chosen, setChosen] = useState<SavedCard | undefined>(cards[0]);
  // The order matters: the spread at the end lets `everything` replace the single plan.
  // `paymentCards` and `refuses` are taken out of the props beforehand, so the spread cannot put
  // the starting cards back over those in state.
  return (
    <MyPlan
      title="my_plan_screen_title"
      subtitle="my_plan_primary_card_subtitle"
      planData={plan}
      images={useSampleImages()}
      onPressUpgradePlan={report('onPressUpgradePlan')}
      addExtraPlanData={addExtraPlanData}
      onPressAddConfirmation={sell(refuses)}
      paymentCards={cards}
      defaultPayment={chosen}
      onSelectDefaultCard={setChosen}
      onPressSaveCard={async ({ cardName, nameOnCard, cardNo, expirationData: expiry }) => {
        // Comes before any change of state, so a rejection leaves the list and the choice as they
        // were and travels on to the page that called.
        await answer(refuses);
        // Only the last four digits are kept, so '4242424242424242' becomes '4242'. The `??` falls
        // back to the holder's name when the card name is missing, but not when it is ''.
        const card = {
          ...visa,
          cardName: cardName ?? nameOnCard,
          lastFourDigits: cardNo?.slice(-4),
          expiry,
        };
        // The same object goes into the list and becomes the choice, so the chosen card is a
        // member of the list.
        setCards([...cards, card]);
        setChosen(card);
      }}
      onClose={report('onClose')}
      {...props}
    />
  );
}

export const OnePlan: Sample = (props) => <Host {...props} />;
/**
 * `everything` follows the props of the sample and therefore wins where both name a property.
 */
export const Everything: Sample = (props) => <Host {...props} {...everything} />;
export const Refusing: Sample = (props) => <Host {...props} refuses />;
/**
 * Opens the extras for 'sms' at once and without a card, the state in which a card has to be added
 * before buying.
 */
export const ExtrasWithoutCard: Sample = (props) => (
  <Host {...props} paymentCards={[]} forceOpenModal={{ force: true, key: 'sms' }} />
);
/**
 * Includes the upcoming plan so that its placeholder is drawn as well as that of the card.
 */
export const Loading: Sample = (props) => <Host {...props} {...everything} isMyPlanLoading />;
/**
 * The hook owns the loading and the error, and its handler for trying again goes straight to the
 * page.
 */
export const Failed: Sample = (props) => {
  const { isLoading, error, onTryAgainPress } = useFailedLoad();
  return (
    <Host
      {...props}
      isMyPlanLoading={isLoading}
      isError={!!error}
      errorText="my_plan_screen_error_message"
      onTryAgainPress={onTryAgainPress}
    />
  );
};

// A new sample must be added to this list to get the mark as well.
for (const sample of [OnePlan, Everything, Refusing, ExtrasWithoutCard, Loading, Failed])
  sample.fillsScreen = true;
