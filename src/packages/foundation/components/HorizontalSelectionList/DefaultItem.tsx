/*
 * Renders one boxed radio button with a title and, where there is one, a subtitle. The caller
 * decides whether it is active and passes the press handler among the remaining props.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { selectionStyles } from './styles';

interface DefaultItemProps extends Omit<TouchableProps, 'children' | 'style'> {
  title?: string | number;
  subTitle?: string;
  isActive?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
}

/** A choice in a box. */
export function DefaultItem({
  title,
  subTitle,
  isActive = false,
  containerStyle,
  titleTextStyle,
  subTitleTextStyle,
  ...rest
}: DefaultItemProps) {
  const styles = selectionStyles(useTheme());
  // Later styles win, so those of the caller override both the resting and the active look. `!!`
  // turns an empty subtitle into false, which renders nothing, where the string itself would land
  // directly inside the touchable.
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      dims={false}
      testID={testIds.selectionListDefaultItemTO}
      {...rest}
      style={[styles.box, isActive && styles.activeBox, containerStyle]}
    >
      <KRText
        i18nKey={title}
        style={[styles.boxTitle, isActive && styles.activeBoxTitle, titleTextStyle]}
        testID={testIds.selectionListDefaultItemTitle}
      />
      {!!subTitle && (
        <KRText
          i18nKey={subTitle}
          style={[styles.boxSubTitle, subTitleTextStyle]}
          testID={testIds.selectionListDefaultItemSubTitle}
        />
      )}
    </Touchable>
  );
}
