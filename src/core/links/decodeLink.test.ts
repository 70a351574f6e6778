/*
 * Checks links in both directions: texts read into actions by urlToDLAction, and actions written
 * back as links by the functions of ./encodeLink. The reading cases cover the app's own scheme,
 * pages of the website and texts that are no proper link. A link that cannot be used has to end in
 * the dummy action and must not throw.
 */
import { urlToDLAction } from './decodeLink';
import { DeeplinkActionTypes } from './deepLink';
import { dlActionToUrl, goToScreenDL, parsedDLToUrl } from './encodeLink';

const web = 'https://www.korimo.example/muj';
/**
 * What a link without a usable action comes to. Language and theme may still be read from such a
 * link, as the rows with globalParams show.
 */
const nothing = { actionType: 'dummy' };

// Repeated keys are dropped, even when they come three times: readQuery blanks the value at the
// second and leaves it blank at the third. A language or theme that the app lacks, such as
// lang=EN, disappears as well and does not slip into params. Empty path segments from doubled or
// trailing slashes are ignored.
it.each<[string, object]>([
  [
    'tarvo://screen/MyAccountScreen?lang=en&theme=dark',
    {
      actionType: 'screen',
      screen: 'MyAccountScreen',
      subScreenPath: [],
      globalParams: { lang: 'en', theme: 'dark' },
    },
  ],
  ['tarvo://SCREEN/Dashboard', { actionType: 'screen', screen: 'Dashboard', subScreenPath: [] }],
  [
    'tarvo://screen//TariffPurchaseScreen/Register/?promo=x+y%20%C5%BE&a=b=c#lang=en',
    {
      actionType: 'screen',
      screen: 'TariffPurchaseScreen',
      subScreenPath: ['Register'],
      params: { promo: 'x y ž', a: 'b=c' },
    },
  ],
  [
    'tarvo://tarif/anything?x=1',
    {
      actionType: 'tarif',
      screen: 'TariffPurchaseScreen',
      subScreenPath: ['PickTariff'],
      params: { x: '1' },
    },
  ],
  [
    'tarvo://open/top-up?amount=300&none=&twice=1&twice=2&twice=3',
    { actionType: 'open', target: 'top-up', specificPath: [], params: { amount: '300' } },
  ],
  ['tarvo://rewards?a=b&lang=EN&theme=auto', { actionType: 'rewards', params: { a: 'b' } }],
  ['tarvo://rewards?lang=cs&lang=en', { actionType: 'rewards' }],
  ['tarvo://email-confirmation?code=AB', { actionType: 'email-confirmation', code: 'AB' }],
  [
    `${web}/email-overeni-tarvo?code=AB12?utm=1`,
    { actionType: 'email-confirmation', code: 'AB12' },
  ],
  [
    `${web}/mfa-registrace/?code=AB&lang=en`,
    { actionType: 'mfa-confirmation', code: 'AB', globalParams: { lang: 'en' } },
  ],
  [`${web}/reset-hesla?code=1`, { actionType: 'forgot-password', code: '1' }],
  [
    `${web}/reset-hesla?code=1&next=email-overeni-tarvo?code=2`,
    { actionType: 'email-confirmation', code: '2' },
  ],
  [`${web}/mfa-registrace`, nothing],
  [`${web}/mfa-registrace?code=?`, nothing],
  [`${web}/reset-hesla/extra?code=1`, nothing],
  ['tarvo://screen/Dashboard?x=reset-hesla', nothing],
  ['tarvo://forgot-password?code=1', nothing],
  ['tarvo://?code=1', nothing],
  ['tarvo://login?x=1&theme=light', { ...nothing, globalParams: { theme: 'light' } }],
  ['screen/Dashboard?lang=en', { ...nothing, globalParams: { lang: 'en' } }],
  ['', nothing],
])('reads "%s"', (link, expected) => {
  const { action, globalParams } = urlToDLAction(link);
  // toEqual treats a property that is undefined like one that is absent, so the expected objects
  // can leave out params and globalParams.
  expect({ ...action, globalParams }).toEqual(expected);
});

it('writes links', () => {
  const { SCREEN, EMAIL_CONFIRMATION, FORGOT_PASSWORD } = DeeplinkActionTypes;
  // Reading a bare query gives global parameters that already have the right type.
  const globalParams = urlToDLAction('?lang=en').globalParams;
  expect([
    parsedDLToUrl({
      actionType: SCREEN,
      path: ['Dashboard'],
      globalParams,
      params: { a: '1', b: '' },
    }),
    goToScreenDL('AppSettings'),
    dlActionToUrl({ actionType: EMAIL_CONFIRMATION, code: 'AB' }, globalParams),
    dlActionToUrl({ actionType: FORGOT_PASSWORD, code: 'AB' }),
  ]).toEqual([
    'tarvo://screen/Dashboard?lang=en&a=1',
    'tarvo://screen/AppSettings',
    'tarvo://email-confirmation?lang=en&code=AB',
    'tarvo://dummy',
  ]);
});

// 100,000 times four characters is far above LONGEST_LINK, so the text is replaced by an empty one
// before anything is parsed, and even its valid screen is not opened.
it('does not follow a link of some hundred kilobytes', () => {
  const link = `tarvo://screen/Dashboard?${'a=1&'.repeat(100_000)}`;
  expect(urlToDLAction(link).action).toEqual(nothing);
});
