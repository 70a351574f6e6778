/*
 * Builds the pages of a login in the language and flow of one login request. They are made of
 * small forms whose hidden step tells the server what to do next, so the step names here must
 * match the keys of the steps table in login.ts. The pages keep no state: what the next step needs
 * travels in form fields, button values or the session. A problem marks its field and turns the
 * answer into a 422.
 */
import { escapeHtml, page } from '../http/page';
import type { Person } from '../state/customer';
import { button, field, form, phoneBox, UNPROCESSABLE } from './forms';
import type { LoginRequest } from './loginRequest';
import { type TextName, texts } from './texts';

/** A message and the name of the field that it is about. */
export type Problem = { field: string; text: TextName };

export function loginPages(login: LoginRequest) {
  const text = texts[login.lang];
  const isReset = login.flow === 'resetpassword';

  const show = (title: TextName, content: string, problem?: Problem) => {
    // A form of its own, so that cancelling sends none of the other fields.
    const action = form('cancel', button(text.cancel));
    return page(
      { lang: login.lang, title: text[title], content, action },
      problem && UNPROCESSABLE,
    );
  };

  // A problem shows at the field it names; the others get undefined and stay unmarked.
  const errorOf = (name: string, problem?: Problem) =>
    problem?.field === name ? text[problem.text] : undefined;

  const emailField = (value: string, problem?: Problem) =>
    field({
      name: 'email',
      label: text.email,
      type: 'email',
      value,
      autocomplete: 'username',
      error: errorOf('email', problem),
    });

  // The button itself carries the email, so one click submits the choose step along with that
  // person's address.
  const choice = ({ email, givenName, familyName, about }: Person) => `
    <li><button name="email" value="${escapeHtml(email)}">
      <strong>${escapeHtml(`${givenName} ${familyName}`)}</strong>
      <span>${escapeHtml(about[login.lang])}</span>
    </button></li>`;

  return {
    // A reset offers neither registration nor the list of customers; choosing a customer logs in
    // at once, without setting a password.
    start: (people: Person[], email: string, problem?: Problem) =>
      show(
        isReset ? 'resetPassword' : 'login',
        form('email', emailField(email, problem) + button(text.continue)) +
          (isReset
            ? ''
            : form('register', button(text.register, 'secondary')) +
              `<h2>${escapeHtml(text.customers)}</h2>` +
              form('choose', `<ul class="choices">${people.map(choice).join('')}</ul>`)),
        problem,
      ),

    // The code gets the focus unless there is a problem. Then field gives it to the input with the
    // error, so the two never compete for it.
    code: (sent: { id: string; code: string; person: Person }, problem?: Problem) => {
      // Shared by two fields that exclude each other: a reset asks for a new password, any other
      // flow for the current one, and only if the person has one.
      const password = { name: 'password', type: 'password', error: errorOf('password', problem) };
      return show(
        'enterCode',
        `<p class="quiet">${escapeHtml(text.codeSent)}</p>` +
          phoneBox(text.phone, text.message, sent.code) +
          form(
            'code',
            `<input type="hidden" name="verification" value="${escapeHtml(sent.id)}">` +
              field({
                name: 'code',
                label: text.code,
                autocomplete: 'one-time-code',
                error: errorOf('code', problem),
                focus: !problem,
              }) +
              (isReset
                ? field({ ...password, label: text.newPassword, autocomplete: 'new-password' })
                : '') +
              (!isReset && sent.person.passwordHash
                ? field({ ...password, label: text.password, autocomplete: 'current-password' })
                : '') +
              button(text.continue),
          ) +
          form('start', button(text.backToLogin, 'secondary')),
        problem,
      );
    },

    // Refills the fields with what was typed. For the email, ?? keeps an emptied field empty after
    // a failed check; login.email is used only when the form had no such field, as on the first
    // showing.
    registration: (values: URLSearchParams, problem?: Problem) => {
      const textField = (name: 'givenName' | 'familyName' | 'phoneNumber', autocomplete: string) =>
        field({
          name,
          label: text[name],
          type: name === 'phoneNumber' ? 'tel' : 'text',
          value: values.get(name) ?? '',
          autocomplete,
          error: errorOf(name, problem),
        });
      return show(
        'registration',
        form(
          'registration',
          textField('givenName', 'given-name') +
            textField('familyName', 'family-name') +
            emailField(values.get('email') ?? login.email, problem) +
            (login.flow === 'register_skip_2fa' ? '' : textField('phoneNumber', 'tel')) +
            button(text.continue),
        ) + form('start', button(text.backToLogin, 'secondary')),
        problem,
      );
    },

    biometrics: ({ givenName, familyName }: Person) =>
      show(
        'biometrics',
        `<p><strong>${escapeHtml(`${givenName} ${familyName}`)}</strong></p>
         <p class="quiet">${escapeHtml(text.biometricsHint)}</p>` +
          form('biometrics', button(text.biometricsConfirm)) +
          form('start', button(text.biometricsOther, 'secondary')),
      ),

    /** Ends a login in a frame: the page around it gets the result. */
    result: (result: { code: number; accessToken?: string }) => {
      // JSON.stringify leaves out an undefined accessToken, so cancelling posts just the source
      // and code 5001. With location.origin as the target, the browser does not deliver the
      // message to a surrounding page of another origin.
      const message = JSON.stringify({ source: 'identity', ...result });
      return page({
        lang: login.lang,
        title: text.done,
        content: `<p>${escapeHtml(text.close)}</p>`,
        script: `if (parent !== window) parent.postMessage(${message}, location.origin);`,
      });
    },
  };
}
