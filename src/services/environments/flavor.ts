import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { settings } from '@/platform/settings/settings';

/** The build's flavour: "prod" talks to the company's backends, "mock" to the local hotel company. */
export interface AppFlavor {
  variant: string;
  name: string;
  apiBaseUrl: string;
  isProduction: boolean;
  isDevelopment: boolean;
}

export function getAppFlavor(): AppFlavor {
  const extras = getBuildExtras();
  const variant = extras.appVariant || 'prod';
  return {
    variant,
    name: extras.flavorName || 'Production',
    apiBaseUrl: extras.apiBaseUrl || settings.companyAddress,
    isProduction: variant === 'prod',
    isDevelopment: variant !== 'prod',
  };
}

export const appFlavor = getAppFlavor();

export const isFlavor = (variant: string): boolean => appFlavor.variant === variant;

/** Offered, not called yet. */
export const getFlavorValue = <T>(map: Partial<Record<string, T>>): T | undefined => map[appFlavor.variant];

export default appFlavor;
