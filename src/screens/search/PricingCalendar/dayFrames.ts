/*
 * Works out from six flags what is drawn behind a day in the calendar. getDayFrames names the
 * shapes that apply, frameStyles has a style under each of those names, and getContainerStyles
 * gives the fill and the corners of the box around them. The satisfies check ties the names
 * together: a shape without a style doesn't compile.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

/** What a day looks like depends on nothing else. */
export interface DayLook {
  isToday: boolean;
  isSelected: boolean;
  isStart: boolean;
  isEnd: boolean;
  isMinStay: boolean;
  isDisabled: boolean;
}

/**
 * Selection and being disabled both win over the minimum stay, so its frame never lies on a chosen
 * day.
 */
const isOffered = ({ isMinStay, isSelected, isDisabled }: DayLook) => isMinStay && !isSelected && !isDisabled;

/** The shapes behind a day's texts, in drawing order, and when each is drawn. */
const frames = {
  pricingCalendarDayMiddleDate: ({ isSelected, isStart, isEnd }) => isSelected && !isStart && !isEnd,
  pricingCalendarDayDisabled: ({ isToday, isDisabled, isSelected }) => isToday && isDisabled && !isSelected,
  // A today that is both start and end gets this ring and not the next one, so the two are never
  // drawn together.
  pricingCalendarDaySelected: ({ isToday, isSelected, isStart, isEnd }) => isToday && isSelected && (isStart || !isEnd),
  // Applies when the stay ends today, whatever the name says. Its ring is square on the left,
  // where the bar comes in from the night before.
  pricingCalendarDayYesterday: ({ isToday, isStart, isEnd }) => isToday && isEnd && !isStart,
  pricingCalendarDayMinStay: isOffered,
  // Comes on top of the frame above, not in its place: both apply to such a day, and the darker
  // border covers the other at the same insets.
  pricingCalendarDayMinStayToday: (look) => look.isToday && isOffered(look),
} satisfies Record<string, (look: DayLook) => boolean>;

type Frame = keyof typeof frames;

/**
 * Object.keys gives the names in the order in which they are written, so moving an entry in frames
 * changes what covers what.
 */
export const getDayFrames = (look: DayLook): Frame[] =>
  (Object.keys(frames) as Frame[]).filter((frame) => frames[frame](look));

const { color, cornerRadius } = theme;

/** A stay is one bar: only its ends are round. Days that stand alone are round on both sides. */
export function getContainerStyles(look: DayLook): ViewStyle {
  const { isToday, isStart, isEnd, isSelected } = look;
  // Without isSelected here, a today in the middle of a stay would get round corners and break the
  // bar.
  const isAlone = !isSelected && (isToday || isOffered(look));
  // A check-in day is round on the left and has 0 on the right, where the next day joins it. A day
  // that is start and end at once is round on both sides.
  const left = isAlone || isStart ? cornerRadius.md : 0;
  const right = isAlone || isEnd ? cornerRadius.md : 0;
  return {
    backgroundColor: isStart || isEnd ? color.container.brand.primary : undefined,
    borderBottomLeftRadius: left,
    borderBottomRightRadius: right,
    borderTopLeftRadius: left,
    borderTopRightRadius: right,
  };
}

const frame = { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 } as const;
const ring = { ...frame, borderRadius: cornerRadius.md, borderWidth: 1 } as const;
const brandRing = { ...ring, borderColor: color.border.brand.primary } as const;
/**
 * Set 2 inside the edge, so that the fill of a chosen day stays visible around the light line.
 */
const lightRing = {
  ...ring,
  borderColor: color.border.default.lightest,
  bottom: 2,
  left: 2,
  right: 2,
  top: 2,
} as const;

/**
 * 'today' has no condition in frames, so getDayFrames never returns it.
 */
export const frameStyles = StyleSheet.create({
  today: brandRing,
  pricingCalendarDayMiddleDate: { ...frame, backgroundColor: color.border.default.subtle },
  pricingCalendarDayDisabled: brandRing,
  pricingCalendarDaySelected: { ...lightRing, borderRadius: cornerRadius.sm },
  pricingCalendarDayYesterday: { ...lightRing, borderBottomLeftRadius: 0, borderTopLeftRadius: 0 },
  pricingCalendarDayMinStay: {
    ...ring,
    backgroundColor: color.container.default.subtle,
    borderColor: color.border.default.strong,
    left: 1,
    right: 1,
  },
  pricingCalendarDayMinStayToday: { ...ring, borderColor: color.foreground.default.primary, left: 1, right: 1 },
} satisfies Record<Frame | 'today', ViewStyle>);
