import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  cancelRoomsSearchEdit,
  endRoomsSearchEdit,
  selectRoomsSearchEdit,
  setSearchCriteria,
} from '@/store/slices/bookingSlice';
import type { SearchCriteria } from '@/store/types/search';

const normalize = (name: string): string => name.trim().toLowerCase();

/** A search that is changed from a hotel's rooms. Until the guest chooses another place it names that hotel. */
export function useRoomsSearchEdit(criteria: SearchCriteria) {
  const dispatch = useAppDispatch();
  const edit = useAppSelector(selectRoomsSearchEdit);
  const isSameHotel =
    edit !== null && normalize(criteria.destination.description) === normalize(edit.propertyDestinationDescription);

  return {
    isEditMode: edit !== null,
    /** Brings back the search as it was. */
    cancelEdit: () => dispatch(cancelRoomsSearchEdit()),
    /** Keeps what was chosen. True for the same hotel, whose rooms come next; false when a new search is to begin. */
    finishEdit: (): boolean => {
      // The place that the hotel was found in stays the search's.
      if (isSameHotel) dispatch(setSearchCriteria({ ...criteria, destination: edit.snapshot.destination }));
      dispatch(endRoomsSearchEdit());
      return isSameHotel;
    },
  };
}
