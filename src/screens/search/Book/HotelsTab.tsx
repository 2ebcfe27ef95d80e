import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import { useSearchCriteria } from '@/booking/criteria/useSearchCriteria';

import { DestinationField } from '@/screens/search/shared/searchForm/DestinationField';
import { SearchForm } from '@/screens/search/shared/searchForm/SearchForm';
import { VoiceButton } from '@/screens/search/shared/searchForm/VoiceButton';
import { useHotelsTab } from './useHotelsTab';
import { useSearchSubmit } from './useSearchSubmit';

/** The hotel search. */
export function HotelsTab() {
  const navigation = useNavigation();
  const criteria = useSearchCriteria();
  const { isEditMode, isSubmitting, handlePrimaryActionPress } = useSearchSubmit(criteria, useHotelsTab(criteria));
  const { description } = criteria.destination;
  const comeBack = isEditMode ? { resetToBookOnSelect: false } : undefined;
  return (
    <SearchForm
      destinationField={
        <DestinationField
          onPress={() => navigation.navigate(Screens.SearchFocus, comeBack)}
          rightIcon={
            <VoiceButton
              onPress={() => navigation.navigate(Screens.SearchFocus, { autoStartVoice: true, ...comeBack })}
            />
          }
          value={description}
        />
      }
      isEditMode={isEditMode}
      isSubmitDisabled={!description.trim() || isSubmitting}
      onSubmit={handlePrimaryActionPress}
    />
  );
}
