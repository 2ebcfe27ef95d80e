/*
 * Supplies the app's labels, either the bundled ones or a German set that is read from disk on
 * first need and then kept.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { bundledTranslations } from '@/content/strings/bundledTranslations';
import type { Translations } from '@/content/strings/types';

import type { ContentRequest } from '../request';

/**
 * Without the file, German requests get the bundled labels; a file with broken JSON throws
 * instead.
 */
const readGerman = (): Translations => {
  const file = join(__dirname, '..', 'strings', 'de-de.json');
  return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as Translations) : bundledTranslations;
};

/**
 * Kept as long as the process runs, so a changed or newly added file is noticed only after a
 * restart.
 */
let german: Translations | undefined;

/** German is translated in full; the other languages answer in English for now. */
export const listLabels = ({ isGerman }: ContentRequest): { labels: Translations } => {
  if (!isGerman) return { labels: bundledTranslations };
  german ??= readGerman();
  return { labels: german };
};
