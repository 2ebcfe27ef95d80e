import { appPlatform, getAppVersion } from '@/platform/appInfo/appInfo';
import { postToVendor } from '@/platform/network/postToVendor';
import { settings } from '@/platform/settings/settings';
import { hideSecrets } from './hideSecrets';

export interface ErrorReport {
  message: string;
  stack: string;
  /** Where in the tree of components it happened. */
  componentStack: string;
}

/** What the app calls of the monitoring service. */
export interface ErrorReporting {
  /** The environment under which errors are filed from now on. */
  configure: (environment: string) => void;
  addError: (report: ErrorReport) => Promise<void>;
}

const { applicationId, clientToken, intakeHost } = settings.errorReporting;

let environment = '';

/**
 * The monitoring service's HTTP intake takes errors from phones and browsers alike. Measuring taps and requests, and
 * seeing crashes of native code, would take the service's SDK.
 */
const httpIntake: ErrorReporting = {
  configure(name) {
    environment = name;
  },
  async addError({ message, stack, componentStack }) {
    const report = {
      ddsource: 'react-native',
      service: 'zandoro-guest-app',
      ddtags: `env:${environment},version:${getAppVersion() ?? ''},platform:${appPlatform}`,
      status: 'error',
      message: hideSecrets(message),
      error: { source: 'source', stack: hideSecrets(stack) },
      application: { id: applicationId },
      componentStack,
    };
    await postToVendor(`${intakeHost}/api/v2/logs`, [report], { 'DD-API-KEY': clientToken });
  },
};

/** Absent from a build that has no token for the service. */
export const errorReporting: ErrorReporting | null = clientToken ? httpIntake : null;
