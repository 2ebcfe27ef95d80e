import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { ErrorBoundaryIds } from './ErrorBoundaryIds';

interface Props {
  hasBackLink?: boolean;
  onGoHome: () => void;
  onTryAgain: () => void;
}

export function ErrorBoundaryFallback({ hasBackLink, onGoHome, onTryAgain }: Props) {
  const { t } = useLocale();
  const { bottom, top } = useSafeAreaInsets();
  const navigation = useContext(NavigationContext); // sheets stand outside it
  const canGoBack = hasBackLink && navigation && navigation.getState().index > 0;
  return (
    <View
      style={[styles.panel, { paddingBottom: bottom + spacing.lg, paddingTop: top + spacing.lg }]}
      testID={ErrorBoundaryIds.errorBoundaryContainer}
    >
      <View style={styles.texts}>
        <ZANDText accessibilityRole="header" style={styles.title} testID={ErrorBoundaryIds.errorBoundaryTitle}>
          {t('errorBoundary.title')}
        </ZANDText>
        <ZANDText style={styles.message} testID={ErrorBoundaryIds.errorBoundaryMessage}>
          {t('errorBoundary.message')}
        </ZANDText>
      </View>
      <ZANDButton
        buttonStyle={styles.button}
        fullWidth
        label={t('errorBoundary.tryAgainCta')}
        onPress={onTryAgain}
        testID={ErrorBoundaryIds.errorBoundaryTryAgainCta}
        textStyle={styles.buttonText}
      />
      {canGoBack && (
        <ZANDTextLink
          label={t('common.back')}
          onPress={() => navigation.goBack()}
          textColor={color.foreground.brand.linkInverted}
        />
      )}
      <ZANDTextLink
        label={t('errorBoundary.goHomeLink')}
        onPress={onGoHome}
        testID={ErrorBoundaryIds.errorBoundaryGoHomeLink}
        textColor={color.foreground.brand.linkInverted}
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: {
    backgroundColor: color.background.brand.primary,
    flex: 1,
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
  },
  texts: { alignItems: 'center', flex: 1, gap: spacing.md, justifyContent: 'center' },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes['4xxl'],
    textAlign: 'center',
  },
  message: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.base,
    lineHeight: 22,
    textAlign: 'center',
  },
  button: { backgroundColor: color.background.default.lightest },
  buttonText: { color: color.foreground.brand.link },
});
