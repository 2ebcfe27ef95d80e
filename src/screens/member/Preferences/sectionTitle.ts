import { theme } from '@/components/theme/theme';

export const sectionTitle = {
  ...theme.typography.fonts.light.normal,
  color: theme.color.foreground.default.primary,
  fontSize: theme.typography.fontSizes.xxl,
};
