import { CS_TRANSLATIONS } from './cs';
import { EN_TRANSLATIONS } from './en';

it.each([
  ['permissions_step_title', 'Nastavit soukromí', 'Permissions for improved experience'],
  ['device_screen_title', 'Vaše zařízení', 'Your devices'],
  ['change_password_subtitle', 'Změna hesla', 'Change password'],
  ['whats_new_title', '', ''],
  ['US', 'Spojené státy americké', 'United States of America'],
])('takes %s from the last table that has it', (key, czech, english) => {
  expect(CS_TRANSLATIONS[key]).toBe(czech);
  expect(EN_TRANSLATIONS[key]).toBe(english);
});
