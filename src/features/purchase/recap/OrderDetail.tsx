/*
 * Draws one row of an order recap as a bordered card, with an icon, a title and whatever node
 * stands below it. The presence of onPress decides the rest: with it the row is a button ending in
 * an edit icon, without it a plain view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { layout } from '../shell/layout';

export interface OrderRow {
  title: string;
  /**
   * Rendered straight into a View, so text has to come wrapped in a text component; React Native
   * throws on a bare string there.
   */
  subTitle?: ReactNode;
  icon: PictureSource;
  /**
   * Replaces the theme's icEdit, and shows only on a row that has onPress.
   */
  EditIcon?: PictureSource;
  /** Leads to where it can be changed. */
  onPress?: () => void;
}

export function OrderDetail({
  title,
  subTitle,
  icon,
  EditIcon,
  onPress,
  testID,
}: OrderRow & { testID: string }) {
  const { cardBackgroundColor: backgroundColor, horizontalLineColor: borderColor } =
    useTheme().colors;
  const { icEdit } = useThemeImages();
  // The role and the handler are spread in under the same condition, so a row that cannot be
  // pressed is not announced as a button.
  const Row = onPress ? Touchable : View;
  return (
    <Row
      {...(onPress && { role: 'button', onPress })}
      style={[layout.card, layout.row, styles.row, { backgroundColor, borderColor }]}
      testID={testID}
    >
      <Icon name={icon} size={Metrics.icons.medium} testID={`${testID}-leftIcon`} />
      <View style={layout.fill}>
        <KRGText biggerText bold testID={`${testID}-name`}>
          {title}
        </KRGText>
        {subTitle}
      </View>
      {onPress && (
        <Icon name={EditIcon ?? icEdit} size={Metrics.icons.small} testID={`${testID}-rightIcon`} />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ row: { borderWidth: 1, paddingVertical: 12 } });
