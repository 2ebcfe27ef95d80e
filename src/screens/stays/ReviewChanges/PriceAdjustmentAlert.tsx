/*
 * Shows a banner that tells by how much a change raises or lowers the price, and opens to a
 * further explanation. The sign of the difference picks the words and its absolute value the
 * amount; one title made of both serves as visible text and as label for screen readers. The
 * accordion keeps the open state and lends it to the header, which reports a press and then
 * toggles.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { useLocale } from '@/content/useLocale';

import { StaysIds } from '../shared/StaysIds';

const TEXTS = 'stays.reviewChanges.priceAlert';

interface PriceAdjustmentAlertProps {
  /** What the stay costs more than before, or less. */
  priceDelta: number;
  currencyCode: string;
  /** Told whether the alert was open before the press. */
  onToggleAnalytics?: (wasExpanded: boolean) => void;
}

/** Says first what guests want to know of a change. */
export function PriceAdjustmentAlert({ priceDelta, currencyCode, onToggleAnalytics }: PriceAdjustmentAlertProps) {
  const { t } = useLocale();
  // Only an exact 0 hides the alert, so the caller has to round: a leftover of a tiny fraction
  // would show an increase of 0.00. The hook above runs before this return, which keeps the order
  // of hooks the same in every render.
  if (priceDelta === 0) return null;
  // The sign is dropped because the title's words already carry it: -30 becomes "decreased" and
  // 30.00 EUR. The replacement touches the first plain space only.
  const amount = formatBookingCurrency(Math.abs(priceDelta), currencyCode).replace(' ', '\u00A0'); // in one piece
  const title = t(`${TEXTS}.${priceDelta > 0 ? 'increased' : 'decreased'}`, { amount });
  return (
    <View accessibilityLabel={title} accessibilityRole="summary" testID={StaysIds.reviewChangesPriceAlert}>
      <ZANDAccordion
        containerStyle={styles.alert}
        contentStyle={styles.content}
        renderHeader={(isExpanded, toggle) => (
          <Pressable
            accessibilityHint={t(`${TEXTS}.${isExpanded ? 'collapseHint' : 'expandHint'}`)}
            accessibilityLabel={title}
            accessibilityRole="button"
            accessibilityState={{ expanded: isExpanded }}
            aria-expanded={isExpanded}
            onPress={() => {
              // isExpanded belongs to the render that was pressed, so the report gets the state
              // from before the toggle.
              onToggleAnalytics?.(isExpanded);
              toggle();
            }}
            style={styles.header}
            testID={StaysIds.reviewChangesPriceAlertHeader}
          >
            <ZANDText style={styles.title}>{title}</ZANDText>
            <ZANDIcons
              height={20}
              icon={isExpanded ? 'chevronUp' : 'chevronDown'}
              stroke={color.foreground.default.primaryInverted}
              width={20}
            />
          </Pressable>
        )}
        title={title}
      >
        <ZANDText style={styles.body}>{t(`${TEXTS}.body`)}</ZANDText>
      </ZANDAccordion>
    </View>
  );
}

/**
 * These constants stand below the component that uses them, which works because it reads them only
 * when it renders, after the whole module has run.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  alert: {
    backgroundColor: color.container.brand.primary,
    borderRadius: 0,
    marginHorizontal: 0,
    marginVertical: 0,
    paddingHorizontal: spacing.base,
  },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    minHeight: 52,
    paddingVertical: spacing.md,
  },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primaryInverted,
    flexShrink: 1,
  },
  content: { paddingBottom: spacing.base, paddingHorizontal: 0, paddingTop: 0 },
  body: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.md,
    lineHeight: 20,
  },
});
