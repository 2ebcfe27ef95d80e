import { settings } from '@/platform/settings/settings';

/**
 * The local hotel company serves every built page itself, whatever its port. While the app is being written, the page
 * comes from the development server, and a build setting tells where the company is.
 */
export function getLocalCompanyAddress(): string {
  if (!__DEV__) return window.location.origin;
  return settings.mockServerAddress || `http://${window.location.hostname}:8080`;
}
