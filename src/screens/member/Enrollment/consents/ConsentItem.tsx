/*
 * Shows one consent as a row, with the title and an optional description beside a checkbox. Both
 * texts may hold markup, which useRenderHtmlText turns into styled text, while the checkbox's
 * label is made from the same title by toPlainText. The box holds no tick of its own: it shows the
 * policy's status and reports presses through onPress.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDCheckbox } from '@/components/forms/choice/ZANDCheckbox';
import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { toPlainText } from '@/content/markup/toPlainText';
import type { LegalCopyItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { EnrollmentIds } from '../EnrollmentIds';

interface ConsentItemProps {
  /**
   * Its checkboxStatus counts as given only when it is exactly true, so a missing one shows an
   * empty box.
   */
  policy: LegalCopyItem;
  onPress: () => void;
  /**
   * Gets the words of the link and not its address, for example "privacy notice". It is passed on
   * for the description only.
   */
  onLinkPress: (linkText: string) => void;
  disabled: boolean;
  testID: string;
}

/** One consent, word for word as it is recorded, with its box. */
export function ConsentItem({ policy, onPress, onLinkPress, disabled, testID }: ConsentItemProps) {
  const { t } = useLocale();
  const renderHtmlText = useRenderHtmlText();
  const description = policy.description?.html;
  // A required policy named "<b>Programme terms</b>" gives "<b>Programme terms</b> (Required)",
  // and its box is labelled "Programme terms (Required) checkbox". A missing name becomes an empty
  // string, as the template would otherwise print "undefined".
  const title = `${policy.name?.html ?? ''}${policy.makeItRequired ? ` (${t('common.required')})` : ''}`;
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.texts}>
        <ZANDText style={styles.title}>{renderHtmlText(title, styles.title, styles.link)}</ZANDText>
        {description ? (
          <ZANDText style={styles.description}>
            {renderHtmlText(
              description,
              styles.description,
              styles.link,
              EnrollmentIds.communicationPreferencesContainerItemTextLink,
              onLinkPress,
            )}
          </ZANDText>
        ) : null}
      </View>
      <ZANDCheckbox
        accessibilityLabel={`${toPlainText(title)} ${t('common.checkbox')}`}
        disabled={disabled}
        onPress={onPress}
        selected={policy.checkboxStatus === true}
        whiteBackground={!disabled}
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.base },
  texts: { flex: 1, gap: spacing.xs },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.note },
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link },
});
