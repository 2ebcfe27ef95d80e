import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

/** A list that scrolls inside a sheet without moving the sheet: with the arrow keys too, hence the tab stop. */
export function ZANDBottomSheetFlatList<Item>(props: ComponentProps<typeof BottomSheetFlatList<Item>>) {
  return <BottomSheetFlatList bounces showsVerticalScrollIndicator={false} tabIndex={0} {...props} />;
}
