import { useSearchCriteria } from '@/booking/criteria/useSearchCriteria';

import { DestinationField } from './components/DestinationField';
import { SearchForm } from './shared/SearchForm';
import { useHotelsTab } from './useHotelsTab';
import { useSearchSubmit } from './useSearchSubmit';

/** The hotel search. */
export function HotelsTab() {
  const criteria = useSearchCriteria();
  const { isLoading, ...traces } = useHotelsTab(criteria);
  const { isEditMode, isSubmitting, handlePrimaryActionPress } = useSearchSubmit(criteria, traces);
  const { description } = criteria.destination;
  return (
    <SearchForm
      destinationField={<DestinationField isEditMode={isEditMode} value={description} />}
      isEditMode={isEditMode}
      isPointsSwitchDisabled={isLoading}
      isSubmitDisabled={!description.trim() || isLoading || isSubmitting}
      onSubmit={handlePrimaryActionPress}
    />
  );
}
