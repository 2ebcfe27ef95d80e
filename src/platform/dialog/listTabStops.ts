const FOCUSABLE = 'a[href], button, input, select, textarea, iframe:not([inert]), [tabindex]:not([tabindex="-1"])';

/** What the keyboard reaches inside an element of the page, in its order. */
export const listTabStops = (container: HTMLElement): HTMLElement[] =>
  [...container.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => element.offsetParent !== null && !element.closest('[aria-hidden="true"], [aria-disabled="true"]'),
  );
