/*
 * Builds a set of stroked icons from nothing but a width, a height and a path. The helper turns
 * the two numbers into the grid and the size, then settles the colour when the icon is drawn.
 * Paths are written in units of their own grid, which runs from 12 by 7 up to 32 by 32, so one
 * can't be moved to another grid without scaling it. The default stroke width is the same for them
 * all, which makes lines on small grids look heavier.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** Icons that differ in their lines alone. The one colour that the caller gives, however named, is that of the lines. */
function createPlainIcon(width: number, height: number, lines: string) {
  // The same numbers serve as view box and size, so the two keep the same proportions: 12 and 7
  // give '0 0 12 7' and a size of 12 by 7.
  return createIcon({
    viewBox: `0 0 ${width} ${height}`,
    size: [width, height],
    takesRest: true,
    // Defaults run from left to right: stroke wins over color, and color over fill. A fill of
    // 'red' alone makes color and then stroke red. A fill of 'none' counts as no colour, so the
    // lines fall back to ink.brand instead of vanishing. Lines itself gets 'none' as its fill,
    // which keeps the caller's colour out of the shapes.
    draw: ({ fill, color = fill === 'none' ? undefined : fill, stroke = color ?? ink.brand, strokeWidth = 1.5 }) => (
      <Lines d={lines} fill="none" stroke={stroke} strokeWidth={strokeWidth} />
    ),
  });
}

/**
 * The shoulder line stops early, at 10.2, to leave room for the star on the right.
 */
export const AccountStarIcon = createPlainIcon(
  24,
  24,
  'M6.6 7.4a3.9 3.9 0 1 0 7.8 0 3.9 3.9 0 1 0-7.8 0M3.6 20.4v-1.6a4 4 0 0 1 4-4h2.6M17 12.2l1.1 2.8 3.1.2-2.3 2 .7 3-2.6-1.6-2.6 1.6.7-3-2.3-2 3.1-.2Z',
);
export const AppInfoIcon = createPlainIcon(
  24,
  24,
  'M8.2 2h7.6a2.6 2.6 0 0 1 2.6 2.6v14.8a2.6 2.6 0 0 1-2.6 2.6h-7.6a2.6 2.6 0 0 1-2.6-2.6v-14.8a2.6 2.6 0 0 1 2.6-2.6ZM12 11v5.4M12 7.6v0.01',
);
/**
 * Only a head without a shaft, pointing down: 1,1 to 6,6 to 11,1.
 */
export const ArrowIcon = createPlainIcon(12, 7, 'M1 1l5 5 5-5');
export const ArrowRightIcon = createPlainIcon(16, 16, 'M2.4 8h11.2M9.2 3.6L13.6 8l-4.4 4.4');
/**
 * The bag is the same text as in BagRedeemPoints, followed here by a plus; change the bag in both.
 */
export const BagEarnPoints = createPlainIcon(
  24,
  24,
  'M8.5 7.62C5.56 9.86 3.18 13.36 3.18 16.44c0 2.8 2.1 4.2 4.76 4.2h8.12c2.66 0 4.76-1.4 4.76-4.2 0-3.08-2.38-6.58-5.32-8.82M8.5 7.62L6.82 3.28C8.64 1.88 10.18 3.84 12 2.86 13.82 3.84 15.36 1.88 17.18 3.28L15.5 7.62M7.9 7.6h8.2M12 11.4v5.6M9.2 14.2h5.6',
);
/**
 * The same bag, followed by a tick instead of the plus.
 */
export const BagRedeemPoints = createPlainIcon(
  24,
  24,
  'M8.5 7.62C5.56 9.86 3.18 13.36 3.18 16.44c0 2.8 2.1 4.2 4.76 4.2h8.12c2.66 0 4.76-1.4 4.76-4.2 0-3.08-2.38-6.58-5.32-8.82M8.5 7.62L6.82 3.28C8.64 1.88 10.18 3.84 12 2.86 13.82 3.84 15.36 1.88 17.18 3.28L15.5 7.62M7.9 7.6h8.2M9.4 14.4l2 2 3.4-3.8',
);
export const BedIcon = createPlainIcon(
  24,
  24,
  'M5 9a2 2 0 1 0 4 0 2 2 0 1 0-4 0M22 17v-3h-20M2 8v9M12 14h10v-2a3 3 0 0 0-3-3h-7v5',
);
export const CalendarIcon = createPlainIcon(
  24,
  24,
  'M5.4 4.6h13.2a2.4 2.4 0 0 1 2.4 2.4v11.8a2.4 2.4 0 0 1-2.4 2.4h-13.2a2.4 2.4 0 0 1-2.4-2.4v-11.8a2.4 2.4 0 0 1 2.4-2.4ZM7.8 2.4v4.2M16.2 2.4v4.2M3 10h18',
);
export const CarIcon = createPlainIcon(
  24,
  24,
  'M19 17h2c0.6 0 1-0.4 1-1v-3c0-0.9-0.7-1.7-1.5-1.9C18.7 10.6 16 10 16 10s-1.3-1.4-2.2-2.3c-0.5-0.4-1.1-0.7-1.8-0.7H5c-0.6 0-1.1 0.4-1.4 0.9l-1.4 2.9A3.7 3.7 0 0 0 2 12v4c0 0.6 0.4 1 1 1h2M5 17a2 2 0 1 0 4 0 2 2 0 1 0-4 0ZM9 17h6M15 17a2 2 0 1 0 4 0 2 2 0 1 0-4 0Z',
);
/**
 * The dial is an arc left open at the bottom, where a short base line fills part of the gap.
 */
export const CarOdometerOutline = createPlainIcon(
  24,
  24,
  'M4.2 18.6a10.2 10.2 0 1 1 15.6 0M12.01 12A0.01 0.01 0 0 1 12.01 12M10.2 13.2a1.8 1.8 0 1 0 3.6 0 1.8 1.8 0 1 0-3.6 0ZM13.2 11.8l3.4-4M5.4 12.4h0.9M8.1 7.4l0.6 0.7M17.7 12.4h0.9M12 5.7v0.9M8.6 18.6h6.8',
);
export const CheckInIcon = createPlainIcon(
  24,
  24,
  'M13 12v0.01M3 21h18M5 21v-16a2 2 0 0 1 2-2h6m4 10.5v7.5M21 7h-7m3-3l-3 3 3 3',
);
/**
 * With the shared width of 1.5, this 16-unit clock has relatively heavier lines than the 24-unit
 * one below.
 */
export const ClockIcon = createPlainIcon(16, 16, 'M1.3 8a6.7 6.7 0 1 0 13.4 0 6.7 6.7 0 1 0-13.4 0ZM8 4.2V8l2.5 1.6');
export const ClockOutlineIcon = createPlainIcon(
  24,
  24,
  'M2.4 12a9.6 9.6 0 1 0 19.2 0 9.6 9.6 0 1 0-19.2 0ZM12 6.4V12l3.6 2.2',
);
export const CloseIcon = createPlainIcon(24, 24, 'M5.4 5.4l13.2 13.2M18.6 5.4L5.4 18.6');
/**
 * A smaller cross on the same grid: it spans 10.8 units, that of CloseIcon 13.2.
 */
export const CloseAltIcon = createPlainIcon(24, 24, 'M6.6 6.6l10.8 10.8M17.4 6.6L6.6 17.4');
export const ContactUsIcon = createPlainIcon(
  24,
  24,
  'M2.99 16.34a2 2 0 0 1 0.1 1.17l-1.07 3.29a1 1 0 0 0 1.24 1.17l3.41-1a2 2 0 0 1 1.1 0.09 10 10 0 1 0-4.78-4.72M9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5M12 17h0.01',
);
/**
 * The upright bar is two short strokes, above and below the S, so it doesn't cross the letter.
 */
export const DollarSignIcon = createPlainIcon(
  24,
  24,
  'M2.4 12a9.6 9.6 0 1 0 19.2 0 9.6 9.6 0 1 0-19.2 0ZM14.9 9.2A2.2 2.2 0 0 0 12.9 8h-1.8a2 2 0 0 0 0 4h1.8a2 2 0 0 1 0 4h-1.8a2.2 2.2 0 0 1-2-1.2M12 6.4V8M12 16v1.6',
);
export const EarnIcon = createPlainIcon(16, 16, 'M1.3 8a6.7 6.7 0 1 0 13.4 0 6.7 6.7 0 1 0-13.4 0ZM8 5v6M5 8h6');
export const EditIcon = createPlainIcon(24, 24, 'M4 20h4l10.5-10.5a2.83 2.83 0 1 0-4-4l-10.5 10.5v4M13.5 6.5l4 4');
/**
 * The rails are cut at the knobs, since unfilled circles can't hide a line: the upper one stops at
 * 9.6 and resumes at 13.8.
 */
export const FilterIcon = createPlainIcon(
  18,
  18,
  'M1.4 4.2h8.2M13.8 4.2h2.8M1.4 13.8h2.8M8.4 13.8h8.2M9.6 4.2a2.1 2.1 0 1 0 4.2 0 2.1 2.1 0 1 0-4.2 0ZM4.2 13.8a2.1 2.1 0 1 0 4.2 0 2.1 2.1 0 1 0-4.2 0Z',
);
export const GlobeIcon = createPlainIcon(
  16,
  16,
  'M1.3 8a6.7 6.7 0 1 0 13.4 0 6.7 6.7 0 1 0-13.4 0ZM1.3 8h13.4M8 1.3c-4 4-4 9.4 0 13.4M8 1.3c4 4 4 9.4 0 13.4',
);
/**
 * A burger with its bun and filling, not the menu sign of three bars.
 */
export const HamburgerIcon = createPlainIcon(
  32,
  32,
  'M4.64 21h22.72a5.68 5.68 0 0 1-5.68 5.68h-11.36a5.68 5.68 0 0 1-5.68-5.68M16 5.38c5.37 0 9.87 3.03 11.06 7.1h-22.12c1.18-4.07 5.68-7.1 11.06-7.1M6.06 16.74h19.88',
);
export const HeadsetIcon = createPlainIcon(
  24,
  24,
  'M4 13.6v-3a8 8 0 1 1 16 0v3M18 18.6c0 1.66-2.69 3-6 3M4 13.6a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2v-3M15 13.6a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2v-3',
);
export const InformationIcon = createPlainIcon(
  24,
  24,
  'M2.4 12a9.6 9.6 0 1 0 19.2 0 9.6 9.6 0 1 0-19.2 0ZM12 11.2v5.4M12 7.5v0.01',
);
export const LocationPinIcon = createPlainIcon(
  16,
  21,
  'M8 20C4.15 16.2 1 12.56 1 8a7 7 0 1 1 14 0C15 12.56 11.85 16.2 8 20ZM5.6 8a2.4 2.4 0 1 0 4.8 0 2.4 2.4 0 1 0-4.8 0Z',
);
export const MicrophoneIcon = createPlainIcon(
  13,
  22,
  'M3.4 4.1a3.1 3.1 0 0 1 6.2 0v6.4a3.1 3.1 0 0 1-6.2 0ZM.9 9.9v.8a5.6 5.6 0 0 0 11.2 0v-.8M6.5 16.3v4.7M3.6 21h5.8',
);
export const PhoneIcon = createPlainIcon(
  19,
  19,
  'M3.2 2.3h3.6l1.8 4.5-2.25 1.35a9.9 9.9 0 0 0 4.5 4.5l1.35-2.25 4.5 1.8v3.6a1.8 1.8 0 0 1-1.8 1.8 14.4 14.4 0 0 1-13.5-13.5 1.8 1.8 0 0 1 1.8-1.8',
);
export const PlaneIcon = createPlainIcon(
  24,
  24,
  'M16 10h4a2 2 0 0 1 0 4h-4l-4 7h-3l2-7h-4l-2 2h-3l2-4-2-4h3l2 2h4l-2-7h3l4 7',
);
export const RedeemMoneyHandIcon = createPlainIcon(
  24,
  24,
  'M11 15h2a2 2 0 1 0 0-4h-3c-0.6 0-1.1 0.2-1.4 0.6L3 17M7 21l1.6-1.4c0.3-0.4 0.8-0.6 1.4-0.6h4c1.1 0 2.1-0.4 2.8-1.2l4.6-4.4a2 2 0 0 0-2.75-2.91l-4.2 3.9M2 16l6 6M13.1 9a2.9 2.9 0 1 0 5.8 0 2.9 2.9 0 1 0-5.8 0ZM3 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0Z',
);
export const RefreshIcon = createPlainIcon(
  24,
  24,
  'M20 11a8.1 8.1 0 0 0-15.5-2m-0.5-4v4h4M4 13a8.1 8.1 0 0 0 15.5 2m0.5 4v-4h-4',
);
export const RoomUpgradeIcon = createPlainIcon(
  24,
  24,
  'M2.4 20.8v-9.6M2.4 18h19.2M21.6 20.8v-4.2a2.6 2.6 0 0 0-2.6-2.6H2.4M12 10.4V2.6M8.6 6L12 2.6 15.4 6',
);
export const SearchIcon = createPlainIcon(20, 20, 'M1.8 8.6a6.8 6.8 0 1 0 13.6 0 6.8 6.8 0 1 0-13.6 0ZM13.6 13.6l5 5');
/**
 * The frame is open on its right side between 8.2 and 15.8, and the arrow enters there at 12.
 */
export const SignInIcon = createPlainIcon(
  24,
  24,
  'M14.6 8.2V6.1a2.1 2.1 0 0 0-2.1-2.1H6.1A2.1 2.1 0 0 0 4 6.1v11.8A2.1 2.1 0 0 0 6.1 20h6.4a2.1 2.1 0 0 0 2.1-2.1v-2.1M20.6 12H8.4M11.6 8.8L8.4 12l3.2 3.2',
);
export const ShareIcon = createPlainIcon(
  21,
  21,
  'M6.6 8H4.9a1.7 1.7 0 0 0-1.7 1.7v8.4a1.7 1.7 0 0 0 1.7 1.7h11.2a1.7 1.7 0 0 0 1.7-1.7V9.7A1.7 1.7 0 0 0 16.1 8h-1.7M10.5 13V1.4M6.7 5l3.8-3.6L14.3 5',
);
export const ShareLocationIcon = createPlainIcon(
  20,
  20,
  'M17.78 2.24l-5.72 15.84a0.48 0.48 0 0 1-0.88 0l-3.08-6.16-6.16-3.08a0.48 0.48 0 0 1 0-0.88l15.84-5.72',
);
/**
 * The arrows share a base at 20.6; the middle one reaches 3.4, the outer two 9.8.
 */
export const ThreeArrowsIcon = createPlainIcon(
  24,
  24,
  'M5.4 20.6V9.8M2.6 12.6l2.8-2.8 2.8 2.8M12 20.6V3.4M9.2 6.2L12 3.4l2.8 2.8M18.6 20.6V9.8M15.8 12.6l2.8-2.8 2.8 2.8',
);
export const WifiOutlineIcon = createPlainIcon(
  32,
  32,
  'M16 25v.01M11.5 20.4a6.4 6.4 0 0 1 9 0M7.2 16a12.5 12.5 0 0 1 17.6 0M3 11.7a18.4 18.4 0 0 1 26 0',
);
/**
 * Nearly WifiOutlineIcon at three quarters of its scale: the inner arc's radius of 6.4 becomes
 * 4.8.
 */
export const WifiIcon = createPlainIcon(
  24,
  24,
  'M12 18.8v.01M8.6 15.4a4.8 4.8 0 0 1 6.8 0M5.4 12.1a9.4 9.4 0 0 1 13.2 0M2.2 8.8a13.9 13.9 0 0 1 19.6 0',
);
