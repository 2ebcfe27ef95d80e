import type { ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

/** How a field looks. The caller decides: a field neither knows its focus nor whether its value is right. */
export type InputUIState = 'Default' | 'Active' | 'Completed' | 'Error' | 'Disabled' | 'Locked';

interface FieldLook {
  /** Drawn under the box, for fields that have an outline. */
  outline?: ViewStyle;
  box: ViewStyle;
  /** Of the value, or of the placeholder where there is none. */
  textColor: string;
  /** What a display of two lines has of its own. */
  twoLines?: { labelColor: string; box?: ViewStyle };
}

const { background, border, container, foreground } = theme.color;
const { lightest } = background.default;

const makeBox = (backgroundColor: string, borderColor: string): ViewStyle => ({
  backgroundColor,
  borderColor,
  borderWidth: 1,
});

export const fieldLooks: Record<InputUIState, FieldLook> = {
  Default: {
    outline: makeBox(lightest, border.default.subtle),
    box: { backgroundColor: lightest },
    textColor: foreground.default.tertiary,
  },
  Active: { box: makeBox(lightest, foreground.default.tertiary), textColor: foreground.default.primary },
  Completed: {
    outline: { borderColor: border.default.subtle, borderWidth: 1 },
    box: { backgroundColor: lightest },
    textColor: foreground.default.primary,
  },
  Error: {
    box: makeBox(lightest, foreground.system.error),
    textColor: foreground.system.error,
    twoLines: { labelColor: foreground.system.error },
  },
  Disabled: {
    box: makeBox(container.default.subtle, foreground.default.disabled),
    textColor: foreground.default.disabled,
    twoLines: {
      labelColor: foreground.default.disabled,
      box: { backgroundColor: container.default.lightest },
    },
  },
  Locked: {
    box: makeBox(background.default.subtle, border.default.subtle),
    textColor: foreground.default.secondary,
    twoLines: {
      labelColor: foreground.default.secondary,
      box: { backgroundColor: container.default.lightest },
    },
  },
};
