/**
 * Builds a lookup from text keys to the names under which the texts are found. Keys of the first
 * list gain a prefix, so `title` becomes `customer_channel_title`, while those of the second, such
 * as `welcome_title`, stand for themselves.
 */
const prefixedKeys = [
  'attachments',
  'add_image',
  'submit',
  'privacy_statement',
  'description_placeholder',
  'privacy_policy',
  'title',
  'Send_Button_Title',
  'data_use_policy',
  'edit_image_attach_image',
  'required',
  'description_title',
  'attachment_sub_title',
  'max_attachment_size_reached',
  'quick_action_title',
  'quick_action_sub_title',
  'quick_action_close_button',
  'edit_image_undo',
  'edit_image_title',
  'edit_image_nav_bar_title',
  'web_view_title',
  'description_characters',
] as const;

const plainKeys = [
  'welcome_title',
  'welcome_button',
  'welcome_message_none_invocation_event',
  'welcome_message_shake_invocation_event',
  'welcome_message_swipe_invocation_event',
  'app_rate_title',
  'app_rate_description',
  'app_rate_submit',
  'app_rate_close',
  'app_rate_success_title',
  'app_rate_success_description',
] as const;

/**
 * Derived from both lists, so a key added to either appears in the type and the lookup together.
 */
type CustomerChannelKey = (typeof prefixedKeys | typeof plainKeys)[number];

/** Under which names a customer-feedback package finds its texts. */
export const CustomerChannelStringKeys = Object.fromEntries([
  ...prefixedKeys.map((key) => [key, `customer_channel_${key}`]),
  ...plainKeys.map((key) => [key, key]),
]) as Record<CustomerChannelKey, string>;
