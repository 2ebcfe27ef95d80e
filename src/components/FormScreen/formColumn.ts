/** On a tablet a form stays as wide as the eye can follow, in the middle. */
export const formColumn = { alignSelf: 'center', maxWidth: 600, width: '100%' } as const;
