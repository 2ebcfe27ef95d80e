/*
 * Joins the sheet and its scrolling list under one name.
 */
import { ZANDBottomSheetFlatList } from './ZANDBottomSheetFlatList';
import { ZANDBottomSheetModal } from './ZANDBottomSheetModal';

export const ZANDBottomSheet = { Modal: ZANDBottomSheetModal, FlatList: ZANDBottomSheetFlatList };
