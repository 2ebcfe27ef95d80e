const countSigns = (text: string): number => text.replaceAll(/[^\p{L}\p{N}]/gu, '').length;

/**
 * For a field that shapes what is typed, to be called before it does. A browser would go on behind the shaped text, and a
 * digit corrected within a number would land at its end.
 */
export function keepCaret() {
  const input = document.activeElement;
  if (!(input instanceof HTMLInputElement) || input.selectionStart === null) return;
  const typed = input.value;
  const rest = countSigns(typed.slice(input.selectionStart));
  queueMicrotask(() => {
    if (input.value === typed) return;
    let place = input.value.length;
    while (place > 0 && countSigns(input.value.slice(place)) < rest) place--;
    input.setSelectionRange(place, place);
  });
}
