import { decode } from 'html-entities';

import { stripTags } from '@/components/richText/entities';

export interface TextRun {
  text: string;
  face: 'regular' | 'italic' | 'semiBold';
}

/** The runs of one line. */
export type Line = TextRun[];
export type Paragraph = Line[];

const PARAGRAPH = /<p\b[^>]*>(.*?)<\/p>/gis;
const LINE_BREAK = /<br\s*\/?>/i;
/** A line break just inside the end of an emphasis, which belongs behind it. */
const ENCLOSED_BREAK = /(<br\s*\/?>)((?:\s*<\/(?:i|em|b|strong)>)+)/gi;
const EMPHASIS = /<(i|em|b|strong)\b[^>]*>(.*?)<\/\1>/gis;

const clean = (html: string): string => decode(stripTags(html));

const toRuns = (html: string, face: TextRun['face'] = 'regular'): TextRun[] => {
  const text = clean(html).replace(/^\u00A0+|\u00A0+$/g, '');
  return text ? [{ text, face }] : [];
};

function parseLine(html: string): Line {
  const runs: Line = [];
  let end = 0;
  for (const { 0: element, 1: name = '', 2: inner = '', index } of html.matchAll(EMPHASIS)) {
    const isItalic = ['i', 'em'].includes(name.toLowerCase());
    runs.push(...toRuns(html.slice(end, index)), ...toRuns(inner, isItalic ? 'italic' : 'semiBold'));
    end = index + element.length;
  }
  return [...runs, ...toRuns(html.slice(end))];
}

const parseParagraph = (html: string): Paragraph =>
  html
    .replace(ENCLOSED_BREAK, '$2$1')
    .replace(/\s*[\r\n]\s*/g, ' ')
    .split(LINE_BREAK)
    .map((line) => line.trim())
    .filter((line) => clean(line).trim() !== '')
    .map(parseLine);

/** Paragraphs, lines and emphasis of what an editor has written; of a text without paragraphs, the text alone. */
export function parseDescription(html: string): Paragraph[] {
  const paragraphs = [...html.matchAll(PARAGRAPH)]
    .map(([, inner = '']) => parseParagraph(inner))
    .filter((lines) => lines.length > 0);
  if (paragraphs.length > 0) return paragraphs;
  const text = clean(html.replace(new RegExp(LINE_BREAK, 'gi'), '\n')).trim();
  return text ? [[[{ text, face: 'regular' }]]] : [];
}
