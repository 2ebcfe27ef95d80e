/*
 * Turns the device's location into a place prediction and chooses it as if it had been typed.
 * isLocating is true from the press until getCurrentLocation settles, with or without a place.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

import { useCurrentLocation } from '@/screens/search/shared/destination/useCurrentLocation';
import type { SelectDestination } from './types';

export function usePickCurrentLocation(onSelectDestination: SelectDestination) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { getCurrentLocation } = useCurrentLocation();
  const [isLocating, setIsLocating] = useState(false);

  // Given to getCurrentLocation to call; the focus check keeps the alert from appearing over
  // another screen.
  const tellFailure = () => {
    if (!navigation.isFocused()) return;
    showAlert(t('book.search.section.currentLocation'), t('nativePermissions.location.error.general'));
  };

  const pickCurrentLocation = async () => {
    setIsLocating(true);
    const place = await getCurrentLocation(tellFailure);
    setIsLocating(false);
    // A guest who has left meanwhile has chosen otherwise.
    if (!place || !navigation.isFocused()) return;
    // place_id is passed on unchanged, because selectDestination reads from it whether the current
    // location was used.
    const { description, place_id } = place;
    onSelectDestination({
      description,
      place_id,
      structured_formatting: { main_text: description, secondary_text: '' },
      types: ['current_location'],
    });
  };
  return { isLocating, pickCurrentLocation };
}
