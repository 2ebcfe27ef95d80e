const APP_MARK = 'src=mobileApp';

/** Cruises show their results in the same place, and must know that the app asks. Nothing for all other addresses. */
export function getCruiseSearchRedirectUrl(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined;
  const url = new URL(address);
  if (!url.pathname.toLowerCase().includes('/cruise/search')) return undefined;
  if (url.searchParams.get('src') === 'mobileApp') return undefined;
  // As text: written anew from its parts, the rest of the query would come out differently.
  const others = url.search.split(/[?&]/).filter((part) => part && !/^src(=|$)/.test(part));
  url.search = [...others, APP_MARK].join('&');
  return url.href;
}
