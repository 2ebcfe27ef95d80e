import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZANDWebView } from '@/components/webView/ZANDWebView';

import { OutageNotificationOverlayIds as Ids } from './OutageNotificationOverlayIds';
import { INJECTED_HEIGHT_SCRIPT, readHeight, writeOutagePage } from './outagePage';

interface OutageMessageProps {
  /** HTML */
  message: string;
  onLinkPress: (url: string) => void;
}

const FIRST_HEIGHT = 60;

/** The notice's text, as high as it is. Its links never open in here. */
export function OutageMessage({ message, onLinkPress }: OutageMessageProps) {
  const [height, setHeight] = useState(FIRST_HEIGHT);
  return (
    <View style={{ height }} testID={Ids.outageMessageContainer}>
      <ZANDWebView
        injectedJavaScript={INJECTED_HEIGHT_SCRIPT}
        onMessage={({ nativeEvent }) => setHeight((current) => readHeight(nativeEvent.data) ?? current)}
        onOpenWindow={onLinkPress}
        onShouldStartLoadWithRequest={({ url }) => {
          const isPage = url === 'about:blank' || url.startsWith('data:');
          if (!isPage) onLinkPress(url);
          return isPage;
        }}
        scrollEnabled={false}
        source={{ html: writeOutagePage(message) }}
        style={styles.page}
        testID={Ids.outageMessageWebview}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
