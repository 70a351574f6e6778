/*
 * Shows the ways of repeating a top-up and, below them, the values of the chosen one. Every choice
 * is reported at once, with occurrence, index and value together. Choosing a way also proposes
 * today's position where `getSelectedIndex` finds one; otherwise index and value stay undefined
 * until a value is picked. Only the chosen way is kept here. The list of values starts from
 * `selectedData`, so the host has to pass the reported data back for a proposal to show.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  CircularItem,
  HorizontalSelectionList,
} from '@/packages/foundation/components/HorizontalSelectionList/HorizontalSelectionList';
import { rowInset } from '@/packages/foundation/components/HorizontalSelectionList/styles';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import {
  getSelectedIndex,
  OccurrenceTypes,
  type AutoTopUpData,
  type OccurrenceOption,
} from './occurrences';

interface AutoTopUpOccurrenceSelectorProps {
  title?: string;
  currency?: string;
  occurrenceOptions: OccurrenceOption[];
  selectedData?: AutoTopUpData;
  setAutoTopUpData?: (data: AutoTopUpData) => void;
}

/** First how often to top up, then on which day or below which balance. */
export function AutoTopUpOccurrenceSelector({
  title,
  currency = '',
  occurrenceOptions,
  selectedData,
  setAutoTopUpData,
}: AutoTopUpOccurrenceSelectorProps) {
  const common = useCommonStyles();
  // The window's width serves until `onLayout` gives the component's own. Less the two insets, it
  // is divided by three and rounded down, so three items fit in the row.
  const [width, setWidth] = useState(useWindowDimensions().width);
  // Worked out on the first render only, so a later change of `selectedData.occurrence` does not
  // move it. Without a match it is -1, which leaves `current` undefined and the second list
  // undrawn.
  const [position, setPosition] = useState(() =>
    occurrenceOptions.findIndex(({ type }) => type === selectedData?.occurrence),
  );
  const current = occurrenceOptions[position];

  // The index is compared with undefined because 0 is a real choice, such as Monday in the weekly
  // list.
  const report = ({ type, options }: OccurrenceOption, selectedIndex?: number) =>
    setAutoTopUpData?.({
      occurrence: type,
      selectedIndex,
      selectedValue: selectedIndex === undefined ? undefined : options[selectedIndex],
    });

  function chooseOccurrence(index: number) {
    const occurrence = occurrenceOptions[index];
    // A second press on the current one must not undo the day that its list still shows.
    if (!occurrence || index === position) return;
    // The second list is keyed by the type, so a new way mounts a new list instead of inheriting
    // the old one's selection.
    setPosition(index);
    report(occurrence, getSelectedIndex(occurrence));
  }

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      testID={testIds.AutoTopupSelectionListContainer}
    >
      <HorizontalSelectionList
        title={title}
        options={occurrenceOptions.map(({ name }) => name)}
        itemWidth={Math.floor((width - 2 * rowInset) / 3)}
        initialSelectedIndex={position}
        onSelectOption={chooseOccurrence}
      />
      {current && (
        <View key={current.type} style={styles.values}>
          <HorizontalSelectionList
            title={current.title}
            options={current.options.map((option) =>
              current.type === OccurrenceTypes.AMOUNT ? `${option}${currency}` : option,
            )}
            customItem={<CircularItem localize={current.type === OccurrenceTypes.WEEKLY} />}
            initialSelectedIndex={selectedData?.selectedIndex}
            withInitialScrollToIndex
            onSelectOption={(index) => report(current, index)}
          />
          <KRText
            i18nKey={current.description}
            style={[common.inset, common.note, styles.description]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  values: { marginTop: 24 },
  description: { marginTop: 12, minHeight: 56 },
});
