/*
 * Chooses once, while loading, between the local company and the real network.
 */
import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { companyEvents } from './companyEvents';
import { edgeNetwork } from './edgeNetwork';

export const experiencePlatform = getBuildExtras().appVariant === 'mock' ? companyEvents : edgeNetwork;
