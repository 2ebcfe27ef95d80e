/*
 * Lays out two independent marketing choices under one instruction, each with a title, a checkbox
 * and a description. State and handlers come from the caller, and each handler receives the new
 * value of its own box.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { ConsentRow } from './ConsentRow';

interface MarketingPreferencesCheckboxesProps {
  subscribeMarketing: boolean;
  subscribeThirdParty: boolean;
  onToggleMarketing: (isChecked: boolean) => void;
  onToggleThirdParty: (isChecked: boolean) => void;
}

/** Who may write to the guest. */
export function MarketingPreferencesCheckboxes(props: MarketingPreferencesCheckboxesProps) {
  const { t } = useLocale();
  return (
    <View style={styles.block} testID={BookingIds.marketingPreferencesContainer}>
      <ZANDText style={styles.instruction}>{t('book.marketingPreferences.instruction')}</ZANDText>
      <MarketingOption
        isChecked={props.subscribeMarketing}
        name="subscribeMarketing"
        onToggle={props.onToggleMarketing}
        testID={BookingIds.marketingSubscribeMarketingCheckbox}
      />
      <MarketingOption
        isChecked={props.subscribeThirdParty}
        name="subscribeThirdParty"
        onToggle={props.onToggleThirdParty}
        testID={BookingIds.marketingSubscribeThirdPartyCheckbox}
      />
    </View>
  );
}

interface MarketingOptionProps {
  /**
   * Also a part of the translation keys, so a new name needs a label and a description in the
   * texts.
   */
  name: 'subscribeMarketing' | 'subscribeThirdParty';
  isChecked: boolean;
  onToggle: (isChecked: boolean) => void;
  testID: string;
}

/**
 * Turns the plain onToggle of the row into one that reports the new value: an unticked box calls
 * it with true.
 */
function MarketingOption({ name, isChecked, onToggle, testID }: MarketingOptionProps) {
  const { t } = useLocale();
  // For subscribeMarketing this reads book.marketingPreferences.subscribeMarketing.label. It
  // serves as the visible title and as the spoken label, and is heard once, because the row hides
  // its title from screen readers.
  const label = t(`book.marketingPreferences.${name}.label`);
  // The description stands outside the row, so pressing it doesn't toggle the box, while pressing
  // the title does.
  return (
    <View style={styles.option}>
      <ConsentRow
        accessibilityLabel={label}
        checkboxTestID={testID}
        isChecked={isChecked}
        isTextPressable
        onToggle={() => onToggle(!isChecked)}
        title={label}
      />
      <ZANDText style={styles.description}>{t(`book.marketingPreferences.${name}.description`)}</ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  block: { gap: spacing.base },
  instruction: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.xl,
  },
  option: { gap: spacing.sm },
  description: {
    color: color.foreground.default.tertiary,
    fontSize: typography.fontSizes.subtitle,
    lineHeight: spacing.base,
  },
});
