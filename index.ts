import 'react-native-reanimated';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { Root } from '@/app/Root';
import { setUp } from '@/platform/setUp/setUp';
import { isTest } from '@/services/environments/launchFlags';

setUp();
if (isTest) LogBox.ignoreAllLogs();

registerRootComponent(Root);
