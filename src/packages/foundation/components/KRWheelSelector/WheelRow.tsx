/*
 * Draws one amount with its optional gift icon. The distance from the selected row is turned into
 * a style name, and that one name picks both the text style and the size of the icon, so the two
 * change together as the wheel turns.
 */
import { View } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import { wheelStyles } from './styles';

export interface WheelValue {
  /** Shown as it stands. */
  value: string;
  gift?: boolean;
}

export interface WheelRowProps<Value extends WheelValue = WheelValue> {
  data: Value;
  index: number;
  selectedIndex: number;
  singleValue?: boolean;
  giftIcon?: PictureOrKey;
}

/**
 * Has the same keys as the text styles for a row, so a new distance needs an entry in both.
 */
const gifts = {
  selectedWheelItem: { size: 33, style: { marginTop: 3 } },
  nearestWheelItem: { size: 24, style: { opacity: 0.4 } },
  farWheelItem: { size: 20, style: { opacity: 0.2 } },
};

/**
 * The position is the distance in rows, so the order matters. With row 2 selected, rows 1 and 3
 * are nearest, and rows 0 and 4 run past this list and count as far.
 */
const nearRows = ['selectedWheelItem', 'nearestWheelItem'] as const;

/** An amount of the wheel: the further from the selected one, the smaller and fainter. */
export function WheelRow({
  data,
  index,
  selectedIndex,
  singleValue,
  giftIcon = 'ic_rewards',
}: WheelRowProps) {
  const theme = useTheme();
  const styles = wheelStyles(theme);
  const distance = nearRows[Math.abs(index - selectedIndex)] ?? 'farWheelItem';
  // On a wheel of several rows the gift's place is kept even without a gift, so that the amounts
  // stay in line; a single row without a gift drops it. The second text is hidden from screen
  // readers, so the amount is not read twice.
  return (
    <View style={styles.wheelStyle}>
      {(data.gift || !singleValue) && (
        <View style={styles.gift}>
          {data.gift && (
            <Icon
              name={toPicture(giftIcon, getThemeImages(theme.name))}
              {...gifts[distance]}
              testID={testIds.TPMainGiftIcon}
            />
          )}
        </View>
      )}
      <View style={styles.value}>
        <KRText
          localize={false}
          i18nKey={data.value}
          style={styles[distance]}
          testID={testIds.TPAmountSum}
        />
        <View aria-hidden style={styles.widthKeeper}>
          <KRText localize={false} i18nKey={data.value} style={styles.selectedWheelItem} />
        </View>
      </View>
    </View>
  );
}
