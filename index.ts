import '@/platform/setUp/setUp';
import 'react-native-reanimated';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { Root } from '@/app/Root';
import { isTest } from '@/services/mocks/launchFlags';

if (isTest) LogBox.ignoreAllLogs();

registerRootComponent(Root);
