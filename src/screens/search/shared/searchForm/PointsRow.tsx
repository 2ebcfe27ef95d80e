/*
 * Shows a switch for booking with points and, once the member's profile is there, the balance
 * under its label. The switch has no state of its own: a change is dispatched to the store and
 * comes back through the selector. `isDisabled` stops the switch but leaves the row and its
 * balance in view.
 */
import { StyleSheet, View } from 'react-native';

import { getAvailablePoints } from '@/auth/member/memberProfile';
import { useMemberData } from '@/auth/member/useMemberData';
import { BookIds } from '@/booking/criteria/BookIds';
import { theme } from '@/components/theme/theme';
import { ZANDSwitch } from '@/components/ZANDSwitch/ZANDSwitch';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectBookWithPoints, setBookWithPoints } from '@/store/slices/bookingSlice';

/** Whether to search for nights that points pay for; members see what they have. */
export function PointsRow({ isDisabled }: { isDisabled: boolean }) {
  const { t } = useLocale();
  // Handed to `formatPointsString`, so a change of the app's language formats the balance anew.
  const language = useAppSelector(selectLanguage);
  const dispatch = useAppDispatch();
  const { memberProfile } = useMemberData();
  // An empty `firstName` still counts as a profile that has come; only `undefined` does not. After
  // that, missing points are shown as 0, which before it would be a false balance.
  const hasCome = memberProfile.firstName !== undefined; // until then nobody can say how many points there are
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <ZANDText style={styles.label}>{t('book.search.bookWithPointsLabel')}</ZANDText>
        {hasCome && (
          <ZANDText ellipsizeMode="tail" numberOfLines={1} style={styles.balance}>
            {t('book.search.pointsBalanceString', {
              points: formatPointsString(language, getAvailablePoints(memberProfile) ?? 0),
            })}
          </ZANDText>
        )}
      </View>
      <ZANDSwitch
        accessibilityLabel={t('book.search.bookWithPointsLabel')}
        disabled={isDisabled}
        onValueChange={(value) => dispatch(setBookWithPoints(value))}
        testID={BookIds.bookWithPointsSwitch}
        value={useAppSelector(selectBookWithPoints)}
      />
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * `texts` takes the width that the switch leaves, so a long balance ends in an ellipsis and does
 * not push the switch aside. The row has a `minHeight` and no fixed height, so it can grow with
 * larger text.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: spacing['5xl'],
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1, gap: spacing.xxs },
  label: { color: color.foreground.default.primary, fontSize: typography.fontSizes.base },
  balance: typography.text.labelSmall,
});
