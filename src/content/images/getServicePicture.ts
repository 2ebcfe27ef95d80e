import { settings } from '@/platform/settings/settings';
import { isFlavor } from '@/services/environments/flavor';
import { getAndroidMockBaseUrl } from '@/services/environments/mockBaseUrl';

const host = isFlavor('mock') ? getAndroidMockBaseUrl() : settings.imageHost;

/** The address of a picture that the company's image service holds under this name. */
export const getServicePicture = (name: string): string => `${host}/is/image/Zandoro/${name}`;
