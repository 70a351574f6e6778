/*
 * Lists contacts in sections, filters them by the typed text and reports the one that is pressed.
 * The text goes into `useContacts`, whose result decides between the loading view and the list. A
 * pressed row becomes a `Recipient` and is reported only after the keyboard has gone. The height
 * follows the window and the keyboard, so the list stays usable while typing.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  ScrollView,
  SectionList,
  StyleSheet,
  useWindowDimensions,
  View,
  type EventSubscription,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import { getThemeImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import type { Recipient } from '../../records';
import { useCommonStyles, useFieldColors } from '../../styles';
import { testIds } from '../../testIds';
import { ContactItem } from './ContactItem';
import { ContactListLoading } from './ContactListLoading';
import { getAvatarInitials, toRecipient, type ListedContact } from './contactRows';
import { useContacts } from './useContacts';

interface ContactListProps {
  onPressContact?: (contact: Recipient) => void;
  /**
   * Shown in the given order and cut from the end, so the most important ones belong first.
   */
  recentContacts?: ListedContact[];
  maxNumberOfRecentContacts?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The clear button appears only when there is text, and empties it through the same `onChangeText`
 * as typing does.
 */
const ContactSearchBar = ({
  value,
  onChangeText,
}: {
  value: string;
  onChangeText: (text: string) => void;
}) => (
  <KRInput
    {...useFieldColors()}
    label="top_up_someone_else_contact_list_search_bar_placholder"
    value={value}
    onChangeText={onChangeText}
    fontSize={16}
    autoCorrect={false}
    autoComplete="off"
    returnKeyType="search"
    showRightIcon={value !== ''}
    rightIconName={getThemeImages(useTheme().name).ic_close}
    rightIconSize={18}
    rightIconPress={() => onChangeText('')}
    rightIconAccessibilityLabel={Translator.translate('top_up_someone_else_contact_list_clear')}
    testID={testIds.ContactSearchBar}
  />
);

/** Gives a function that runs an action once the keyboard is out of the way. */
function useAfterKeyboard() {
  // Holds at most one waiting listener, shared by all calls of the returned function.
  const waiting = useRef<EventSubscription>(undefined);
  // When the list unmounts first, the waiting action is dropped.
  useEffect(() => () => waiting.current?.remove(), []);
  return (action: () => void) => {
    // A second press before the keyboard has gone replaces the first, so only the latest action
    // runs.
    waiting.current?.remove();
    // With no keyboard open there would be no hide event to wait for, so the action runs at once.
    if (!Keyboard.isVisible()) return action();
    waiting.current = Keyboard.addListener('keyboardDidHide', () => {
      // The listener removes itself, or each later closing of the keyboard would run the action
      // again.
      waiting.current?.remove();
      action();
    });
    // Comes after the listener is in place, so that the hide event cannot be missed.
    Keyboard.dismiss();
  };
}

/** The phone's contacts, to search and to pick a number from. */
export function ContactList({
  onPressContact,
  recentContacts = [],
  maxNumberOfRecentContacts = 4,
  containerStyle,
}: ContactListProps) {
  const common = useCommonStyles();
  const [text, setText] = useState('');
  const contacts = useContacts(text);
  const afterKeyboard = useAfterKeyboard();
  const room = useWindowDimensions().height - useKeyboardHeight();
  // Keeps the height between 220 and 500. In a window 800 high with a keyboard of 300, room is 500
  // and the height 300. Without the keyboard 600 would be left, which is cut to 500.
  const size = { height: Math.max(220, Math.min(500, room - 200)) };

  // Must stay below the hooks, which have to run in the same order on every render. An empty array
  // passes this check, so a search without results shows the list and its empty message, not the
  // loading view.
  if (!contacts) return <ContactListLoading style={[size, containerStyle]} />;

  // Any typed text hides the recent contacts, as the search does not filter them. Without any,
  // their section is left out along with its heading, while the other section always stays. Each
  // section's key is also the catalogue key of its heading.
  const recent = text ? [] : recentContacts.slice(0, maxNumberOfRecentContacts);
  const sections = [
    ...(recent.length
      ? [{ key: 'top_up_someone_else_contact_list_section_recent_title', data: recent }]
      : []),
    { key: 'top_up_someone_else_contact_list_section_all_title', data: contacts },
  ];

  // The row shows the same recipient that a press reports. One without a name gets '#' for
  // initials and its number as the title.
  function renderContactItem({ item }: { item: ListedContact }) {
    const recipient = toRecipient(item);
    return (
      <ContactItem
        avatarPlaceholder={getAvatarInitials(recipient.name)}
        title={recipient.name}
        phoneNumber={recipient.phone}
        onPress={() => afterKeyboard(() => onPressContact?.(recipient))}
      />
    );
  }

  return (
    <View style={[size, containerStyle]} testID={testIds.ContactListContainer}>
      <ContactSearchBar value={text} onChangeText={setText} />
      {/* The list has a height of its own. This keeps it from being taken for a part of the sheet's scrolling. */}
      <ScrollView
        horizontal
        scrollEnabled={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.wide}
      >
        <SectionList
          sections={sections}
          keyExtractor={(_, index) => String(index)}
          renderItem={renderContactItem}
          renderSectionHeader={({ section }) => (
            <>
              <KRText role="heading" i18nKey={section.key} style={[common.bold, styles.section]} />
              <View style={common.divider} />
            </>
          )}
          ListFooterComponent={
            contacts.length ? null : (
              <KRText
                role="status"
                i18nKey="top_up_someone_else_contact_list_empty"
                style={[common.note, styles.empty]}
              />
            )
          }
          stickySectionHeadersEnabled={false}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          testID={testIds.ContactListSectionList}
        />
      </ScrollView>
    </View>
  );
}

/**
 * `wide` gives the horizontal wrapper's content exactly the wrapper's own size, so the list inside
 * fills it and there is nothing to scroll sideways.
 */
const styles = StyleSheet.create({
  wide: { width: '100%', height: '100%' },
  section: { fontSize: 16.6, marginTop: 20, marginBottom: 10 },
  empty: { marginTop: 20 },
});
