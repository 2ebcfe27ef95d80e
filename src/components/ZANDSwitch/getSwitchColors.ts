/*
 * Picks the colours of track, thumb and the overlay on the thumb. Disabled is tested first and
 * outranks the rest, so on and off share the same colours then; otherwise value decides the track
 * and a press decides the overlay.
 */
import { theme } from '@/components/theme/theme';

const { container, foreground } = theme.color;

interface SwitchState {
  value: boolean;
  disabled: boolean;
  isPressed: boolean;
}

/** A disabled switch looks disabled even while it is held. */
export function getSwitchColors({ value, disabled, isPressed }: SwitchState) {
  if (disabled) {
    return { track: container.default.disabled, thumb: foreground.default.quaternary, overlay: 'transparent' };
  }
  return {
    track: value ? container.brand.primary : foreground.default.disabled,
    thumb: foreground.default.primaryInverted,
    overlay: isPressed ? container.default.midtonePressed : 'transparent',
  };
}
