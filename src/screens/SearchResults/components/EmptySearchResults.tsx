/*
 * Fills the results area with a title, an explanation and one or two ways to go on. Texts and
 * actions all come from the caller, so the same layout serves different reasons for an empty
 * result.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { TEST_IDS } from '@/services/mocks/testIds';

/**
 * buttonLabel belongs to onEditSearch in both layouts; the remedy brings a label of its own.
 */
interface EmptySearchResultsProps {
  title: string;
  description: string;
  buttonLabel: string;
  onEditSearch: () => void;
  /** What may help without another search; comes first then. */
  remedy?: { label: string; onPress: () => void };
}

/** Takes the place of the hotels when there are none to show: says why, and leads on. */
export function EmptySearchResults(props: EmptySearchResultsProps) {
  const { title, description, buttonLabel, onEditSearch, remedy } = props;
  // With a remedy, that becomes the button and editing the search shrinks to a link below it.
  // Without one, editing is the only action and gets a secondary button. The polite live region
  // lets Android read the texts out when they change, after whatever is being spoken.
  return (
    <View accessibilityLiveRegion="polite" style={styles.screen} testID={TEST_IDS.search_results_screen_empty_screen}>
      <View style={styles.texts}>
        <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
          {title}
        </ZANDText>
        <ZANDText style={styles.text}>{description}</ZANDText>
      </View>
      {remedy ? (
        <View style={styles.actions}>
          <ZANDButton fullWidth={false} label={remedy.label} onPress={remedy.onPress} style={styles.remedy} />
          <ZANDTextLink label={buttonLabel} onPress={onEditSearch} />
        </View>
      ) : (
        <ZANDButton fullWidth={false} label={buttonLabel} onPress={onEditSearch} variant="secondary" />
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * In the heading, title follows text in the style array, so its larger font size wins while colour
 * and centring stay. The maximum width keeps the lines short on wide screens.
 */
const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: color.background.default.subtle,
    flex: 1,
    gap: spacing['5xl'],
    justifyContent: 'center',
    padding: spacing.xl,
  },
  texts: { gap: spacing.md, maxWidth: 360 },
  text: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
    lineHeight: 20,
    textAlign: 'center',
  },
  title: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.lg },
  actions: { alignItems: 'center', gap: spacing.lg },
  remedy: { paddingHorizontal: spacing['2xl'] },
});
