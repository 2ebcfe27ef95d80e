/*
 * Holds the search field's text and carries a choice from it into the booking state. Words come
 * from typing or from the microphone, and voiceText remembers the spoken ones so that a later
 * choice can be told apart as voice or text. selectDestination is the one way out: it reports the
 * choice, stores the destination with how it was found, and then leaves the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { createIconClickDataEvent } from '@/analytics/events/clickEvents';
import { createSearchQuerySelectionData } from '@/analytics/events/searchEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import type { PlacePrediction } from '@/services/places/types';
import { useAppDispatch } from '@/store/hooks';
import { setDestination, setSearchType, setUsedCurrentLocationForSearch } from '@/store/slices/bookingSlice';

import {
  destinationFromPlacePrediction,
  parseCurrentLocationPlaceId,
} from '@/screens/search/shared/destination/placeIds';
import { useLeaveSearch } from './useLeaveSearch';
import { useSpeechToText } from './useSpeechToText';

export function useSearchFocusScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.SearchFocus>>();
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  const leaveSearch = useLeaveSearch();
  const { start, stop, isListening } = useSpeechToText();
  const form = useForm({ defaultValues: { searchTerm: '' } });
  const searchTerm = useWatch({ control: form.control, name: 'searchTerm' });
  /** What the guest said last: a choice made with just these words in the field was made by voice. */
  const voiceText = useRef('');

  // Remembers the words before they enter the field, so that the two are equal until the guest
  // edits them.
  const takeSpokenText = (text: string) => {
    voiceText.current = text;
    form.setValue('searchTerm', text);
    dispatch(setDestination({ description: text, mainText: '', secondaryText: '' }));
    dispatch(setUsedCurrentLocationForSearch(false));
  };

  const micButtonClick = () => {
    // The microphone acts only on an empty field.
    if (searchTerm) return;
    if (isListening) {
      stop();
      return;
    }
    dispatchEvent(createIconClickDataEvent('Microphone', 'Search Widget'));
    // Forgets the last sentence, so that a new attempt that hears nothing leaves no voice mark
    // behind.
    voiceText.current = '';
    void start(takeSpokenText);
  };

  const hasAutoStarted = useRef(false);
  // Lets the effect call the latest micButtonClick without running again each time that function
  // is remade.
  const startAtOnce = useEffectEvent(micButtonClick);
  useEffect(() => {
    // The ref lets the microphone start by itself once per mounted screen, even if the parameter
    // is set again.
    if (!params?.autoStartVoice || hasAutoStarted.current) return;
    hasAutoStarted.current = true;
    startAtOnce();
  }, [params?.autoStartVoice]);

  const selectDestination = (prediction: PlacePrediction) => {
    // Heard "Rome" and left alone, the choice is by voice; edited to "Rome centre", it is by text.
    // The first test keeps an empty field from matching an empty voiceText.
    const isSpoken = voiceText.current !== '' && voiceText.current === searchTerm;
    dispatchEvent(createSearchQuerySelectionData(prediction.description, isSpoken ? 'Voice' : 'Text', searchTerm));
    dispatch(setDestination(destinationFromPlacePrediction(prediction)));
    dispatch(setUsedCurrentLocationForSearch(parseCurrentLocationPlaceId(prediction.place_id) !== undefined));
    dispatch(setSearchType(isSpoken ? 'voice' : 'text'));
    leaveSearch();
  };

  return { form, searchTerm, isListening, micButtonClick, selectDestination };
}
