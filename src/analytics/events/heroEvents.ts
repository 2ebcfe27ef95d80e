/** Sent when a guest swipes a hero carousel. */
export const createHeroDirectionData = (direction: 'left' | 'right', componentDescription = 'Hero Image') => ({
  eventType: 'heroDirection',
  event: 'heroDirection',
  xdmData: { heroDirection: { direction, componentDescription } },
});

/** Sent when a guest presses a picture of a hero carousel. */
export const createPropertyOverviewHeroImageClickDataEvent = (type?: string) => ({
  eventType: 'heroImageClick',
  event: 'heroImageClick',
  xdmData: { heroImageClick: { type, componentDescription: 'Hero Image' } },
});
