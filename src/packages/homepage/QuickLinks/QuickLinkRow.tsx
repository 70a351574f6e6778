/*
 * Draws one shortcut as an icon, a title and something at the end of the row. Without buttonProps
 * the whole row is touchable and ends in a chevron; with them the row is a plain view and its
 * button takes the press. Both forms share the same label and row style and call the same onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton, type ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { chevrons } from '../chevrons';
import { SIDE } from '../layout';
import { HomepageTestIds } from '../testIds';

export interface QuickLink {
  icon?: PictureSource;
  /** A catalogue key. */
  title: string;
  /**
   * Called without arguments, so the press event does not reach it.
   */
  onPress: () => void;
  /** Draws a button in place of the chevron; only the button can then be pressed. */
  buttonProps?: { text: string; type?: ButtonType };
}

/**
 * Exported so that the loading rows in QuickLinks stand as high as the real ones. It is a minimum
 * here, so a title that wraps can make its row taller.
 */
export const ROW_HEIGHT = 56;

/**
 * The position is appended to the test ids, which keeps those of the icon, title and arrow
 * distinct within a list.
 */
export function QuickLinkRow({ link, position }: { link: QuickLink; position: number }) {
  const { icon, title, onPress, buttonProps } = link;
  const { isDark, colors } = useTheme();
  const row = [styles.row, { borderBottomColor: colors.borderColorFour }];
  // A fragment and not a view, so that the icon and title are themselves items of the flex row and
  // get its gap.
  const label = (
    <>
      <Icon name={icon} size={25} testID={HomepageTestIds.QuickLinksIcon + position} />
      <KRText
        i18nKey={title}
        style={styles.title}
        testID={HomepageTestIds.QuickLinksItem + position}
      />
    </>
  );

  // The two forms are kept apart so that a button never sits inside another touchable.
  return buttonProps ? (
    <View style={row} testID="quickLink">
      {label}
      <KRButton
        title={buttonProps.text}
        type={buttonProps.type}
        onPress={() => onPress()}
        style={styles.button}
        slop={5}
        testID="quickLinkAsButton"
      />
    </View>
  ) : (
    <Touchable role="button" onPress={() => onPress()} style={row} testID="quickLink">
      {label}
      <Icon
        name={isDark ? chevrons.chevronRight : chevrons.chevronRight_primary1}
        size={15}
        testID={HomepageTestIds.QuickLinksArrow + position}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    marginHorizontal: SIDE,
    gap: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 22 },
  button: { minWidth: 80, height: 35 },
});
