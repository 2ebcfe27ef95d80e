const TEXTS = 'stays.inStays.infoSheet';

/** The short messages that the hub's sheet can show. */
export const InStayInfoSheetPresets = {
  COME_BACK: { titleKey: `${TEXTS}.comeBackTitle`, descriptionKey: `${TEXTS}.comeBackDescription` },
  CHECKED_IN: { titleKey: `${TEXTS}.checkedInTitle`, descriptionKey: `${TEXTS}.checkedInDescription` },
  DIGITAL_KEY_LOCKED: {
    titleKey: `${TEXTS}.digitalKeyLockedTitle`,
    descriptionKey: `${TEXTS}.digitalKeyLockedDescription`,
  },
} as const;

export type InfoSheetPresetKey = keyof typeof InStayInfoSheetPresets;
