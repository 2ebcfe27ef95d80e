/** By itself the Enter key presses a browser's own links only, not the boxes and texts that say they are links. */
export function pressLinksByKey(): () => void {
  const listening = new AbortController();
  // Before the framework, which tells nobody else of the key.
  window.addEventListener('keydown', pressLink, { capture: true, signal: listening.signal });
  return () => listening.abort();
}

function pressLink({ key, repeat, target }: KeyboardEvent) {
  if (key === 'Enter' && !repeat && target instanceof HTMLElement && target.matches('[role="link"]:not(a)')) {
    target.click();
  }
}
