import { decode } from 'html-entities';

/** What a reader sees of a piece of HTML. */
export const toPlainText = (html: string): string => decode(html.replace(/<[^>]*>/g, '')).trim();
