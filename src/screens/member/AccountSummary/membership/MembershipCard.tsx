/*
 * Writes a member's name, number and joining date over the picture of their level's card. The
 * picture is rendered first and fills the card absolutely, so the lines lie on top of it, gathered
 * at the bottom. Screen readers get the card as one element.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { writeDay } from '@/content/dates/writeDay';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { MemberLevel } from '../useMemberProfileData';
import { CardPicture } from './CardPicture';

interface MembershipCardProps {
  level: MemberLevel;
  name: string;
  number: string;
  joinedDate: string;
}

/** The card as a member would carry it. */
export function MembershipCard({ level, name, number, joinedDate }: MembershipCardProps) {
  const { t } = useLocale();
  // A date that can't be written out in the language is shown as it came.
  const joined = writeDay(joinedDate, 'writtenLong', useAppSelector(selectLanguage)) || joinedDate;
  // Each line also serves as its key, and the labels keep number and date apart even when both are
  // empty.
  const lines = [
    name,
    `${t('account.membership.card.number')}: ${number}`,
    `${t('account.membership.card.joinedDate')}: ${joined}`,
  ];
  return (
    <View accessible style={styles.card}>
      <CardPicture level={level} />
      {lines.map((line) => (
        <ZANDText key={line} numberOfLines={1} style={styles.line}>
          {line}
        </ZANDText>
      ))}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The ratio is that of the drawing, so nothing is cropped: a card 343 wide is about 217 high.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: 288 / 182,
    gap: spacing.xxs,
    justifyContent: 'flex-end',
    paddingBottom: spacing.md,
    paddingHorizontal: spacing.lg,
    width: '100%',
  },
  line: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primaryInverted,
  },
});
