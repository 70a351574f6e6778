/** What the app says about the things that a phone or a browser offers. */
const device = {
  browser_settings_title: 'Change it in your browser',
  browser_settings_message:
    'Select the icon to the left of the address and choose what this site may use. Contacts are available only in the phone app.',
  system_settings_title: 'Settings could not be opened',
  system_settings_message: 'Open your phone’s Settings and find Můj Korimo among the apps.',
  sharing_failed_title: 'Sharing failed',
  sharing_failed_message: 'Please try again in a moment.',
  sharing_text_copied: 'Copied to the clipboard',
  sharing_text_copy_by_hand: 'Copy this text to share it',
  qr_scanner_choose_picture: 'Choose a picture with the code',
  qr_scanner_no_camera: 'The camera is not available.',
  qr_scanner_no_code: 'We found no QR code in this picture.',
  video_player_label: 'Video',
};

/**
 * Browser and system settings have separate texts because permissions are changed in different
 * places. For sharing, one text confirms a copy to the clipboard, and the other asks the user to
 * copy by hand. The scanner can report a missing camera separately from a picture without a code.
 */
export default device;
