import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { listTabStops } from './listTabStops';

/** Give these to whatever lies over an open dialog and must stay in reach: the keyboard goes there after the dialog. */
export const aboveDialogs = { dataSet: { aboveDialogs: 'true' } };
const ABOVE_DIALOGS = '[data-above-dialogs]';

/** The open dialogs; the last one lies on top, and only it listens to the keyboard. */
const dialogs: HTMLElement[] = [];

/**
 * Moves the focus into a dialog, keeps it there, closes the dialog with Escape, and gives the focus back at the end.
 * Put the reference on something inside the element of role "dialog".
 */
export function useDialogBehavior(onClose: () => void, label?: string) {
  const ref = useRef<View>(null);

  const handleKey = useEffectEvent((event: KeyboardEvent, dialog: HTMLElement) => {
    if (dialog !== dialogs.at(-1) || !isMeantFor(dialog, event.target as HTMLElement)) return;
    if (event.key === 'Escape') onClose();
    else if (event.key === 'Tab') keepFocusInside(event, dialog);
  });

  useEffect(() => {
    const dialog = (ref.current as unknown as HTMLElement | null)?.closest<HTMLElement>('[role="dialog"]');
    if (!dialog) return;
    const before = document.activeElement;
    const onKeyDown = (event: KeyboardEvent) => handleKey(event, dialog);
    dialogs.push(dialog);
    document.addEventListener('keydown', onKeyDown, true); // before text fields, which keep their keys to themselves
    dialog.style.outline = 'none';
    dialog.focus({ preventScroll: true });
    return () => {
      dialogs.splice(dialogs.indexOf(dialog), 1);
      document.removeEventListener('keydown', onKeyDown, true);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);

  useEffect(() => {
    const dialog = (ref.current as unknown as HTMLElement | null)?.closest('[role="dialog"]');
    if (label) dialog?.setAttribute('aria-label', label);
  }, [label]);

  return ref;
}

/** The page itself has the focus after a button that had it is gone. */
const isMeantFor = (dialog: HTMLElement, target: HTMLElement) =>
  dialog.contains(target) || target === document.body || target.closest(ABOVE_DIALOGS) !== null;

/** After the last stop in the dialog comes what lies above it, then the dialog's first again; backwards likewise. */
function keepFocusInside(event: KeyboardEvent, dialog: HTMLElement) {
  const stopsOfLayers = [dialog, ...document.querySelectorAll<HTMLElement>(ABOVE_DIALOGS)].map(listTabStops);
  const forward = stopsOfLayers.filter(({ length }) => length);
  const layers = event.shiftKey ? forward.map((stops) => stops.toReversed()).toReversed() : forward;

  const { activeElement } = document;
  const finished = layers.findIndex((stops) => stops.at(-1) === activeElement);
  const isAtStart = activeElement === dialog || activeElement === document.body;
  if (finished < 0 && !isAtStart) return; // the browser finds the next one
  event.preventDefault();
  layers[(finished + 1) % layers.length]?.[0]?.focus();
}
