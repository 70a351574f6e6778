/**
 * Czech texts for the message inbox: its header, filters, empty and loading states, and the
 * summary item that leads with an unread count. Counts go into the positional %1$s placeholder,
 * not a named one, so 7 gives "Nepřečteno 7". Having nothing new has its own sentence,
 * messages_item_subtitle_no_messages, rather than a count of zero.
 */
const inbox = {
  messages_inbox_my_messages_header_title: 'Zprávy',
  messages_inbox_my_messages_title: 'Moje zprávy',
  messages_inbox_unread_text: 'Nepřečtené',
  messages_inbox_all: 'Všechny',
  messages_inbox_unread_tab: 'Nepřečteno %1$s',
  messages_inbox_this_month: 'Tento měsíc',
  messages_inbox_see_more: 'Zobrazit více',
  messages_inbox_show_more: 'Zobrazit více',
  messages_inbox_show_less: 'Zobrazit méně',
  messages_inbox_no_messages: 'Nemáte žádné nepřečtené zprávy.',
  messages_inbox_no_messages_description: 'Jakmile vám přijde nová zpráva, najdete ji tady.',
  messages_inbox_loading: 'Načítáme zprávy…',
  messages_item_title: 'Zprávy',
  messages_item_subtitle_new_unread: '%1$s nepřečtených zpráv',
  messages_item_subtitle_no_messages: 'Žádné nové zprávy',
};

export default inbox;
