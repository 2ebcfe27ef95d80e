import { filterTags, removeActiveElements } from './filterTags';

const ALLOWED_TAGS = new Set('a p br b strong i em u sup sub ul ol li span'.split(' '));

/** Makes authored markup safe to put into a page that a web view shows. */
export function sanitizeWebViewHtml(html: string): string {
  return filterTags(removeActiveElements(html), ALLOWED_TAGS);
}
