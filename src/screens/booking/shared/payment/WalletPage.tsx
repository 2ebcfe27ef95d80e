import type { StyleProp, ViewStyle } from 'react-native';

import { readWalletMessage, type WalletMessage } from '@/booking/payment/walletMessages';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import { getHostname } from '@/platform/webView/getHostname';

interface WalletPageProps {
  address: string;
  script: string;
  /** Nothing for words that are no message. */
  onMessage: (message: WalletMessage | undefined) => void;
  onLoadEnd?: () => void;
  /** The page can't be had. */
  onFailure: () => void;
  /** Nobody sees or reaches the page. */
  isUnseen?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The wallet's page. It stays on its own host, and only that host is heard: what it says decides which card pays. */
export function WalletPage({ address, script, onMessage, onFailure, ...props }: WalletPageProps) {
  const isOwn = (url: string) => getHostname(url) === getHostname(address);
  return (
    <ZANDWebView
      {...props}
      injectedJavaScript={script}
      onError={onFailure}
      onHttpError={onFailure}
      onMessage={({ nativeEvent: { url, data } }) => isOwn(url) && onMessage(readWalletMessage(data))}
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => !isTopFrame || isOwn(url)}
      source={{ uri: address }}
    />
  );
}
