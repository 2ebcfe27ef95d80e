import { theme } from '@/components/theme/theme';

const { foreground, container } = theme.color;

/** The colours that icons fall back on. */
export const ink = {
  brand: theme.brand.zan.brand1,
  highlight: container.brand.highlight,
  highlightInverted: container.brand.inverted,
  primary: foreground.default.primary,
  inverted: foreground.default.primaryInverted,
  secondary: foreground.default.secondary,
  quaternary: foreground.default.quaternary,
  disabled: foreground.default.disabled,
};
