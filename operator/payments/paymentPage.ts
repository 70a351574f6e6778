/*
 * Plays the card gateway: a page shows the amount of a payment, a button posts the chosen result,
 * and a redirect takes that result to the website in its query. The id in the address finds the
 * payment among the operator's tokens, and the payment itself keeps how it ended. When
 * `paysElsewhere` is set, the page is reached under the machine's other name, so the way there and
 * the way back both cross sites.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import { type Request, readForm, redirect, refuse } from '../http/messages';
import { escapeHtml, page } from '../http/page';
import type { Service } from '../http/routes';
import type { Operator } from '../state/operator';
import { type Payment, endOnPage } from '../state/payments';

const PATH = '/web/platba';

/** How a visit can end, with the code that the app is told. */
const results = {
  pay: { paymentStatus: '4', resultCode: '0', resultMessage: 'OK' },
  refuse: { paymentStatus: '6', resultCode: '120', resultMessage: 'Card refused' },
  cancel: { paymentStatus: '3', resultCode: '152', resultMessage: 'Cancelled' },
  /** The bank takes its time, and the payment stays open. */
  wait: { paymentStatus: '2', resultCode: '0', resultMessage: 'In progress' },
};

const texts = {
  cs: {
    title: 'Platba kartou',
    hint: 'Tahle stránka zastupuje platební bránu. Žádné peníze se nepřevedou.',
    pay: 'Zaplatit',
    refuse: 'Zamítnout kartu',
    cancel: 'Zrušit platbu',
  },
  en: {
    title: 'Card payment',
    hint: 'This page stands in for the payment gateway. No money changes hands.',
    pay: 'Pay',
    refuse: 'Refuse the card',
    cancel: 'Cancel the payment',
  },
};

/**
 * Own keys only, so "toString" is no result. A missing form field arrives as null, becomes "null"
 * and fails too.
 */
const isResult = (value: unknown): value is keyof typeof results =>
  Object.hasOwn(results, String(value));

/** To a browser, this machine's two names are two sites. */
const otherSite = (origin: string) =>
  origin.replace(/localhost|127\.0\.0\.1/, (name) =>
    name === 'localhost' ? '127.0.0.1' : 'localhost',
  );

export const paymentAddress = (
  { operator, origin }: { operator: Operator; origin: string },
  id: string,
) => `${operator.ordering.paysElsewhere ? otherSite(origin) : origin}${PATH}/${id}`;

/** Where customers pay by card; it sends them back to the website with the result in the address. */
export function paymentPage(operator: Operator, build: BuildConfiguration): Service {
  const findPayment = ({ params }: Request) => {
    const payment = operator.tokens.payment.find(params.id);
    if (!payment) throw refuse(404, 'unknownPayment', 'This payment is over.');
    return payment;
  };

  // The request came in under the swapped name, so swapping once more gives the app's own.
  // Otherwise the address stays relative to the host that was called.
  const siteOfApp = ({ origin }: URL) => (operator.ordering.paysElsewhere ? otherSite(origin) : '');

  /** A payment that has ended gives the same result to whoever comes again. */
  const sendBack = ({ params, url }: Request, { outcome: end, signature }: Payment) => {
    const outcome = end ?? 'wait';
    // The time is UTC, cut to its first 14 digits: 2024-05-06T07:08:09.123Z becomes
    // 20240506070809. Only a paid result carries an authorisation code and the signature.
    const answer = new URLSearchParams({
      ...results[outcome],
      payId: params.id ?? '',
      dttm: new Date().toISOString().replace(/\D/g, '').slice(0, 14),
      authCode: outcome === 'pay' ? '637482' : '',
      merchantData: '',
      signature: outcome === 'pay' ? signature : '',
    });
    const site = siteOfApp(url);
    return redirect(`${site}${build.paymentReturnUrl}?${answer}`);
  };

  return {
    name: 'payment',
    routes: [
      {
        method: 'GET',
        path: `${PATH}/:id`,
        operation: 'paymentPage',
        answer: (request) => {
          const payment = findPayment(request);
          if (payment.outcome) return sendBack(request, payment);
          const lang = payment.language;
          const text = texts[lang];
          const amount = payment.amount.toLocaleString(lang, {
            style: 'currency',
            currency: 'CZK',
          });
          // The form names no action, so it posts to the page's own address, where the POST route
          // takes it. No button offers `wait`, though that route accepts it.
          const button = (result: NonNullable<Payment['outcome']>) => `
            <form method="post">
              <button name="result" value="${result}" class="${result === 'pay' ? '' : 'secondary'}">
                ${escapeHtml(text[result])}
              </button>
            </form>`;
          return page({
            lang,
            title: text.title,
            app: siteOfApp(request.url),
            content: `
              <h2>${escapeHtml(amount)}</h2>
              <p class="quiet">${escapeHtml(text.hint)}</p>
              ${button('pay')}${button('refuse')}${button('cancel')}`,
          });
        },
      },
      {
        method: 'POST',
        path: `${PATH}/:id`,
        operation: 'payCard',
        answer: (request) => {
          const payment = findPayment(request);
          const chosen = readForm(request).get('result');
          if (!isResult(chosen)) throw refuse(400, 'invalidResult', 'This is no result.');
          // `wait` records nothing, so the payment can still be ended by a later post. Any other
          // result must be recorded before `sendBack`, which reads the outcome from the payment.
          if (chosen !== 'wait') endOnPage(payment, chosen);
          return sendBack(request, payment);
        },
      },
      {
        method: 'GET',
        path: '/web/online-platba/',
        operation: 'paymentReturn',
        answer: () => page({ lang: 'cs', title: texts.cs.title, content: '' }),
      },
    ],
  };
}
