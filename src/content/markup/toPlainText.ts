import { decode } from 'html-entities';

/** What a reader sees of a piece of HTML: each paragraph begins a new line. */
export const toPlainText = (html: string): string =>
  decode(html.replace(/(?:<\/p>|<br\s*\/?>)\s*/gi, '\n').replace(/<[^>]*>/g, '')).trim();

/** The same, paragraph by paragraph. */
export const toParagraphs = (html: string): string[] => html.split(/<\/p>/i).map(toPlainText).filter(Boolean);
