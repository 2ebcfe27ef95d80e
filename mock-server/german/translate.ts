import { phrases } from './phrases';

/** Phrases with gaps, as patterns. */
const patterns = Object.entries(phrases)
  .filter(([english]) => english.includes('{}'))
  .map(([english, german]) => {
    const parts = english.split('{}').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
    return { pattern: new RegExp(`^${parts.join('(.+?)')}$`), german };
  });

const findPhrase = (text: string): string | undefined => (Object.hasOwn(phrases, text) ? phrases[text] : undefined);

function fillPattern(text: string): string | undefined {
  for (const { pattern, german } of patterns) {
    const values = pattern.exec(text)?.slice(1);
    if (values) return german.replace(/\{\}/g, () => translateText(values.shift() ?? ''));
  }
  return undefined;
}

/** Names of rooms, lists of what they offer and what guests write are phrases in a row. */
function translateRow(text: string): string | undefined {
  for (const separator of [/(, )/, /((?<=[.!?]) |\n)/]) {
    const parts = text.split(separator);
    const translated = parts.map((part, index) => (index % 2 ? part : (findPhrase(part) ?? fillPattern(part))));
    if (parts.length > 1 && !translated.includes(undefined)) return translated.join('');
  }
  return undefined;
}

/** A page's text comes in paragraphs, each with a translation of its own. */
const translateParagraphs = (text: string): string | undefined =>
  text.startsWith('<p>')
    ? text.replace(/<p>(.*?)<\/p>/gs, (_, paragraph: string) => `<p>${translateText(paragraph)}</p>`)
    : undefined;

/** The same few hundred texts come again with every hotel and night. */
const known = new Map<string, string>();

/** What nobody has translated, such as a hotel's name, stays as it is. */
function translateText(text: string): string {
  if (!/[a-z]{2}/i.test(text)) return text;
  const german =
    known.get(text) ?? findPhrase(text) ?? translateRow(text) ?? translateParagraphs(text) ?? fillPattern(text) ?? text;
  known.set(text, german);
  return german;
}

/** Translates every text of an answer but those that name themselves English. */
export function translate(value: unknown, name = ''): unknown {
  if (typeof value === 'string') return name.endsWith('EN') ? value : translateText(value);
  if (Array.isArray(value)) return value.map((element) => translate(element, name));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, translate(member, key)]));
}
