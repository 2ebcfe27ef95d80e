import { settings } from '@/platform/settings/settings';

/** Whether this build may show the map platform's maps. */
export const hasMapKey = settings.mapPlatform.key !== '';
