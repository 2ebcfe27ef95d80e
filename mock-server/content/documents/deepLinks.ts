import { bundledConfig } from '@/deeplinks/configuration/bundledConfig';

/** Which web addresses open which screens of the app. */
export const describeDeepLinks = () => ({
  'deep-linking-mobile-config': { ...bundledConfig, lastUpdatedBy: 'Local company' },
});
