import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Turns true when the guest first comes to the calling screen: a link puts some below the one that it opens. */
export function useHasBeenInFront(): boolean {
  const navigation = useNavigation();
  const [hasBeenInFront, setHasBeenInFront] = useState(() => navigation.isFocused());
  useFocusEffect(useCallback(() => setHasBeenInFront(true), []));
  return hasBeenInFront;
}
