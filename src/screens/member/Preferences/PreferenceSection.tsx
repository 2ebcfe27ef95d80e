/*
 * Lays out one block of saved choices: a title with its description, the children, an edit link
 * and a divider. It changes nothing itself; pressing the link calls the owner's onEdit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { sectionTitle } from './sectionTitle';

interface PreferenceSectionProps {
  title: string;
  description: string;
  onEdit: () => void;
  /** The saved choices. */
  children: ReactNode;
  /**
   * Also the stem for the id of the link: "x" gives "x-edit-button". Without it the link has no id
   * either.
   */
  testID?: string;
}

/** Choices that belong together, with the way to change them. */
export function PreferenceSection({ title, description, onEdit, children, testID }: PreferenceSectionProps) {
  // Several sections share the same word on their links, so the spoken label adds the title to
  // tell them apart.
  const { t } = useLocale();
  return (
    <View style={styles.section} testID={testID}>
      <View style={styles.heading}>
        <ZANDText accessibilityRole="header" style={sectionTitle}>
          {title}
        </ZANDText>
        <ZANDText style={styles.description}>{description}</ZANDText>
      </View>
      {children}
      <ZANDTextLink
        accessibilityLabel={`${t('preferences.edit')}: ${title}`}
        containerStyle={styles.edit}
        label={t('preferences.edit')}
        onPress={onEdit}
        testID={testID && `${testID}-edit-button`}
      />
      <ZANDDivider marginVertical={theme.spacing.md} />
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The link keeps a touch area of at least 44 by 44, and its negative margin takes back some of the
 * height this adds.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.base },
  heading: { gap: spacing.xs },
  description: {
    color: color.foreground.default.tertiary,
    ...typography.text.body,
  },
  edit: {
    alignSelf: 'flex-start',
    justifyContent: 'flex-start',
    marginVertical: -spacing.sm,
    minHeight: 44,
    minWidth: 44,
  },
});
