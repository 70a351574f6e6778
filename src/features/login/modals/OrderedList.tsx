/*
 * Renders steps as rows, with a circled number beside a title and a description. The number comes
 * from the position in the data, so reordering the array renumbers the steps, and an empty array
 * gives an empty list.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';

/**
 * The id is the React key as well, so it has to be unique within a list.
 */
interface Step {
  /** Also the test id. */
  id: string;
  /** Catalogue keys. */
  title: string;
  description: string;
}

/**
 * The index counts from zero, so the first step shows 1.
 */
const OrderedListItem = ({ id, index, title, description }: Step & { index: number }) => (
  <View style={styles.item} testID={id}>
    <View style={styles.circle}>
      <KRGText QMA12InputTitle color={Colors.white}>
        {index + 1}
      </KRGText>
    </View>
    <View style={styles.texts}>
      <KRGText QMA12OrderedListTitle i18nKey={title} />
      <KRGText QMA12IconButton i18nKey={description} />
    </View>
  </View>
);

/** Steps, each with its number in a circle. */
export const OrderedList = ({ data }: { data: Step[] }) => (
  <View style={styles.list}>
    {data.map((step, index) => (
      <OrderedListItem key={step.id} index={index} {...step} />
    ))}
  </View>
);

const CIRCLE = 32;

/**
 * Half of the width as radius, 16 of 32, makes the square a circle. The texts take the width that
 * is left, so long ones wrap beside it.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: Metrics.QMA12.verticalMargin },
  item: { flexDirection: 'row', gap: Metrics.QMA12.horizontalMargin },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.QMA12.darkCyan,
  },
  texts: { flex: 1, gap: Metrics.smallMargin },
});
