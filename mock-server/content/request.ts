import type { ContentAsset, ContentImage } from '@/content/types';

import type { Scene } from './scenes';

/** What a document may depend on. */
export interface ContentRequest {
  /** The parameters of a persisted query, or of a servlet's path. */
  parameters: Readonly<Record<string, string | undefined>>;
  isGerman: boolean;
  /** Where this company answers, for addresses that must be whole. */
  origin: string;
  /** Days since 1970-01-01. */
  today: number;
}

export type Document = (request: ContentRequest) => unknown;

const SCENE_FOLDER = '/content/dam/zandoro/scenes';

/** The platform keeps pictures by path; readers put the host before it. */
export const getScenePath = (scene: Scene): string => `${SCENE_FOLDER}/${scene}.svg`;

export const describeImage = (scene: Scene): ContentImage => ({
  _path: getScenePath(scene),
  path: getScenePath(scene),
  _dynamicUrl: getScenePath(scene),
});

export const describeAsset = (scene: Scene, origin: string): ContentAsset => ({
  type: 'image',
  path: getScenePath(scene),
  _dmS7Url: origin + getScenePath(scene),
});

/** "deals;lang=en-us;page=offers;" */
export function parseQuery(text: string): { name: string; parameters: Record<string, string> } {
  const [name = '', ...pairs] = text.split(';').filter(Boolean);
  const parameters = pairs.map((pair) => [pair.slice(0, pair.indexOf('=')), pair.slice(pair.indexOf('=') + 1)]);
  return { name, parameters: Object.fromEntries(parameters) as Record<string, string> };
}

export const isGermanLanguage = (language = ''): boolean => language.toLowerCase().startsWith('de');

/** Offers name their end as the platform writes it: with an offset that lacks its colon. */
export const writeDay = (day: number): string => `${new Date(day * 86_400_000).toISOString().slice(0, 23)}+0000`;

/** Picks a text's version in the language of the request. */
export const getText =
  ({ isGerman }: ContentRequest) =>
  (english: string, german: string): string =>
    isGerman ? german : english;

export type Text = ReturnType<typeof getText>;
