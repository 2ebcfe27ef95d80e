import type texts from './en-us.json';

/** Texts by the dotted path of their groups, as in "common.yes". */
export interface Translations {
  readonly [segment: string]: string | Translations;
}

type PathsIn<Group> = {
  [Segment in keyof Group & string]: Group[Segment] extends string ? Segment : `${Segment}.${PathsIn<Group[Segment]>}`;
}[keyof Group & string];

/** The path of each text that the app has. */
export type TextKey = PathsIn<typeof texts>;

/** For keys that are put together: one text at least must match. A text that doesn't exist doesn't compile. */
export type MatchingKey<Key extends string> = [Extract<TextKey, Key>] extends [never] ? TextKey : Key;
