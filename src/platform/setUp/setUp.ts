// The phones' own URL can't change an address.
import 'react-native-url-polyfill/auto';
