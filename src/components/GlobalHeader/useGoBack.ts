import { useNavigation } from '@react-navigation/native';

/** Leaves the screen, where there is one to go back to. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
}
