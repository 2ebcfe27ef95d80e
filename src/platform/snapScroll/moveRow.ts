/** From here on a held mouse drags the row, and presses nothing. */
const DRAG_START = 5;
/** A shorter way is taken back. */
const TURN = 40;

const steps: Readonly<Record<string, number | undefined>> = { ArrowLeft: -1, ArrowRight: 1 };

interface Row {
  element: HTMLElement;
  /** Between two places of rest. */
  interval: number;
  onRest: (offset: number) => void;
  /** Ends it all. */
  signal: AbortSignal;
}

/** Browsers move a row by touch and wheel. This adds the mouse, which drags it, and the arrow keys. */
export function moveRow({ element, interval, onRest, signal }: Row): void {
  let start: { x: number; left: number } | undefined;
  let isDragging = false;
  let target: number | undefined;

  const getPlace = (offset: number) => Math.round(offset / interval);
  const moveTo = (place: number) => {
    target = Math.max(0, Math.min(place * interval, element.scrollWidth - element.clientWidth));
    element.scroll({ left: target, behavior: 'smooth' }); // the framework has a `scrollTo` of its own
  };
  const press = ({ button, clientX, pointerType }: PointerEvent) => {
    target = undefined;
    if (pointerType === 'mouse' && button === 0) start = { x: clientX, left: element.scrollLeft };
  };
  const drag = ({ clientX }: PointerEvent) => {
    if (!start) return;
    const distance = start.x - clientX;
    if (!isDragging && Math.abs(distance) < DRAG_START) return;
    isDragging = true;
    element.style.scrollSnapType = 'none'; // it would pull the row out of the hand
    element.scrollLeft = start.left + distance;
  };
  const release = () => {
    if (start && isDragging) {
      const way = element.scrollLeft - start.left;
      const count = Math.abs(way) < TURN ? 0 : Math.max(1, getPlace(Math.abs(way)));
      moveTo(getPlace(start.left) + Math.sign(way) * count);
    }
    start = undefined;
    setTimeout(() => (isDragging = false)); // the click comes before
  };
  const refuseClick = (event: Event) => {
    if (!isDragging) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const handleKey = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault(); // the browser would go a few points only
    moveTo(getPlace(target ?? element.scrollLeft) + step);
  };
  const rest = () => {
    // Each step of a drag ends a movement too.
    if (start || (target !== undefined && Math.abs(element.scrollLeft - target) > 1)) return;
    target = undefined;
    element.style.scrollSnapType = '';
    onRest(element.scrollLeft);
  };

  element.addEventListener('pointerdown', press, { signal });
  window.addEventListener('pointermove', drag, { signal });
  window.addEventListener('pointerup', release, { signal });
  element.addEventListener('click', refuseClick, { capture: true, signal });
  element.addEventListener('keydown', handleKey, { signal });
  element.addEventListener('scrollend', rest, { signal });
}
