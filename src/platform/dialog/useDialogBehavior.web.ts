import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/**
 * Moves the focus into a dialog, keeps it there, closes the dialog with Escape, and gives the focus back at the end.
 * Put the reference on something inside the element of role "dialog".
 */
export function useDialogBehavior(onClose: () => void, label?: string) {
  const ref = useRef<View>(null);

  const handleKey = useEffectEvent((event: KeyboardEvent, dialog: HTMLElement) => {
    if (event.key === 'Escape') {
      event.stopPropagation();
      onClose();
    } else if (event.key === 'Tab') keepFocusInside(event, dialog);
  });

  useEffect(() => {
    const dialog = (ref.current as unknown as HTMLElement | null)?.closest<HTMLElement>('[role="dialog"]');
    if (!dialog) return;
    const before = document.activeElement;
    const onKeyDown = (event: KeyboardEvent) => handleKey(event, dialog);
    dialog.addEventListener('keydown', onKeyDown);
    dialog.style.outline = 'none';
    dialog.focus({ preventScroll: true });
    return () => {
      dialog.removeEventListener('keydown', onKeyDown);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);

  useEffect(() => {
    const dialog = (ref.current as unknown as HTMLElement | null)?.closest('[role="dialog"]');
    if (label) dialog?.setAttribute('aria-label', label);
  }, [label]);

  return ref;
}

function keepFocusInside(event: KeyboardEvent, dialog: HTMLElement) {
  const stops = [...dialog.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => element.offsetParent !== null && !element.closest('[aria-hidden="true"], [aria-disabled="true"]'),
  );
  const [first] = stops;
  const last = stops.at(-1);
  const isAtStart = document.activeElement === first || document.activeElement === dialog;
  const next = event.shiftKey ? (isAtStart ? last : undefined) : document.activeElement === last ? first : undefined;
  if (!next && stops.length) return;
  event.preventDefault();
  next?.focus();
}
