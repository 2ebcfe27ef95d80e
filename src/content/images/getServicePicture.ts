import { settings } from '@/platform/settings/settings';
import { isFlavor } from '@/services/environments/flavor';
import { getAndroidMockBaseUrl } from '@/services/environments/mockBaseUrl';

const host = isFlavor('mock') ? getAndroidMockBaseUrl() : settings.imageHost;

/** The address of a picture that the company's image service holds under this name. */
export const getServicePicture = (name: string): string => `${host}/is/image/Zandoro/${name}`;

/** The same for a picture that only testers meet. */
export const getSamplePicture = (name: string): string => `${host}/is/image/ZandoroDev/${name}`;
