import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

import { removeBanners, showBanner } from './banner/banner';
import type { PushMessage } from './types';

let member: string | null = null;
let connection: EventSource | undefined;
const listeners = new Set<(message: PushMessage) => void>();

function show(message: PushMessage): void {
  showBanner(message, () => listeners.forEach((report) => report(message)));
}

/** The company reaches the page for as long as the connection lasts. Who was here before gets nothing more. */
export function receivePushesFor(memberNumber: string | null): void {
  if (memberNumber === member) return;
  member = memberNumber;
  connection?.close();
  removeBanners();
  if (memberNumber === null) return;
  connection = new EventSource(`${getLocalCompanyAddress()}/mock/push?member=${encodeURIComponent(memberNumber)}`);
  connection.addEventListener('message', ({ data }: MessageEvent<string>) => show(JSON.parse(data) as PushMessage));
}

export function subscribeToTappedMessages(onTap: (message: PushMessage) => void): () => void {
  listeners.add(onTap);
  return () => void listeners.delete(onTap);
}
