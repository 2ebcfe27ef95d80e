import { theme } from '@/components/theme/theme';

const { global } = theme;

/** What a colour says: the theme's yellow is too light for white text. */
export const debugColors = {
  green: { backgroundColor: global.green500, color: global.white['100%'] },
  orange: { backgroundColor: '#b85c00', color: global.white['100%'] },
  red: { backgroundColor: global.red500, color: global.white['100%'] },
  lightGrey: { backgroundColor: global.gamma300, color: global.gamma900 },
  darkGrey: { backgroundColor: global.gamma700, color: global.white['100%'] },
  blue: { backgroundColor: theme.color.container.brand.highlight, color: global.white['100%'] },
} as const;
