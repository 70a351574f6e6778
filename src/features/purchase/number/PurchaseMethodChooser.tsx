/*
 * Shows two cards, one for bringing a number and one for going without, and opens the port-in form
 * below them while the first is chosen. The choice lives in the `number` object that the parent
 * passes in, so cards and form read and change one shared state. A press runs through `choose`,
 * which updates that state and the store together, and the next render derives the selected card
 * from `keepsNumber`.
 */
import { StyleSheet, View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import { ChoiceCard } from '../delivery/ChoiceCard';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { Panel } from '../shell/Panel';
import { NEW_SIM_MODAL_TYPE } from './portIn';
import { PortInForm } from './PortInForm';
import type { NumberChoice } from './useNumberChoice';

const { HAVE_SIM, DONT_HAVE_SIM } = NEW_SIM_MODAL_TYPE;

const PurchaseTypeCardData = [
  {
    value: HAVE_SIM,
    title: 'QMA12_new_sim_tabs_first_tab',
    sub_title: 'QMA12_new_sim_tabs_first_tab_sub',
  },
  {
    value: DONT_HAVE_SIM,
    title: 'QMA12_new_sim_tabs_second_tab',
    sub_title: 'QMA12_new_sim_tabs_second_tab_sub',
  },
];

/** A line that migrates gets no new number: it keeps its own, unless another is brought in. */
const ownNumberCard = {
  value: DONT_HAVE_SIM,
  title: 'migration_own_number_tab',
  sub_title: 'QMA12_new_sim_tabs_second_tab_sub',
};

interface PurchaseMethodCardProps {
  data: (typeof PurchaseTypeCardData)[number];
  selected: boolean;
  onPress: () => void;
}

/**
 * Apart from `data`, the props are spread onto `ChoiceCard`, so `selected` also stays readable
 * here for the bold title.
 */
const PurchaseMethodCard = ({ data, ...card }: PurchaseMethodCardProps) => (
  <View style={layout.fill}>
    <ChoiceCard {...card} testID={`onPressPickDataCardArea-purchase_type-${data.value}`}>
      <KRGText i18nKey={data.title} regular bold={card.selected} textAlign="center" />
      <KRGText i18nKey={data.sub_title} smaller textAlign="center" />
    </ChoiceCard>
  </View>
);

const HaveSIMForm = ({ number }: { number: NumberChoice }) => (
  <View style={layout.block}>
    <Heading
      title="QMA12_have_sim_form_title"
      text="QMA12_have_sim_form_sub_title"
      titleKey="have_sim-title"
      textKey="have_sim-sub_title"
    />
    <Panel style={layout.fields}>
      <PortInForm number={number} />
    </Panel>
  </View>
);

interface PurchaseMethodChooserProps {
  number: NumberChoice;
  hasOwnNumber?: boolean;
}

export function PurchaseMethodChooser({ number, hasOwnNumber }: PurchaseMethodChooserProps) {
  // The replacement card has the same `value` as the one it stands in for, so keys, test IDs and
  // the comparison with `chosen` work alike for both wordings.
  const cards = PurchaseTypeCardData.map((card) =>
    hasOwnNumber && card.value === DONT_HAVE_SIM ? ownNumberCard : card,
  );
  const chosen = number.keepsNumber ? HAVE_SIM : DONT_HAVE_SIM;

  function choose(keeps: boolean) {
    // This setter is what moves the selection: the hook reads the store only for its starting
    // value, so the store call below would not change the cards by itself.
    number.setKeepsNumber(keeps);
    // The flag serves as both arguments: bringing a number counts the question as answered, while
    // going back to the other card opens it again.
    number.remember(keeps, keeps);
  }

  return (
    <>
      <View style={layout.block}>
        <Heading
          title="QMA12_new_sim_tabs_title"
          text={hasOwnNumber ? 'migration_own_number_sub_title' : 'QMA12_new_sim_tabs_sub_title'}
          titleKey="purchase-methods-title"
          textKey="purchase-methods-sub-title"
        />
        <View
          role="radiogroup"
          aria-label={Translator.translate('QMA12_new_sim_tabs_title')}
          style={styles.cards}
        >
          {cards.map((data) => (
            <PurchaseMethodCard
              key={data.value}
              data={data}
              selected={data.value === chosen}
              onPress={() => choose(data.value === HAVE_SIM)}
            />
          ))}
        </View>
      </View>
      {number.keepsNumber && <HaveSIMForm number={number} />}
    </>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', gap: 12 } });
