import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';

import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import type { SearchResultProperty } from '@/booking/search/types';

/**
 * The hotel whose pin was pressed, and the sheet with its card. It is looked up anew each time, as its price may still be
 * on the way. Both go when another screen opens, and when the filters leave the hotel out.
 */
export function useMapSelection(properties: readonly SearchResultProperty[]) {
  const sheet = useRef<BottomSheetModal>(null);
  const [selectedCode, setSelectedCode] = useState<string | null>(null);
  const isFocused = useSafeIsFocused();
  const selected = selectedCode === null ? undefined : properties.find(({ hotelCode }) => hotelCode === selectedCode);
  const selectedProperty = (isFocused && selected) || null;
  const mustClose = selectedCode !== null && !selectedProperty;

  useEffect(() => {
    if (mustClose) sheet.current?.dismiss();
  }, [mustClose]);

  return {
    sheet,
    selectedProperty,
    selectPin: ({ hotelCode }: SearchResultProperty) => {
      setSelectedCode(hotelCode);
      sheet.current?.present();
    },
    clearSelection: () => setSelectedCode(null),
  };
}
