/*
 * Draws the icon button that starts sharing; what a press does is left to the caller's onPress.
 */
import { StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

/**
 * The button holds an icon and no text, so the translated label and hint are what tell a screen
 * reader its purpose.
 */
export function ShareButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <ZANDButton
      accessibilityHint={t('book.searchResults.shareButtonHint')}
      accessibilityLabel={t('book.searchResults.shareButton')}
      hitSlop={theme.spacing.xs}
      onPress={onPress}
      style={styles.button}
      testID={SearchResultsIds.searchResultsHeaderShareButton}
      variant="icon"
    >
      <ZANDIcons height={18} icon="share" stroke={theme.color.foreground.brand.primary} width={18} />
    </ZANDButton>
  );
}

/**
 * The 18-point icon is centred in a 40-point box, which leaves 11 points on either side.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', height: 40, justifyContent: 'center', width: 40 },
});
