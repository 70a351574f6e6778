/*
 * Sets the logo and a cross at the two ends of a row. One `type` picks both pictures from the
 * theme's images, so they match. The defaults of the cross stand before the spread properties, so
 * a caller can replace its role, spoken label, slop, press handler and test id.
 */
import { StyleSheet, View } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { testIds } from '@/packages/foundation/testIds';
import { Types, useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

interface LogoHeaderBarProps extends Omit<TouchableProps, 'children'> {
  /** The secondary type is white, for coloured ground. */
  type?: typeof Types.PRIMARY | typeof Types.SECONDARY;
  /**
   * An `onPress` among the further properties is written later and takes its place.
   */
  onClose?: () => void;
}

/** The brand's logo and a cross; further properties go to the cross. */
export function LogoHeaderBar({ type = Types.PRIMARY, onClose, ...rest }: LogoHeaderBarProps) {
  // The result is dropped. The spoken label below is looked up during render, so it changes
  // language only when the bar renders again.
  useCatalogueVersion();
  const { TImages } = getThemeImages(useTheme().name);
  return (
    <View style={styles.bar} testID={testIds.headerView}>
      <Icon name={TImages.KRLogo[type]} size={36} testID={testIds.KRLogo} />
      <Touchable
        role="button"
        aria-label={Translator.translate('spoken_close')}
        slop={10}
        onPress={onClose}
        testID={testIds.EIOCloseButton}
        {...rest}
      >
        <Icon name={TImages.ic_close[type]} size={24} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
});
