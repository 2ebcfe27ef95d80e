import { getPageLanguage } from '@/platform/locales/setPageLanguage';

import './page.css';

/** Lies over the app until the guest closes it. Escape and the browser's Back do that too. */
export async function showPage(address: string): Promise<void> {
  if (document.querySelector('.zand-survey')) return; // pressed again while the service was slow
  const dialog = document.createElement('dialog');
  dialog.className = 'zand-survey';

  const close = document.createElement('button');
  close.type = 'button';
  close.setAttribute('aria-label', getPageLanguage().startsWith('de') ? 'Schließen' : 'Close');
  close.addEventListener('click', () => dialog.close());

  const frame = document.createElement('iframe');
  frame.src = address;
  frame.addEventListener('load', () => {
    frame.title = 'Zandoro';
  });

  dialog.append(close, frame);
  dialog.addEventListener('cancel', () => dialog.close());
  dialog.addEventListener('close', () => dialog.remove());
  document.body.append(dialog);
  dialog.showModal();
}
