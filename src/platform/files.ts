import { File, Paths } from 'expo-file-system';

/** The path of a text file in the app's own documents folder. */
export const documentPath = (name: string) => new File(Paths.document, name).uri;

export async function appendText(path: string, text: string) {
  const file = new File(path);
  if (!file.exists) {
    file.create();
  }
  file.write(text, { append: true });
}

/** Gives an empty text when there is no such file. */
export async function readText(path: string) {
  const file = new File(path);
  return file.exists ? file.text() : '';
}

export async function writeText(path: string, text: string) {
  new File(path).write(text);
}
