/**
 * Supplies the English wording for the message inbox, mostly in matching pairs for read and unread
 * messages, plus a few service labels and the text for having no offers.
 */
const messages = {
  messages_title: 'News from Korimo',
  messages_title_unread: 'New messages',
  messages_title_read: 'Messages history',
  messages_subtitle_unread: 'See important notices and news.',
  messages_subtitle_read: 'A list of messages you have previously read.',
  messages_tab_read: 'Read',
  messages_tab_unread: 'Unread',
  messages_more_info: 'More info',
  messages_no_messages_title_read: "We didn't find any read messages",
  messages_no_messages_title_unread: 'You have no new unread messages',
  messages_no_messages_subtitle_read: 'New unread ones can be found on the Unread tab.',
  messages_no_messages_subtitle_unread:
    'You can find the history of those already read in the Read tab.',
  services_label_name_tariff: 'Mobile tariff',
  services_label_name_KRTV: 'Korimo TV',
  services_label_name_Internet: 'Fixed internet',
  offers_none: 'We have no offers for you here right now',
  no_Service_Subscription_Title: 'Subscription',
};

/**
 * The empty-state subtitles name the opposite tab in plain words, so renaming messages_tab_read or
 * messages_tab_unread means editing them too. Key lookups are case-sensitive, which matters for
 * mixed-case keys such as services_label_name_KRTV.
 */
export default messages;
