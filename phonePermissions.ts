/** All that the app may ask of a phone. The build declares these and nothing else. */

const android = (...names: string[]) => names.map((name) => `android.permission.${name}`);

export const androidPermissions = android(
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'CAMERA',
  'POST_NOTIFICATIONS',
  'READ_CONTACTS',
);

/** The native template and the libraries ask for these on behalf of features that the app has not. */
export const blockedAndroidPermissions = android(
  'DOWNLOAD_WITHOUT_NOTIFICATION',
  'READ_EXTERNAL_STORAGE',
  'RECORD_AUDIO',
  'SYSTEM_ALERT_WINDOW',
  'WRITE_CONTACTS',
  'WRITE_EXTERNAL_STORAGE',
);

export const iosPermissions = [
  'AppTrackingTransparency',
  'Camera',
  'Contacts',
  'LocationWhenInUse',
  'Notifications',
];

const en = {
  NSCameraUsageDescription:
    'We use the camera only to scan QR codes, such as the one a shop assistant shows you.',
  NSContactsUsageDescription:
    'We suggest numbers from your contacts, so that you don’t have to type them.',
  NSFaceIDUsageDescription: 'With Face ID you log in quickly and without a password.',
  NSLocationWhenInUseUsageDescription:
    'We use your location to find the nearest stores and the country you are roaming in.',
  NSUserTrackingUsageDescription:
    'If you allow it, we can show you offers that suit you and measure how our advertising works.',
};

const cs: typeof en = {
  NSCameraUsageDescription:
    'Fotoaparát používáme jen k načtení QR kódů, třeba od prodejce v obchodě.',
  NSContactsUsageDescription: 'Nabídneme vám čísla z vašich kontaktů, abyste je nemuseli psát.',
  NSFaceIDUsageDescription: 'S Face ID se přihlásíte rychle a bez hesla.',
  NSLocationWhenInUseUsageDescription:
    'Podle polohy najdeme nejbližší prodejny a zemi, ve které využíváte roaming.',
  NSUserTrackingUsageDescription:
    'Když to povolíte, ukážeme vám nabídky na míru a změříme, jak funguje naše reklama.',
};

/** The reasons that iOS shows with its questions. Android words its questions itself. */
export const permissionTexts = { cs, en };
