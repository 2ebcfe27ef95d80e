const APP_MARK = 'src=mobileApp';
const ADDRESS_PARTS = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s;

const isMark = (parameter: string): boolean => new URLSearchParams(parameter).has('src');

/**
 * Cruises show their results in the same place, and must know that the app asks. Nothing for all other addresses. Only
 * the mark changes: the address is cut as text, for written anew from its parts it would come out differently.
 */
export function getCruiseSearchRedirectUrl(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined;
  const { pathname, searchParams } = new URL(address);
  if (!pathname.toLowerCase().includes('/cruise/search') || searchParams.get('src') === 'mobileApp') return undefined;
  const [, page = '', query = '', place = ''] = ADDRESS_PARTS.exec(address) ?? [];
  const parameters = query ? query.split('&') : [];
  const first = parameters.findIndex(isMark);
  const marked =
    first < 0
      ? [...parameters, APP_MARK]
      : parameters.flatMap((parameter, index) => (index === first ? APP_MARK : isMark(parameter) ? [] : parameter));
  return `${page}?${marked.join('&')}${place}`;
}
