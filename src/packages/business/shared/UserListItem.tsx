/*
 * Draws a row from an icon, a title with an optional second line, and at its end a remove link, a
 * check box or a price type, each behind its own flag. The row keeps no state: the selection comes
 * in as isSelected and a tap goes out through onSelectPress, so the caller has to pass the new
 * value back. The note for an empty list shares the row's style and so its least height.
 */
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/packages/foundation/components/CheckBox/CheckBox';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { LinkButton } from './LinkButton';

/** The texts are catalogue keys or ready texts. */
interface UserListItemProps {
  title?: string;
  /**
   * An empty text counts as none, and no second line is drawn.
   */
  subTitle?: string;
  subTitlePlaceholders?: KRTextProps['placeHolders'];
  icon?: PictureSource;
  /**
   * The flag alone decides whether the link appears; onRemovePress has no effect without it.
   */
  withRemove?: boolean;
  removeButtonTitle?: string;
  onRemovePress?: () => void;
  withSelect?: boolean;
  isSelected?: boolean;
  onSelectPress?: (isSelected: boolean) => void;
  withPriceType?: boolean;
  priceType?: string;
  /**
   * Rows without a key of their own all fall back to the same test id.
   */
  titleTestKey?: string;
  removeTestKey?: string;
  selectTestKey?: string;
}

export const USER_ROW_HEIGHT = 65;

/** One row of a list of users or other records. */
export function UserListItem({
  title = '',
  subTitle,
  isSelected = false,
  removeButtonTitle = '',
  ...props
}: UserListItemProps) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  const images = getThemeImages(theme.name);
  // Accessibility labels take plain text, so the title is translated here, while KRText gets the
  // key. The name labels the check box and follows the text of the remove link: "Remove" on the
  // row of Ann is read as "Remove Ann".
  const name = Translator.translate(title);
  return (
    <View style={[shared.row, shared.underlined, styles.row]}>
      <Icon name={props.icon ?? images.ic_admin} size={24} />
      <View style={shared.fill}>
        <KRText
          i18nKey={title}
          style={shared.text}
          testID={props.titleTestKey ?? SohoTestKeys.PlanUserNameTitle}
        />
        {!!subTitle && (
          <KRText
            i18nKey={subTitle}
            placeHolders={props.subTitlePlaceholders}
            style={shared.note}
          />
        )}
      </View>
      {props.withRemove && (
        <LinkButton
          title={removeButtonTitle}
          accessibilityLabel={`${Translator.translate(removeButtonTitle)} ${name}`}
          icon={images.ic_Delete_Red}
          onPress={props.onRemovePress}
          style={styles.link}
          testID={props.removeTestKey}
        />
      )}
      {(props.withSelect || props.withPriceType) && (
        <View style={styles.end}>
          {props.withSelect && (
            <CheckBox
              value={isSelected}
              onValueChange={props.onSelectPress}
              accessibilityLabel={name}
              testID={props.selectTestKey}
            />
          )}
          {props.withPriceType && <KRText i18nKey={props.priceType} style={shared.note} />}
        </View>
      )}
    </View>
  );
}

/** Stands in the place of the rows of an empty list. */
export function EmptyListNote({ text }: { text?: string }) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  return (
    <View style={[shared.row, styles.row]}>
      <Icon name={getThemeImages(theme.name).icInfoCircle} size={25} />
      <KRText i18nKey={text} style={[shared.text, shared.fill]} />
    </View>
  );
}

/**
 * React Native counts padding and border within minHeight: of the 65, an underlined row leaves 65
 * - 20 - 1 = 44 for its content. A longer text makes the row grow.
 */
const styles = StyleSheet.create({
  row: { gap: 14, minHeight: USER_ROW_HEIGHT, paddingVertical: 10 },
  link: { flexShrink: 0 },
  end: { alignItems: 'flex-end', gap: 4 },
});
