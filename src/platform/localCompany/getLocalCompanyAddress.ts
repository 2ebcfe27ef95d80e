import { getDevelopmentServer } from '@/platform/appInfo/buildExtras';

const port = 8080;
const emulatorsName = '10.0.2.2';

/** The local hotel company runs on the development machine, which an Android emulator knows by a fixed address. */
export function getLocalCompanyAddress(): string {
  const host = getDevelopmentServer()?.split(':')[0] || emulatorsName;
  return `http://${host}:${port}`;
}
