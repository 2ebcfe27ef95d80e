/**
 * Test ids of the meetings screen; a card's id ends in its index.
 */
export const MeetingsIds = {
  container: 'meetings-screen',
  list: 'meetings-screen-list',
  empty: 'meetings-screen-empty',
  intro: 'meetings-screen-intro',
  card: (index: number) => `meetings-screen-card-${index}`,
} as const;
