/*
 * Builds a modal message box from a dialog element styled inline, and shows it on top of the page.
 * Buttons, Escape and clicks beside the box all end in the dialog's close event, the one place
 * that takes the element off the page and tells openAlerts that the box has gone.
 */
import type { AlertButton, AlertOptions } from './alert';
import { noteAlert } from './openAlerts';

export type { AlertButton, AlertOptions } from './alert';

const box = {
  font: "16px/1.4 'Korimo Rg', sans-serif",
  textAlign: 'center',
  boxSizing: 'border-box',
  width: 'min(300px, 90vw)',
  padding: '0',
  border: 'none',
  borderRadius: '15px',
  boxShadow: '0 0 0 1px #8886, 0 8px 32px #0006',
  colorScheme: 'light dark',
  background: 'Canvas',
  color: 'CanvasText',
};

const button = {
  font: 'inherit',
  fontWeight: 'bold',
  minWidth: '88px',
  minHeight: '44px',
  flexGrow: '1',
  border: 'none',
  background: 'none',
  color: 'inherit',
  cursor: 'pointer',
};

/**
 * This follows the colour scheme in use, which the buttons inherit from the colorScheme set on the
 * box.
 */
const DESTRUCTIVE = 'light-dark(#c00000, #ff8a80)';

function element(tag: string, text: string, style: Partial<CSSStyleDeclaration>) {
  const created = document.createElement(tag);
  created.textContent = text;
  Object.assign(created.style, style);
  return created;
}

/** A message box above everything. Every button closes it, and Escape is the one that cancels. */
export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [],
  { cancelable }: AlertOptions = {},
) {
  const dialog = element('dialog', '', box) as HTMLDialogElement;
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.setAttribute('aria-description', message);

  const choices: AlertButton[] = buttons.length ? buttons : [{ text: 'OK' }];
  const row = element('div', '', { display: 'flex', flexWrap: 'wrap', marginTop: '12px' });
  for (const { text, style, onPress } of choices) {
    const choice = element('button', text, {
      ...button,
      ...(style === 'cancel' && { fontWeight: 'normal' }),
      ...(style === 'destructive' && { color: DESTRUCTIVE }),
    });
    choice.addEventListener('click', () => {
      // The box disappears at once, but its close event is only queued, so onPress runs before
      // noteClosed.
      dialog.close();
      onPress?.();
    });
    row.append(choice);
  }

  // A single button also answers Escape. Among several, only one styled "cancel" does; without
  // such a button Escape closes the box and no onPress runs.
  const onEscape =
    choices.length === 1 ? choices[0] : choices.find(({ style }) => style === 'cancel');
  dialog.addEventListener('cancel', () => onEscape?.onPress?.());
  const noteClosed = noteAlert();
  dialog.addEventListener('close', () => {
    dialog.remove();
    noteClosed();
  });
  dialog.addEventListener('click', ({ target }) => {
    // The content fills the box, which has no padding, so a click that hits the dialog itself
    // normally landed on the backdrop. Closing this way fires no cancel event, so no button's
    // onPress runs.
    if (cancelable && target === dialog) dialog.close();
  });
  // A sheet beneath the box closes when Escape is let go, and by then the box is gone.
  dialog.addEventListener('keydown', ({ key }) => {
    if (key !== 'Escape') return;
    window.addEventListener('keyup', (event) => event.stopPropagation(), {
      capture: true,
      once: true,
    });
  });

  const content = element('div', '', { padding: '24px 20px 12px', whiteSpace: 'pre-line' });
  content.append(element('div', title, { fontWeight: 'bold' }), element('div', message, {}), row);
  dialog.append(content);
  document.body.append(dialog);
  dialog.showModal();
}
