import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';

import { useSafeIsFocused } from '@/app/navigation/useSafeIsFocused';
import type { SearchResultProperty } from '@/booking/search/types';

/** The hotel whose pin was pressed, and the sheet with its card. Both go when another screen opens. */
export function useMapSelection() {
  const sheet = useRef<BottomSheetModal>(null);
  const [selected, setSelected] = useState<SearchResultProperty | null>(null);
  const isFocused = useSafeIsFocused();
  useEffect(() => {
    if (!isFocused) sheet.current?.dismiss();
  }, [isFocused]);
  return {
    sheet,
    selectedProperty: isFocused ? selected : null,
    selectPin: (property: SearchResultProperty) => {
      setSelected(property);
      sheet.current?.present();
    },
    clearSelection: () => setSelected(null),
  };
}
