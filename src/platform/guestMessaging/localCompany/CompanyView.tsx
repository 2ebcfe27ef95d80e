import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';
import { getPageLanguage } from '@/platform/locales/setPageLanguage';
import { WebView } from '@/platform/webView/WebView';

import type { ViewNotice } from './notices';

const english = { close: 'Close', failed: 'The hotel can’t be reached right now.', retry: 'Try Again' };
const german = { close: 'Schließen', failed: 'Das Hotel ist gerade nicht erreichbar.', retry: 'Erneut versuchen' };

interface CompanyViewProps {
  name: string;
  stay: Record<string, string>;
  onDismiss: () => void;
  onNotice?: (notice: ViewNotice) => void;
  /** The app has a button of its own there. */
  isWithoutCloseButton?: boolean;
}

/** One of the vendor's views: a page of the local company, and the way out, also while the page is late or missing. */
export function CompanyView({ name, stay, onDismiss, onNotice, isWithoutCloseButton }: CompanyViewProps) {
  const { top } = useSafeAreaInsets();
  const [progress, setProgress] = useState<'loading' | 'shown' | 'failed'>('loading');
  const language = getPageLanguage();
  const texts = language.startsWith('de') ? german : english;
  const fail = () => setProgress('failed');
  const query = new URLSearchParams({ ...stay, language, top: String(top) }).toString();

  const receive = (text: string) => {
    const notice = JSON.parse(text) as ViewNotice;
    if (notice.kind === 'dismiss') onDismiss();
    else onNotice?.(notice);
  };

  return (
    <View style={styles.view}>
      {!isWithoutCloseButton && (
        <Pressable
          accessibilityLabel={texts.close}
          accessibilityRole="button"
          hitSlop={4}
          onPress={onDismiss}
          style={[styles.close, { top: top + 8 }]}
        >
          <View style={[styles.stroke, { transform: [{ rotate: '45deg' }] }]} />
          <View style={[styles.stroke, { transform: [{ rotate: '-45deg' }] }]} />
        </Pressable>
      )}
      {progress === 'failed' ? (
        <View style={styles.notice}>
          <Text style={styles.text}>{texts.failed}</Text>
          <Pressable accessibilityRole="button" onPress={() => setProgress('loading')} style={styles.retry}>
            <Text style={styles.link}>{texts.retry}</Text>
          </Pressable>
        </View>
      ) : (
        <WebView
          onError={fail}
          onHttpError={fail}
          onLoadEnd={() => setProgress((now) => (now === 'loading' ? 'shown' : now))}
          onMessage={({ nativeEvent: { data } }) => receive(data)}
          source={{ uri: `${getLocalCompanyAddress()}/guest-messaging/views/${name}?${query}` }}
          style={styles.view}
        />
      )}
      {progress === 'loading' && <ActivityIndicator color="#002d72" style={[styles.notice, styles.spinner]} />}
    </View>
  );
}

const font = { color: '#333333', fontFamily: 'Montserrat', fontSize: 16, lineHeight: 24 };

const styles = StyleSheet.create({
  view: { backgroundColor: '#ffffff', flex: 1 },
  close: {
    alignItems: 'center',
    backgroundColor: '#ffffffe6',
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    position: 'absolute',
    right: 16,
    width: 40,
    zIndex: 1,
  },
  stroke: { backgroundColor: '#333333', borderRadius: 1, height: 2, position: 'absolute', width: 18 },
  notice: { alignItems: 'center', flex: 1, gap: 8, justifyContent: 'center', padding: 32 },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  text: { ...font, textAlign: 'center' },
  retry: { justifyContent: 'center', minHeight: 44 },
  link: { ...font, color: '#002d72', fontWeight: '600' },
});
