/*
 * Draws one consent as a checkbox row with its description, and whatever children it gets, below.
 * The name picks the texts and is handed back by onToggle, so one handler can serve several
 * options. The tick is not kept here: it changes when the parent passes another isChecked.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckboxRow } from '@/components/forms/choice/CheckboxRow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import type { Consent } from './consents';

interface ConsentOptionProps {
  name: Consent;
  isChecked: boolean;
  onToggle: (name: Consent) => void;
  testID: string;
  /** More that the member agrees to. */
  children?: ReactNode;
}

/** A box to tick, and under it what ticking it means. */
export function ConsentOption({ name, isChecked, onToggle, testID, children }: ConsentOptionProps) {
  const { t } = useLocale();
  // A consent added to consentCodes needs a label and a description under this key.
  const label = t(`preferences.marketing.edit.notifications.${name}.label`);
  return (
    <View style={styles.option}>
      <CheckboxRow accessibilityLabel={label} isSelected={isChecked} onPress={() => onToggle(name)} testID={testID}>
        <ZANDText style={styles.label}>{label}</ZANDText>
      </CheckboxRow>
      <ZANDText style={consentText}>{t(`preferences.marketing.edit.notifications.${name}.description`)}</ZANDText>
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * Shared with the sheet, so that its legal text and disclaimer look like the descriptions here.
 */
export const consentText = {
  color: color.foreground.default.tertiary,
  fontSize: typography.fontSizes.md,
  lineHeight: spacing.lg,
};

const styles = StyleSheet.create({
  option: { gap: spacing.sm, marginBottom: spacing.base },
  label: {
    ...typography.text.label,
    color: color.foreground.default.secondary,
  },
});
