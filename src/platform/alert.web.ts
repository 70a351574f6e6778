const box = {
  font: "16px/1.4 'Korimo Rg', sans-serif",
  textAlign: 'center',
  boxSizing: 'border-box',
  width: 'min(300px, 90vw)',
  padding: '24px 20px 12px',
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
  marginTop: '12px',
  border: 'none',
  background: 'none',
  color: 'inherit',
  cursor: 'pointer',
};

function element(tag: string, text: string, style: Partial<CSSStyleDeclaration>) {
  const created = document.createElement(tag);
  created.textContent = text;
  Object.assign(created.style, style);
  return created;
}

/** A message box above everything, with the one button that closes it. */
export function showAlert(title: string, message = '') {
  const dialog = element('dialog', '', box) as HTMLDialogElement;
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;

  const dismiss = element('button', 'OK', button);
  dismiss.addEventListener('click', () => dialog.close());
  dialog.addEventListener('close', () => dialog.remove());

  dialog.append(
    element('div', title, { fontWeight: 'bold' }),
    element('div', message, {}),
    dismiss,
  );
  document.body.append(dialog);
  dialog.showModal();
}
