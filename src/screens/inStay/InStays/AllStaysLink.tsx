/*
 * Draws a centred question with a secondary button below it, both texts taken from the locale;
 * what a press does is left to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

/** The way to every other stay. */
export function AllStaysLink({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <View style={styles.block}>
      <ZANDText style={styles.question}>{t('stays.inStays.lookingForAnotherStay')}</ZANDText>
      <ZANDButton
        label={t('stays.inStays.seeAllStaysButton')}
        onPress={onPress}
        style={styles.button}
        variant="secondary"
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The shared column comes first in the block, so the keys after it win over its own. The automatic
 * bottom margin takes up the free height below the block when its parent is a column.
 */
const styles = StyleSheet.create({
  block: {
    ...formColumn,
    gap: spacing.md,
    marginBottom: 'auto',
    paddingHorizontal: spacing.base,
    paddingTop: spacing['2xl'],
  },
  question: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
    textAlign: 'center',
  },
  button: { height: 44 },
});
