/*
 * Lays out the SMS terms between a header and a footer that stay in place while the text scrolls.
 * The component keeps no state of its own: useSmsTermsScreen supplies the terms and the accept
 * action, which stores the consent and then leaves the screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { BackButton } from '@/components/GlobalHeader/BackButton';
import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { Show } from '@/components/Show/Show';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useSmsTermsScreen } from './useSmsTermsScreen';

/** What a guest agrees to before the hotel and the guest write to each other. */
export function SmsTermsScreen() {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const renderHtmlText = useRenderHtmlText();
  // The terms are undefined until the legal copy has arrived. JSX children are evaluated before
  // Show receives them, so renderHtmlText is called with undefined during loading too.
  const { terms, isLoading, accept, isAccepting } = useSmsTermsScreen();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <View style={styles.side}>
          <BackButton />
        </View>
        <ZANDText accessibilityRole="header" adjustsFontSizeToFit numberOfLines={1} style={styles.title}>
          {t('stays.inStays.smsTerms.title')}
        </ZANDText>
        <View style={styles.side} />
      </View>
      <ScrollView contentContainerStyle={styles.terms} style={styles.scroll}>
        <Show when={!isLoading}>
          <ZANDText style={styles.text}>
            {renderHtmlText(terms, styles.text, styles.link, undefined, undefined, true)}
          </ZANDText>
        </Show>
      </ScrollView>
      <View style={styles.footer}>
        <ZANDButton disabled={isAccepting} label={t('stays.inStays.smsTerms.acceptCta')} onPress={accept} />
      </View>
    </View>
  );
}

/**
 * Stands below the component but is ready in time, since the styles are read on render and not
 * while the module loads.
 */
const { color, spacing, typography } = theme;

/**
 * The title takes the space between two sides of 32 each. The right one is empty and only balances
 * the back button, so without it the title would sit off centre. The scroll area takes the
 * remaining height, which keeps the footer at the bottom however short the terms are.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest, flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', minHeight: 44, paddingHorizontal: spacing.md },
  side: { width: 32 },
  title: {
    ...typography.text.label,
    color: color.foreground.default.primary,
    flex: 1,
    textAlign: 'center',
  },
  scroll: { flex: 1 },
  terms: { ...formColumn, padding: spacing.base },
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base, lineHeight: 24 },
  link: { color: color.foreground.brand.highlight },
  footer: { ...formColumn, padding: spacing.base },
});
