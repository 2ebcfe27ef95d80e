/*
 * Renders a titled group of rows and gives each the same press: report it, then open. Callers pass
 * only data, and the title and labels are looked up under the section's key.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import type { IconKey } from '@/components/icons/iconList';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { createAccountHomeSubNavigationSelectionDataEvent } from '../accountEvents';
import { MenuItem } from './MenuItem';

export interface AccountMenuRow {
  /** Of the row's text. */
  name: string;
  icon: IconKey;
  testID: string;
  /**
   * Whatever it returns is dropped, so a row can pass on a navigation call or a promise alike.
   */
  open: () => unknown;
}

interface AccountMenuProps {
  section: 'accountInfo' | 'exploreMore' | 'helpSupport';
  rows: readonly AccountMenuRow[];
}

/** A titled list of ways on. */
export function AccountMenu({ section, rows }: AccountMenuProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const title = t(`account.${section}.title`);
  return (
    <View style={styles.menu}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
      <View>
        {rows.map(({ name, open, ...row }, index) => {
          // For the section helpSupport and the row appInfo this reads
          // account.helpSupport.items.appInfo. The name is the list key too, so it must be unique
          // within a menu.
          const label = t(`account.${section}.items.${name}`);
          const press = () => {
            dispatchEvent(createAccountHomeSubNavigationSelectionDataEvent(`${title} / ${label}`));
            void open();
          };
          // What is left of the row is its icon and testID. Items draw their own lower line, so
          // just the first needs one above; on the others it would double the line.
          return <MenuItem {...row} hasTopDivider={index === 0} key={name} label={label} onPress={press} />;
        })}
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  menu: { gap: spacing.md },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: 24,
  },
});
