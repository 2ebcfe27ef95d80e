import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenOptions } from '@/navigation/screenOptions';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { moveScreenReaderTo } from '@/platform/screenReader/moveScreenReaderTo';

import { HeaderButtonRef } from './HeaderButton';
import { HeaderLeft } from './HeaderLeft';
import { HeaderRight } from './HeaderRight';
import { styles } from './styles';

const SCREEN_READER_DELAY_MS = 100;

/** The one header above every stack screen that shows one. Screens choose its parts through their options. */
export function GlobalHeader({ back, options }: Pick<NativeStackHeaderProps, 'back' | 'options'>) {
  const { top } = useSafeAreaInsets();
  const left = useRef<View>(null);
  const header = options as ScreenOptions;
  const hasWords = header.headerLeftPreset === 'closeText' || header.headerRightPreset === 'textButton';
  const isRightEmpty = !header.headerRight && !header.headerRightPreset;

  useEffect(() => {
    const timer = setTimeout(() => left.current && moveScreenReaderTo(left.current), SCREEN_READER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.header, { paddingTop: Math.max(top, theme.spacing.sm) }]}>
      <View style={styles.row}>
        <View style={[styles.side, styles.atLeft, hasWords && styles.wide]}>
          <HeaderButtonRef value={left}>
            <HeaderLeft canGoBack={back !== undefined} options={header} />
          </HeaderButtonRef>
        </View>
        <View style={styles.middle}>
          {header.title ? (
            <ZANDText
              accessibilityRole="header"
              numberOfLines={1}
              style={header.subtitle ? styles.titleAboveSubtitle : styles.title}
            >
              {header.title}
            </ZANDText>
          ) : null}
          {header.subtitle ? (
            <ZANDText numberOfLines={1} style={styles.subtitle}>
              {header.subtitle}
            </ZANDText>
          ) : null}
        </View>
        <View style={[styles.side, styles.atRight, hasWords && styles.wide, isRightEmpty && styles.empty]}>
          <HeaderRight options={header} />
        </View>
      </View>
    </View>
  );
}
