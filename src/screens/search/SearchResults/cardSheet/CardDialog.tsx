import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';

interface CardDialogProps {
  label: string;
  onClose: () => void;
  children: ReactNode;
}

/** While a hotel's card lies over the map, the map is out of reach for keyboards and screen readers: the card is next. */
export function CardDialog({ label, onClose, children }: CardDialogProps) {
  const ref = useDialogBehavior(onClose, label);
  return (
    <View ref={ref} role="dialog" tabIndex={-1}>
      {children}
    </View>
  );
}
