import { settings } from '@/platform/settings/settings';

import { appPlatform } from '../appInfo/appInfo';

const { androidKey, iosKey } = settings.mapPlatform;

/** Whether this build may show the map platform's maps. */
export const hasMapKey = (appPlatform === 'iOS' ? iosKey : androidKey) !== '';
