import { useState } from 'react';

import { getAssetAddress } from '@/platform/assets/getAssetAddress';

import type { TabIcon } from './types';

/** For the browser's bar only. */
export function TabPicture({ icon, spare }: { icon: TabIcon; spare: TabIcon }) {
  const address = getAssetAddress(icon);
  const [failed, setFailed] = useState<string>();
  return (
    <img
      alt=""
      // Else the icons would come a moment after their words whenever a screen above the tabs closes.
      decoding="sync"
      onError={() => setFailed(address)}
      src={address === failed ? getAssetAddress(spare) : address}
      style={style}
    />
  );
}

const style = { height: 24, objectFit: 'contain', width: 24 } as const;
