/** Wipes the storage of each site before its first page runs, so that no page finds an earlier member's state. */
export const makeStorageReset = (marker: string): string => `
(() => {
  try {
    if (!window.sessionStorage || sessionStorage.getItem('${marker}')) return;
    if (window.localStorage) localStorage.clear();
    sessionStorage.clear();
    sessionStorage.setItem('${marker}', '1');
  } catch {}
})();
true;`;
