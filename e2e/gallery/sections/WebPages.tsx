import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { WebViewHandle } from '@/platform/webView/types';

import { State } from '../State';

/** `&address=` shows a page of the local company instead. */
const address = new URLSearchParams(window.location.search).get('address');
const ownPage = {
  html: `<!doctype html><html lang="en"><head><title>Terms</title></head><body style="font-family: sans-serif"><section>
<h1>Terms</h1>
<button onclick="ReactNativeWebView.postMessage('accepted ' + sessionStorage.getItem('before'))">Accept</button>
<a href="https://zandoro.example/terms">The whole text</a>
<p id="answer"></p>
<script>
addEventListener('message', (event) => { document.getElementById('answer').textContent = event.data; });
</script>
</section></body></html>`,
};

export function WebPages() {
  const [message, setMessage] = useState('');
  const view = useRef<WebViewHandle>(null);
  return (
    <State name="A page of the app's own" style={styles.column}>
      <View style={styles.page}>
        <ZANDWebView
          injectedJavaScript="document.querySelector('h1').textContent += ' of use';"
          injectedJavaScriptBeforeContentLoaded="sessionStorage.setItem('before', 'first');"
          onMessage={({ nativeEvent }) => setMessage(nativeEvent.data)}
          ref={view}
          source={address ? { uri: window.location.origin + address } : ownPage}
          testID="page"
        />
      </View>
      <ZANDText testID="message">{message}</ZANDText>
      <ZANDButton label="Thank the page" onPress={() => view.current?.postMessage('Thank you')} />
    </State>
  );
}

const styles = StyleSheet.create({
  column: { gap: theme.spacing.md },
  page: { backgroundColor: theme.color.background.default.lightest, height: 240 },
});
