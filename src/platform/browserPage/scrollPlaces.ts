/**
 * A list learns where its scrolling has ended a moment later. On a screen that is covered by then, that seems to be the
 * list's top, and it would come back blank: so each list that comes back hears again where it is.
 */
export function repeatScrollPlaces(): () => void {
  const known = new WeakSet<EventTarget>();
  const returns = new ResizeObserver((lists) => {
    for (const { target, contentRect } of lists) if (contentRect.height > 0) target.dispatchEvent(new Event('scroll'));
  });
  const notice = ({ target }: Event) => {
    if (!(target instanceof Element) || known.has(target)) return;
    known.add(target);
    returns.observe(target);
  };
  document.addEventListener('scroll', notice, true);
  return () => {
    document.removeEventListener('scroll', notice, true);
    returns.disconnect();
  };
}
