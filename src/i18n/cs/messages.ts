/**
 * Czech texts for the message list, split into read and unread variants of the titles, subtitles,
 * tabs and empty states, along with a few service labels. The empty-state subtitles send the user
 * to the opposite tab by quoting its label, so renaming messages_tab_read or messages_tab_unread
 * means changing those sentences too.
 */
const messages = {
  messages_title: 'Zprávy od Korimo',
  messages_title_unread: 'Nové zprávy',
  messages_title_read: 'Historie zpráv',
  messages_subtitle_unread: 'Podívejte se na důležitá oznámení a novinky.',
  messages_subtitle_read: 'Přehled zpráv, které jste už četli.',
  messages_tab_read: 'Přečtené',
  messages_tab_unread: 'Nepřečtené',
  messages_more_info: 'Více informací',
  messages_no_messages_title_read: 'Nenašli jsme žádné přečtené zprávy',
  messages_no_messages_title_unread: 'Nemáte žádné nové nepřečtené zprávy',
  messages_no_messages_subtitle_read: 'Nové zprávy najdete na záložce Nepřečtené.',
  messages_no_messages_subtitle_unread: 'Historii zpráv najdete na záložce Přečtené.',
  services_label_name_tariff: 'Mobilní tarif',
  services_label_name_KRTV: 'Korimo TV',
  services_label_name_Internet: 'Pevný internet',
  offers_none: 'Teď tu pro vás žádnou nabídku nemáme',
  no_Service_Subscription_Title: 'Předplatné',
};

export default messages;
