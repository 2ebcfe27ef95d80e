export type System = 'Android' | 'iPhone';

/** What a system's web view asks before it goes on to an address. Android never tells whether a frame asks. */
export function makeLoadRequest(system: System, url: string, isTopFrame = true) {
  const page = { url, title: 'Zandoro', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 1 };
  if (system === 'Android') return { ...page, target: 2 };
  const mainDocumentURL = isTopFrame ? url : 'https://www.zandoro.example/';
  return { ...page, navigationType: 'click', isTopFrame, mainDocumentURL };
}
