/*
 * Checks where the log file lies on each platform and that a change of customer empties it. Files
 * are the mocked ones of expo-file-system, made stricter to behave like Android's shared storage.
 */
import { Directory, File } from 'expo-file-system';
import { NativeModules, Platform } from 'react-native';

import { appendText, externalPath, readText } from '@/platform/files';

jest.mock('@/core/config/buildType', () => ({ isProdBuild: () => false }));

const STORAGE = '/storage/emulated/0/Android/data/cz.korimo.app';
const OWN_PATH = 'file:///mock/document/krcz_log.txt';
/**
 * Only Android has the external directory; elsewhere both paths are the same file.
 */
const LOG_PATH = Platform.OS === 'android' ? `file://${STORAGE}/files/krcz_log.txt` : OWN_PATH;

/**
 * A mock function, so that the second test can change its answer.
 */
const getConstants = jest.fn(() => ({ SDCardApplicationDir: STORAGE }));
NativeModules.ReactNativeBlobUtil = { getConstants };

// Android finds no right to a file that isn't there, so that the file itself can't create it.
const { write } = File.prototype;
jest.spyOn(File.prototype, 'write').mockImplementation(function (this: File, ...rest) {
  if (!this.exists) throw new Error('Missing permission');
  write.apply(this, rest);
});

it('keeps the log where a computer can read it, and for one customer only', async () => {
  new Directory(`file://${STORAGE}/files`).create({ intermediates: true });
  // Imported only here, once the native module, the stricter write and the directory are in place.
  const { claimLog, writeToLogFile } = await import('@/core/logger/logFileListener');
  await claimLog('eva');
  await writeToLogFile('info', "Eva's bills");
  expect(await readText(LOG_PATH)).toContain("Eva's bills");

  // Where the log was while that storage was missing.
  await appendText(OWN_PATH, "Eva's bills");
  // The new customer's claim has to empty both places, or Eva's bills would remain in the older
  // file.
  await claimLog('petr');
  expect(await readText(LOG_PATH)).toBe('');
  expect(await readText(OWN_PATH)).toBe('');
});

it('makes do with the own documents while there is no such storage', () => {
  getConstants.mockReturnValue({ SDCardApplicationDir: '' });
  expect(externalPath('krcz_log.txt')).toBe(OWN_PATH);
});
