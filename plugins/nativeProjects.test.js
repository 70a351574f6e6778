/*
 * Generates the native iOS and Android projects in a temporary folder with Expo's prebuild and
 * checks the files that come out. `beforeAll` fills `project`, `iosFolder` and `manifest`, which
 * the readers and tests share, so the readers work only inside tests. The last test generates once
 * more into the same folder and compares the files before and after.
 */
import { execFileSync } from 'node:child_process';
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';

import { AndroidConfig } from 'expo/config-plugins';

import { iosPermissions, permissionTexts } from '../phonePermissions';
import { ROOT_COMPONENT_NAME } from '../src/app/rootComponentName';

const root = join(__dirname, '..');
let project;
let iosFolder;
let manifest;

/**
 * Waits for Expo's command in a process of its own. `execFileSync` throws when that fails, so a
 * broken plugin stops the tests in `beforeAll`. The template comes from the installed package.
 */
function generate(...options) {
  const template = join(root, 'node_modules/expo/template.tgz');
  const command = ['prebuild', project, '--no-install', '--template', template, ...options];
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), ...command], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
    stdio: 'pipe',
  });
}

const read = (...path) => readFileSync(join(project, ...path), 'utf8');
const readIos = (file) => read(iosFolder, file);
/**
 * Without the white space between tags, patterns can expect `</key><string>` side by side, and
 * `.`, which stops at a line break, can reach across entries.
 */
const readPlist = () => readIos('Info.plist').replace(/>\s+</g, '><');
const readActivity = () => read('android/app/src/main/java/cz/korimo/app/MainActivity.kt');
const readManifest = () => read('android/app/src/main/AndroidManifest.xml');

const nameOf = ({ $ }) => $['android:name'];
/**
 * An intent may have no `data`, as one that only names an action; it then adds no scheme.
 */
const schemesOf = (intents) =>
  intents.flatMap(({ data = [] }) => data.map(({ $ }) => $['android:scheme']));

beforeAll(async () => {
  project = mkdtempSync(join(tmpdir(), 'my-korimo-'));
  // These are copies, so whatever the generation writes to them stays in the temporary folder. The
  // folders below are links to the real ones, and a change made through them would reach the
  // repository.
  for (const file of readdirSync(root).filter((name) => /^package\.json$|\.ts$/.test(name)))
    copyFileSync(join(root, file), join(project, file));
  for (const folder of ['node_modules', 'plugins', 'src'])
    symlinkSync(join(root, folder), join(project, folder), 'junction');
  generate();

  // Expo derives the folder's name from the app's, so it is read from the project beside it:
  // `ios/Name.xcodeproj` leads to `ios/Name`.
  const xcodeProject = readdirSync(join(project, 'ios')).find((name) => /\.xcodeproj$/.test(name));
  iosFolder = join('ios', basename(xcodeProject, '.xcodeproj'));
  const { getAndroidManifestAsync } = AndroidConfig.Paths;
  const file = await getAndroidManifestAsync(project);
  ({ manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(file));
}, 300_000);

// Removes the links themselves and leaves the folders they point to.
afterAll(() => rmSync(project, { recursive: true, force: true }));

describe('the iOS project', () => {
  it('is started by a scene delegate, which gets the name of the root component', () => {
    // If the property list names no scene delegate, `sceneDelegate` is undefined and the check
    // below fails on the missing name.
    const [, sceneDelegate] =
      /UIApplicationSceneManifest.*UISceneDelegateClassName<\/key><string>(\w+)</.exec(
        readPlist(),
      ) ?? [];
    const scene = read('node_modules/expo/ios/AppDelegates/ExpoAppSceneDelegate.swift');
    expect(scene).toContain(`@objc(${sceneDelegate})`);

    // The property's name is taken from Expo's own source, so a release that renames it fails here
    // and not only when the app starts.
    const [, nameProperty] = /withModuleName: provider\.(\w+)/.exec(scene);
    const appDelegate = readIos('AppDelegate.swift');
    expect(appDelegate).toMatch(/class AppDelegate: .*ExpoReactNativeFactoryProvider/);
    expect(appDelegate).toContain(`let ${nameProperty} = "${ROOT_COMPONENT_NAME}"`);
    expect(appDelegate).not.toContain('startReactNative');
  });

  // iOS ends an app that asks for something without a reason.
  it('links what asks for each permission, and gives its reasons in both languages', () => {
    // The pattern wants the call at the start of a line, so one that is commented out does not
    // count. Names are compared in order, too.
    const linked = /^setup_permissions\(\[([^\]]*)/m.exec(read('ios/Podfile'))[1].match(/\w+/g);
    expect(linked).toEqual(iosPermissions);

    // Sorting both sides leaves the order free, but a missing, extra or repeated reason still
    // fails.
    const reasons = readPlist().match(/NS\w+UsageDescription/g);
    expect(reasons.sort()).toEqual(Object.keys(permissionTexts.en).sort());
    for (const [language, texts] of Object.entries(permissionTexts)) {
      const strings = readIos(`Supporting/${language}.lproj/InfoPlist.strings`);
      for (const key of reasons) expect(strings).toContain(`${key} = "${texts[key]}";`);
    }
  });

  it('takes the links of the app, and may ask who takes calls, e-mails and emergencies', () => {
    // Splitting `<string>tel</string><string>mailto</string>` gives empty strings around `tel` and
    // `mailto`, so the lists are checked for what they contain and not for equality.
    const list = (key) =>
      new RegExp(`${key}</key><array>(.*?)</array>`).exec(readPlist())[1].split(/<\/?string>/);
    expect(list('CFBundleURLSchemes')).toContain('tarvo');
    expect(list('LSApplicationQueriesSchemes')).toEqual(
      expect.arrayContaining(['tel', 'mailto', 'emergencycalls']),
    );
  });

  it('holds every font that it names', () => {
    const xcodeProject = read(`${iosFolder}.xcodeproj/project.pbxproj`);
    const fonts = readPlist().match(/[^>]+\.ttf/g);
    for (const font of fonts) {
      // The font must exist in the sources and also be a resource of the Xcode project; the
      // property list alone puts no file into the app.
      expect(existsSync(join(root, 'src/assets/fonts', font))).toBe(true);
      expect(xcodeProject).toContain(`${font} in Resources`);
    }
  });
});

describe('the Android project', () => {
  it('starts the root component', () => {
    expect(readActivity()).toContain(`getMainComponentName(): String = "${ROOT_COMPONENT_NAME}"`);
  });

  it.each([
    ['KorimoRg', 400, 'KorimoRg.ttf'],
    ['KorimoRg', 700, 'Korimo Rg Bold.ttf'],
    ['KorimoLt', 400, 'KorimoLt.ttf'],
    ['Korimo Rg Bold', 400, 'Korimo Rg Bold.ttf'],
  ])('sets %s of weight %i in its own font', (family, weight, file) => {
    // Follows the family as Android does: the application maps its name to a list, the list maps
    // the weight to a font, and that font must have the content of the expected file.
    const application = read('android/app/src/main/java/cz/korimo/app/MainApplication.kt');
    const [, list] = new RegExp(`"${family}", R\\.font\\.(\\w+)`).exec(application);
    const [, font] = new RegExp(`@font/(\\w+)"[^>]*fontWeight="${weight}"`).exec(
      read(`android/app/src/main/res/font/${list}.xml`),
    );
    expect(read(`android/app/src/main/res/font/${font}.ttf`)).toBe(read('src/assets/fonts', file));
  });

  it('keeps what the app stores out of backups', () => {
    expect(manifest.application[0].$['android:allowBackup']).toBe('false');
  });

  it('asks for these permissions and no others', () => {
    // An entry marked `remove` takes a permission out when manifests are merged, so it asks for
    // nothing.
    const asked = manifest['uses-permission'].filter(({ $ }) => $['tools:node'] !== 'remove');
    expect(asked.map((entry) => nameOf(entry).replace('android.permission.', ''))).toEqual([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'INTERNET',
      'POST_NOTIFICATIONS',
      'READ_CONTACTS',
      'USE_BIOMETRIC',
      'USE_FINGERPRINT',
      'VIBRATE',
    ]);
  });

  it('takes the links of the app, and may ask who takes calls, e-mails and emergencies', () => {
    const [activity] = manifest.application[0].activity;
    expect(schemesOf(activity['intent-filter'])).toContain('tarvo');
    expect(schemesOf(manifest.queries[0].intent)).toEqual(
      expect.arrayContaining(['https', 'tel', 'mailto', 'emergencycalls']),
    );
  });
});

// Plugins meet their own earlier changes here. One that added its line or scheme again, without
// looking for it first, would make the files differ.
it('generates the same projects over those that are there', () => {
  const files = () => [readPlist(), readIos('AppDelegate.swift'), readManifest(), readActivity()];
  const before = files();
  generate('--no-clean');
  expect(files()).toEqual(before);
}, 300_000);
