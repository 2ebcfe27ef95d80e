import type { AuthPageResult, GetReturnAddress, OpenAuthPage } from './types';

const RETURN_PAGE = '/signed-in.html';
const CLOSED_CHECK_MS = 500;

/** A small page of its own, so that the second window doesn't start the whole app again. */
export const getReturnAddress: GetReturnAddress = () => window.location.origin + RETURN_PAGE;

/** It has a window of its own. */
export const isAboveTheApp: boolean = false;

/** Browsers allow a window right after a press only, so it opens empty and gets its address later. */
export const openAuthPage: OpenAuthPage = async (makeAddress) => {
  const page = window.open('', '_blank', getFeatures());
  if (!page) return { type: 'blocked' };
  try {
    const address = await makeAddress();
    if (page.closed) return { type: 'closed' };
    page.location.replace(address);
    return await waitForReturn(page);
  } finally {
    page.close();
  }
};

function waitForReturn(page: Window): Promise<AuthPageResult> {
  return new Promise((resolve) => {
    const finish = (result: AuthPageResult) => {
      clearInterval(timer);
      window.removeEventListener('message', receive);
      resolve(result);
    };
    const receive = ({ data, origin, source }: MessageEvent<{ signedIn?: unknown } | null>) => {
      if (source !== page || origin !== window.location.origin || typeof data?.signedIn !== 'string') return;
      finish({ type: 'returned', address: data.signedIn });
    };
    window.addEventListener('message', receive);
    const timer = setInterval(() => {
      if (page.closed) finish({ type: 'closed' });
    }, CLOSED_CHECK_MS);
  });
}

/** In the middle of the app's own window. Phones' browsers open a tab instead. */
function getFeatures(): string {
  const width = 460;
  const height = 720;
  const left = Math.round(window.screenX + (window.outerWidth - width) / 2);
  const top = Math.round(window.screenY + (window.outerHeight - height) / 2);
  return `popup,width=${width},height=${height},left=${left},top=${top}`;
}
