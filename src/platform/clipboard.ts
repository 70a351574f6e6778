import * as Clipboard from 'expo-clipboard';

/** The copied text; empty when there is none or it may not be read. */
export const readClipboard = () => Clipboard.getStringAsync().catch(() => '');

/** Tells whether the text is on the clipboard now. */
export const copyToClipboard = (text: string) => Clipboard.setStringAsync(text).catch(() => false);
