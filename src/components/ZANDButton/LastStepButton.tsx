import { useHasBeenSeen } from '@/navigation/useHasBeenSeen';

import { ZANDButton, type ZANDButtonProps } from './ZANDButton';

/**
 * For what can't be taken back, such as an order. The page before may have had a button in the same place, and its guest
 * presses twice: so this one can't be pressed in the first second in which it is seen, though it looks as ever.
 */
export function LastStepButton({ disabled, disabledCustomStyle, ...props }: ZANDButtonProps) {
  const hasBeenSeen = useHasBeenSeen();
  return (
    <ZANDButton
      {...props}
      disabled={disabled || !hasBeenSeen}
      disabledCustomStyle={disabled ? disabledCustomStyle : {}}
    />
  );
}
