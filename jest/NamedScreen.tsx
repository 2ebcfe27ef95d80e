import { useRoute } from '@react-navigation/native';
import { Text } from 'react-native';

/** Stands in for a screen where only its name matters. */
export const NamedScreen = () => <Text accessibilityRole="header">{useRoute().name}</Text>;
