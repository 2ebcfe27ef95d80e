import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';

let dismissAll = () => {};

/** Sheets lie above every screen, also above one that opens later. */
export const closeSheets = () => dismissAll();

/** Only components reach the open sheets: this one lends its reach to `closeSheets`. */
export function useSheetClosing(): void {
  const sheets = useBottomSheetModal();
  useEffect(() => {
    dismissAll = sheets.dismissAll;
  }, [sheets]);
}
