import { decode } from 'html-entities';

/** For text whose tags are gone. Strict: "?a=1&copy=2" names no sign. A line may still end where editors let none end. */
export const decodeEntities = (text: string): string => decode(text.replaceAll('&nbsp;', ' '), { scope: 'strict' });

export function stripTags(html: string): string {
  return html.replaceAll(/<[^>]*>/g, '');
}
