import { enableScreens } from 'react-native-screens';

// Hides covered screens altogether, also from the keyboard and screen readers.
enableScreens();
