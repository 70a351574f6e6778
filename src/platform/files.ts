import { File, Paths } from 'expo-file-system';
import { Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

interface StorageModule extends TurboModule {
  getConstants(): { SDCardApplicationDir: string };
}

/** The path of a text file in the app's own documents folder. */
export const documentPath = (name: string) => new File(Paths.document, name).uri;

/**
 * The path of a text file that can be copied from the phone to a computer. Android has folders for
 * those, unless that storage is not mounted; everywhere else they are documents.
 */
export function externalPath(name: string, folder: 'files' | 'cache' = 'files') {
  // The PDF view's library knows where; the file system's doesn't.
  const storage =
    Platform.OS === 'android' && TurboModuleRegistry.get<StorageModule>('ReactNativeBlobUtil');
  const root = storage && storage.getConstants().SDCardApplicationDir;
  return root ? new File(`file://${root}`, folder, name).uri : documentPath(name);
}

/** On Android a file outside the app's own folders can be created only by the folder that it is in. */
function openFile(path: string) {
  const file = new File(path);
  if (!file.exists) file.parentDirectory.createFile(file.name, 'text/plain');
  return file;
}

export async function appendText(path: string, text: string) {
  openFile(path).write(text, { append: true });
}

/** Gives an empty text when there is no such file. */
export async function readText(path: string) {
  const file = new File(path);
  return file.exists ? file.text() : '';
}

export async function writeText(path: string, text: string) {
  openFile(path).write(text);
}
