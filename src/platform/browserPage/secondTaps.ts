/** How far apart the two taps of a hasty finger lie at most. */
const LONGEST_GAP_MS = 400;
const LONGEST_WAY = 24;

/** What a tap has pressed: the whole button, for its drawing may change with the press. */
const findControl = ({ target }: Event): Element | null =>
  target instanceof Element ? (target.closest('button, a, [role], [tabindex]') ?? target) : null;

const isGone = (control: Element | null): boolean => control?.getClientRects().length === 0;

/**
 * Browsers change screens at once, so the second tap of a double tap would press what lies in the same place on the next
 * one. It counts for the control that the first tap has taken away, which is to say for nothing.
 */
export function ignoreSecondTaps(): () => void {
  let last = { control: null as Element | null, time: 0, x: 0, y: 0 };
  let isSecond = false;

  const begin = (event: PointerEvent) => {
    const isNear = Math.hypot(event.clientX - last.x, event.clientY - last.y) < LONGEST_WAY;
    isSecond = isNear && event.timeStamp - last.time < LONGEST_GAP_MS && isGone(last.control);
    if (isSecond) event.stopPropagation();
  };
  const keepFocus = (event: MouseEvent) => {
    if (isSecond) event.preventDefault();
  };
  const finish = (event: MouseEvent) => {
    const { timeStamp: time, clientX: x, clientY: y } = event;
    const isIgnored = isSecond && event.detail > 0; // the keyboard's presses are no taps
    last = { control: isIgnored ? last.control : findControl(event), time, x, y };
    isSecond = false;
    if (!isIgnored) return;
    event.preventDefault();
    event.stopPropagation();
  };

  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('pointerdown', begin, options);
  window.addEventListener('mousedown', keepFocus, options);
  window.addEventListener('click', finish, options);
  return () => listening.abort();
}
