/*
 * Draws a sheet that lists the current account and the others, and reports which of the others was
 * pressed. Icons are given by name and turned into pictures through the images map before the rows
 * are drawn. The component stores no selection: the owner reacts to onAccountPress, changes the
 * props and controls visibility. Closing the sheet and pressing the cancel button reach the owner
 * through separate callbacks.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRItem } from '@/packages/foundation/components/KRItem/KRItem';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  QuickActionMenu,
  type QuickActionMenuProps,
} from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { Images } from '@/packages/foundation/featureTheme/images';
import { findPicture, getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, Types, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

export interface Account {
  id: string | number;
  /** Catalogue key or finished text. */
  name: string;
  /** Name of the picture in `images`. */
  icon: string;
}

/** A picture, or its name in `images`. */
type AccountIcon = string | PictureSource;

/**
 * Generic over the entry, so an owner can add fields of its own and get them back with their
 * types.
 */
interface SwitchAccountProps<Entry extends Account> extends Pick<
  QuickActionMenuProps,
  'isVisible' | 'title' | 'onModalWillShow' | 'onModalShow' | 'onModalWillHide' | 'onModalHide'
> {
  onClosePress: () => void;
  onCancelPress: () => void;
  /** Gets all that the account's entry holds, and the icons of its row. */
  onAccountPress: (account: Entry) => void;
  /**
   * Needs no id, as its row is disabled and is not part of the keyed list.
   */
  currentAccount: Omit<Entry, 'id'>;
  accounts: Entry[];
  images: Record<string, PictureSource>;
  activeAccountIcon?: AccountIcon;
  inactiveAccountIcon?: AccountIcon;
  /** Catalogue keys of the headings. */
  currentSectionTitle?: string;
  otherSectionTitle?: string;
  /** Drawn between the current account and the others. */
  renderCustomSection?: () => ReactNode;
  /** Takes the place of everything in the sheet. */
  renderContent?: () => ReactNode;
}

/** The arrow does what its row does, so only fingers need to find it. */
const forFingersAlone = { accessible: false, focusable: false, 'aria-hidden': true };

/** A sheet with the account in use and those to change to. */
export function SwitchAccount<Entry extends Account>({
  title = 'switch_account_quick_action_title',
  onClosePress,
  onCancelPress,
  onAccountPress,
  currentAccount,
  accounts,
  images,
  activeAccountIcon = Images.ic_tick_solution,
  inactiveAccountIcon,
  currentSectionTitle = 'switch_account_quick_action_current_account_title',
  otherSectionTitle = 'switch_account_quick_action_other_accounts_title',
  renderCustomSection,
  renderContent,
  ...sheet
}: SwitchAccountProps<Entry>) {
  const { name, colors } = useTheme();
  const heading = [styles.heading, { color: colors.headerTitleColor }];
  // Supplies the line above the first row of a group; the current account is a group of one.
  const firstRow: ViewStyle = { borderTopWidth: 1, borderColor: colors.divider };

  // A string is looked up in images; a picture, or undefined, is returned unchanged.
  const pictureOf = (icon?: AccountIcon) =>
    typeof icon === 'string' ? findPicture(images, icon) : icon;
  // Falls back to the theme's chevron when no icon was given or the lookup yields null or
  // undefined.
  const otherIcon = pictureOf(inactiveAccountIcon) ?? getThemeImages(name).ic_chevron_right_red;

  const drawAccount = (account: Entry, index: number) => {
    // The same object feeds the row and goes to the owner. An entry's own leftIcon or rightIcon
    // would be overwritten, and its other fields reach KRItem as props, so their names matter.
    const row = { ...account, leftIcon: pictureOf(account.icon), rightIcon: otherIcon };
    return (
      <KRItem
        key={account.id}
        {...row}
        onPress={() => onAccountPress(row)}
        onRightIconPress={() => onAccountPress(row)}
        rightIconTouchableProps={forFingersAlone}
        containerStyle={index === 0 && firstRow}
        itemTestID={testIds.AccountItemTestID}
      />
    );
  };

  // The sheet's own scrolling is turned off because the list brings its ScrollView, which leaves
  // the cancel button outside the scrolled part. With renderContent, that button and the lists are
  // gone, while title and closing remain with QuickActionMenu. Both render props are called as
  // plain functions, so hooks used directly in them would count as hooks of this component.
  return (
    <QuickActionMenu
      {...sheet}
      type={Types.SECONDARY}
      title={title}
      toggleModal={onClosePress}
      notScrollable
      containerStyle={styles.sheet}
      mainViewAccessibilityLabel={testIds.SwitchAccountQuickActionMainView}
      TitleAccessibilityLabel={testIds.SwitchAccountTitle}
      quickActionMenuCloseIconTestID={testIds.SwitchAccountCloseIcon}
      testID={testIds.SwitchAccountModal}
    >
      {renderContent ? (
        renderContent()
      ) : (
        <View style={styles.content} testID={testIds.SwitchAccountView}>
          <ScrollView style={styles.list} testID={testIds.SwitchAccountScrollView}>
            <KRText
              i18nKey={currentSectionTitle}
              style={heading}
              testID={testIds.SwitchAccountCurrentAccountTitle}
            />
            <KRItem
              {...currentAccount}
              disabled
              leftIcon={pictureOf(currentAccount.icon)}
              rightIcon={pictureOf(activeAccountIcon)}
              containerStyle={firstRow}
            />
            {renderCustomSection?.()}
            <KRText
              i18nKey={otherSectionTitle}
              style={[heading, styles.lowerHeading]}
              testID={testIds.SwitchAccountOtherAccountsTitle}
            />
            {accounts.map(drawAccount)}
          </ScrollView>
          <KRButton
            type="secondary"
            title="switch_account_quick_action_cancel_button_title"
            onPress={onCancelPress}
            style={[styles.cancel, { borderColor: colors.borderColorFive }]}
            testKey={testIds.SwitchAccountCancelCTA}
          />
        </View>
      )}
    </QuickActionMenu>
  );
}

/**
 * Both content and list may shrink, so a long list gives up height and scrolls instead of pushing
 * the cancel button out of the sheet.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  content: { flexShrink: 1, marginHorizontal: 16, marginTop: 10 },
  list: { flexShrink: 1 },
  heading: { fontFamily: Fonts.type.KorimoLt, fontSize: 24.9, marginBottom: 33 },
  lowerHeading: { marginTop: 33 },
  cancel: { marginTop: 32 },
});
