import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

import { ZANDBottomSheetModal } from './ZANDBottomSheetModal';

/** A list that scrolls inside a sheet without moving the sheet: with the arrow keys too, hence the tab stop. */
function ZANDBottomSheetFlatList<Item>(props: ComponentProps<typeof BottomSheetFlatList<Item>>) {
  return <BottomSheetFlatList bounces showsVerticalScrollIndicator={false} tabIndex={0} {...props} />;
}

export const ZANDBottomSheet = { Modal: ZANDBottomSheetModal, FlatList: ZANDBottomSheetFlatList };
