import { appPlatform, getAppVersion, getBuildNumber, getDeviceInfo } from '@/platform/appInfo/appInfo';
import { getWebViewUserAgent } from '@/platform/appInfo/webViewUserAgent';

/** How the company's hosts know the app: the web view's own name followed by the app's. */
export async function getUserAgent(): Promise<string> {
  const webView = await getWebViewUserAgent().catch(() => null);
  return [webView, getProductToken()].filter(Boolean).join(' / ');
}

function getProductToken(): string {
  const system = `${appPlatform} ${getDeviceInfo().osVersion || '0'}`;
  return `ZandoroRewards/${getAppVersion() || '0.0.0'} (${system}; Build/${getBuildNumber() || '0'})`;
}
