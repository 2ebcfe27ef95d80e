import { useImperativeHandle, useState } from 'react';

import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';
import { WebView } from '@/platform/webView/WebView';

import type { AdWidgetProps } from './types';

/** The local company's ad. Its page tells how high it is, and at last that it has no height any more. */
export function AdWidget({ ref, onAdShow }: AdWidgetProps) {
  const [order, setOrder] = useState<string>();
  const [height, setHeight] = useState(0);
  useImperativeHandle(ref, () => ({
    setParameters: (parameters) => setOrder(new URLSearchParams(parameters).toString()),
  }));
  if (order === undefined) return null;
  return (
    <WebView
      onHttpError={() => onAdShow(false)}
      onMessage={({ nativeEvent: { data } }) => {
        setHeight(Number(data));
        if (Number(data) > 0) onAdShow(true);
      }}
      source={{ uri: `${getLocalCompanyAddress()}/advertising`, method: 'POST', body: order }}
      // The page is of no use until it has told its height: a partner out of reach leaves only an error there.
      style={{ height, overflow: 'hidden' }}
    />
  );
}
