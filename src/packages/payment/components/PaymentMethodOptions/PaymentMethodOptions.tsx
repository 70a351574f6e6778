/*
 * Lists the payment options as a heading above a sideways scrolling row of tiles. A press on any
 * tile goes to the one `onItemPress`, with the tile's payment type and the tile's own `onPress`.
 * Nothing here runs that second callback, so running it once the choice has been handled is up to
 * the receiver.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import {
  SubTrayItemView,
  type SubTrayItemViewProps,
} from '@/packages/framework/SubTrayItem/SubTrayItemView';
import type { PaymentType } from '../../paymentTypes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';

/** A tile that leads to one mode of the quick action; its `onPress` runs after the choice. */
export interface PaymentMethodOption extends Omit<SubTrayItemViewProps, 'image'> {
  paymentType: PaymentType;
  itemImage: PictureSource;
  /**
   * Stays among the tile's remaining props, which are spread after `image={itemImage}`. An option
   * that has this key therefore shows this picture instead of `itemImage`.
   */
  image?: PictureSource;
}

interface PaymentMethodOptionsProps {
  paymentMethodOptions: PaymentMethodOption[];
  onItemPress: (paymentType: PaymentType, onPress?: () => void) => void;
}

/** The menu of ways to top up. */
export function PaymentMethodOptions({
  paymentMethodOptions,
  onItemPress,
}: PaymentMethodOptionsProps) {
  const common = useCommonStyles();
  return (
    <View>
      <KRText
        role="heading"
        i18nKey="payment_method_options_title"
        style={[common.inset, common.heading, styles.title]}
        testID={testIds.paymentMethodOptionsListTitle}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        testID={testIds.paymentMethodOptionsList}
      >
        {paymentMethodOptions.map(({ paymentType, itemImage, onPress, ...tile }, index) => (
          <SubTrayItemView
            key={index}
            image={itemImage}
            imageProps={{ resizeMode: 'contain', style: styles.picture }}
            itemTitleStyle={styles.tileTitle}
            {...tile}
            onPress={() => onItemPress(paymentType, onPress)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The negative margin pulls the picture up by 70 of its 100 units of height, so most of it stands
 * above the place it would otherwise take.
 */
const styles = StyleSheet.create({
  title: { marginTop: 10 },
  row: { paddingHorizontal: 8 },
  tileTitle: { marginBottom: 2 },
  picture: { width: '60%', height: 100, marginTop: -70 },
});
