/*
 * Hands a file or a text to the share sheet of the phone. A file is first written to the cache,
 * because the sheet takes an address and not the content. Both ways wait for open modals to leave
 * before they show anything.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { Share } from 'react-native';

import { whenModalsHaveLeft } from '../ModalView/line';
import { SHARED_FOLDER, type ShareSheet } from './contract';

const appleTypes = { 'application/pdf': 'com.adobe.pdf', 'text/plain': 'public.plain-text' };

export const sheet: ShareSheet = {
  async offerFile({ name, type, content }) {
    // The chosen app may read the file long after the sheet has closed: it stays until the next.
    const folder = new Directory(Paths.cache, SHARED_FOLDER);
    // Removes the previously shared file too, so at most one remains in the cache.
    if (folder.exists) folder.delete();
    folder.create();
    const file = new File(folder, name);
    file.write(content);
    const { shareAsync } = await import('expo-sharing');
    await whenModalsHaveLeft();
    // Android goes by the MIME type and iOS by the UTI.
    await shareAsync(file.uri, { mimeType: type, UTI: appleTypes[type], dialogTitle: name });
  },
  async offerText({ title, message }) {
    await whenModalsHaveLeft();
    await Share.share({ title, message }, { dialogTitle: title, subject: title });
  },
};
