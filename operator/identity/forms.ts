import { escapeHtml } from '../http/page';

/** What a form is answered with that cannot be taken as it was filled in. */
export const UNPROCESSABLE = 422;

type Field = {
  name: string;
  label: string;
  type?: string;
  value?: string;
  autocomplete: string;
  /** Shown under the field and read out with it. */
  error?: string;
  focus?: boolean;
};

export function field({
  name,
  label,
  type = 'text',
  value = '',
  autocomplete,
  error,
  focus,
}: Field) {
  const numeric = autocomplete === 'one-time-code' ? 'inputmode="numeric"' : '';
  return `
    <label for="${name}">${escapeHtml(label)}</label>
    <input id="${name}" name="${name}" type="${type}" value="${escapeHtml(value)}" required
      autocomplete="${autocomplete}" ${numeric} ${focus || error ? 'autofocus' : ''}
      ${error ? `aria-invalid="true" aria-describedby="${name}-error"` : ''}>
    ${error ? `<p class="error" role="alert" id="${name}-error">${escapeHtml(error)}</p>` : ''}`;
}

/** Every form goes back to the address of its page, which carries what the app asked for. */
export const form = (step: string, content: string) =>
  `<form method="post" novalidate><input type="hidden" name="step" value="${step}">${content}</form>`;

export const button = (label: string, kind = '') =>
  `<button class="${kind}">${escapeHtml(label)}</button>`;

export const phoneBox = (title: string, message: string, code: string) => `
  <section class="phone" aria-labelledby="phone">
    <h2 id="phone">${escapeHtml(title)}</h2>
    <p>${escapeHtml(message)} <b>${code}</b></p>
  </section>`;
