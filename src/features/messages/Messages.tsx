/*
 * Shows either the read or the unread messages as a list of cards under a header, or an empty view
 * if there are none. The caller supplies messages already chosen for the type, which here only
 * selects the texts. Pressing a card opens its detail screen by the message's id.
 */
import { FlatList, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics, useThemeImages } from '@/core/theme';
import { EmptyView } from '@/core/ui/QueryView';
import { MessageReadFlag, type Message } from '@/graphql/messages/messages';
import { SectionHeader } from '@/packages/foundation/components/SectionHeader/SectionHeader';
import { QMA12Message } from './QMA12Message';

/**
 * Holds translation keys by read flag; `header` and `empty` are spread as props, so their field
 * names must match those of the components.
 */
const texts = {
  [MessageReadFlag.NEW]: {
    header: { title: 'messages_title_unread', subtitle: 'messages_subtitle_unread' },
    empty: {
      title: 'messages_no_messages_title_unread',
      description: 'messages_no_messages_subtitle_unread',
    },
  },
  [MessageReadFlag.READ]: {
    header: { title: 'messages_title_read', subtitle: 'messages_subtitle_read' },
    empty: {
      title: 'messages_no_messages_title_read',
      description: 'messages_no_messages_subtitle_read',
    },
  },
};

interface MessagesProps {
  messageType: MessageReadFlag;
  messages: Message[];
  /**
   * Not used for the list itself, just handed on to the detail screen.
   */
  subscriber?: string;
}

export function Messages({ messageType, messages, subscriber }: MessagesProps) {
  const { icNewsHI } = useThemeImages();
  const { header, empty } = texts[messageType];
  if (messages.length === 0) return <EmptyView image={icNewsHI} {...empty} />;

  // A message with an empty id gets its position as the key, so that several of them don't share
  // one.
  return (
    <FlatList
      data={messages}
      keyExtractor={({ id }, index) => id || String(index)}
      ListHeaderComponent={<SectionHeader {...header} />}
      renderItem={({ item }) => (
        <QMA12Message
          message={item}
          onPress={() =>
            navigationAdapter.navigate('QMA12MessageDetailScreen', { id: item.id, subscriber })
          }
        />
      )}
      contentContainerStyle={styles.list}
      testID="messages_list"
    />
  );
}

const styles = StyleSheet.create({ list: { padding: Metrics.QMA12.horizontalPadding } });
