/** Calls back whenever another tab of the browser has changed what both keep; gives the function that ends it. */
export function subscribeToOtherTabs(onChange: () => void): () => void {
  window.addEventListener('storage', onChange);
  return () => window.removeEventListener('storage', onChange);
}

export const reloadPage = (): void => window.location.reload();
