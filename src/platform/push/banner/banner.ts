import { getPageLanguage } from '@/platform/locales/setPageLanguage';

import type { PushMessage } from '../types';
import './banner.css';

const closeLabels = { de: 'Schließen', en: 'Close' };

let shelf: HTMLElement | undefined;

/** Lies over everything, and the keyboard reaches it from an open dialog. */
function makeShelf(): HTMLElement {
  const element = document.createElement('div');
  element.className = 'zand-pushes';
  element.setAttribute('role', 'log');
  element.dataset.aboveDialogs = 'true';
  document.body.append(element);
  return element;
}

function makeButton(className: string, onPress: () => void): HTMLButtonElement {
  const button = document.createElement('button');
  button.type = 'button';
  button.className = className;
  button.addEventListener('click', onPress);
  return button;
}

function makeLine(tag: 'strong' | 'span', text: string | null): HTMLElement[] {
  if (!text) return [];
  const line = document.createElement(tag);
  line.textContent = text;
  return [line];
}

/** As phones show a message. It stays until it is pressed or closed: a browser has no list where it could be found again. */
export function showBanner({ title, body }: PushMessage, onPress: () => void): void {
  shelf ??= makeShelf();
  const banner = document.createElement('div');
  const open = makeButton('zand-push-open', () => {
    banner.remove();
    onPress();
  });
  open.append(...makeLine('strong', title), ...makeLine('span', body));
  const close = makeButton('zand-push-close', () => banner.remove());
  close.setAttribute('aria-label', closeLabels[getPageLanguage().startsWith('de') ? 'de' : 'en']);
  banner.append(open, close);
  shelf.prepend(banner);
}

export const removeBanners = (): void => shelf?.replaceChildren();
