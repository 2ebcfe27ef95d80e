/** Texts by the dotted path of their groups, as in "common.yes". */
export interface Translations {
  readonly [segment: string]: string | Translations;
}
