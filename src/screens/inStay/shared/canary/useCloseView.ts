import { useNavigation } from '@react-navigation/native';

/** Closes the screen once, however often the view in it says that it has ended. */
export function useCloseView() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
