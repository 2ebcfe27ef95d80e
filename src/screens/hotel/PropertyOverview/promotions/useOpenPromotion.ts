import { useState } from 'react';

import { handleDeepLinkUrl } from '@/deeplinks/handling/handleDeepLinkUrl';

/** Every promotion of the page opens its link here. Who then doesn't sign in stays with the hotel. */
export function useOpenPromotion() {
  const [isOpening, setIsOpening] = useState(false);
  return (address: string): void => {
    if (isOpening) return;
    setIsOpening(true);
    void handleDeepLinkUrl(address, { onAuthCancelled: () => undefined }).then(() => setIsOpening(false));
  };
}
