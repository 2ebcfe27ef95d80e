import { READING_MS } from './readingTime';
import type { AlertButton, ShowAlert } from './types';
import './alert.css';

/** The browser's own modal element holds the focus, closes on Escape and is read out, which is all that an alert needs. */
export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const shown = buttons?.length ? buttons : [{ text: 'OK' }];
  const dialog = document.createElement('dialog');
  dialog.className = 'zand-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.append(makeText('h2', title, dialog, 'aria-labelledby'));
  if (message) dialog.append(makeText('p', message, dialog, 'aria-describedby'));

  const row = document.createElement('div');
  if (shown.length > 2) row.className = 'zand-alert-column';
  row.append(...shown.map((button) => makeButton(button, dialog)));
  dialog.append(row);

  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    const cancel = shown.find((button) => button.style === 'cancel');
    if (cancel) close(dialog, () => cancel.onPress?.());
    else if (options?.cancelable) close(dialog, () => options.onDismiss?.());
    else if (shown.length === 1) close(dialog, () => shown[0]?.onPress?.());
  });
  document.body.append(dialog);
  dialog.showModal();
};

function close(dialog: HTMLDialogElement, afterwards: () => void): void {
  dialog.close();
  dialog.remove();
  afterwards();
}

let texts = 0;

function makeText(tag: 'h2' | 'p', text: string, dialog: HTMLElement, relation: string): HTMLElement {
  const element = document.createElement(tag);
  element.textContent = text;
  element.id = `zand-alert-${++texts}`;
  dialog.setAttribute(relation, element.id);
  return element;
}

function makeButton(button: AlertButton, dialog: HTMLDialogElement): HTMLElement {
  const element = document.createElement('button');
  element.type = 'button';
  element.textContent = button.text ?? 'OK';
  element.dataset.style = button.style ?? 'default';
  if (button.isLastStep) {
    element.disabled = true;
    setTimeout(() => (element.disabled = false), READING_MS);
  }
  element.addEventListener('click', () => close(dialog, () => button.onPress?.()));
  return element;
}
