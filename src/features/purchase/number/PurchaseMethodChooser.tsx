import { StyleSheet, View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import { ChoiceCard } from '../delivery/ChoiceCard';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { Panel } from '../shell/Panel';
import { PortInForm } from './PortInForm';
import type { NumberChoice } from './useNumberChoice';

const cards = [
  {
    keeps: true,
    value: 'HAVE_SIM',
    title: 'QMA12_new_sim_tabs_first_tab',
    text: 'QMA12_new_sim_tabs_first_tab_sub',
  },
  {
    keeps: false,
    value: 'DONT_HAVE_SIM',
    title: 'QMA12_new_sim_tabs_second_tab',
    text: 'QMA12_new_sim_tabs_second_tab_sub',
  },
];

export function PurchaseMethodChooser({ number }: { number: NumberChoice }) {
  function choose(keeps: boolean) {
    number.setKeepsNumber(keeps);
    number.remember(keeps, keeps);
  }

  return (
    <>
      <View style={layout.block}>
        <Heading
          title="QMA12_new_sim_tabs_title"
          text="QMA12_new_sim_tabs_sub_title"
          titleKey="purchase-methods-title"
          textKey="purchase-methods-sub-title"
        />
        <View
          role="radiogroup"
          aria-label={Translator.translate('QMA12_new_sim_tabs_title')}
          style={styles.cards}
        >
          {cards.map(({ keeps, value, title, text }) => (
            <View key={value} style={layout.fill}>
              <ChoiceCard
                selected={keeps === number.keepsNumber}
                onPress={() => choose(keeps)}
                testID={`onPressPickDataCardArea-purchase_type-${value}`}
              >
                <KRGText
                  i18nKey={title}
                  regular
                  bold={keeps === number.keepsNumber}
                  textAlign="center"
                />
                <KRGText i18nKey={text} smaller textAlign="center" />
              </ChoiceCard>
            </View>
          ))}
        </View>
      </View>
      {number.keepsNumber && (
        <View style={layout.block}>
          <Heading
            title="QMA12_have_sim_form_title"
            text="QMA12_have_sim_form_sub_title"
            titleKey="have_sim-title"
            textKey="have_sim-sub_title"
          />
          <Panel>
            <PortInForm number={number} />
          </Panel>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', gap: 12 } });
