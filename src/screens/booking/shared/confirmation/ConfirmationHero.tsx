/*
 * Renders the top of a confirmation page for a stay that was booked, changed, held or canceled.
 * The props' shape picks the variant: a cancellation code means canceled. Both variants share the
 * icon and the headline, and the headline carries one spoken label that includes the numbers. The
 * visible numbers and icons are therefore hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ConfirmationIds } from '../ConfirmationIds';

interface BookingHeroProps {
  /**
   * Shown unless the list below holds more than one code.
   */
  confirmationCode?: string;
  /** One for each room. */
  confirmationCodes?: readonly string[];
  isReservationModified: boolean;
  optionalMessage?: string;
  /** The room is held, not booked. */
  isInstantHold?: boolean;
}

/**
 * The presence of cancellationCode marks these props, so the booking props must not gain a field
 * of that name.
 */
interface CancellationHeroProps {
  cancellationCode: string;
  /** The room was only held. */
  isInstantHold: boolean;
}

/** What has happened to the stay, and its number. */
export const ConfirmationHero = (props: BookingHeroProps | CancellationHeroProps) =>
  'cancellationCode' in props ? <CancellationHero {...props} /> : <BookingHero {...props} />;

/**
 * The code is not drawn as text here; it is part of the headline's spoken label. A hold changes
 * the icon but not the headline.
 */
function CancellationHero({ cancellationCode, isInstantHold }: CancellationHeroProps) {
  const { t } = useLocale();
  const headline = t('stays.cancellationConfirmation.headline');
  return (
    <View style={styles.hero}>
      <HeroIcon
        icon={isInstantHold ? 'lightningBolt' : 'circleClose'}
        testID={ConfirmationIds.cancellationCalendarIcon}
      />
      <Headline codes={[cancellationCode]} testID={ConfirmationIds.cancellationHeadline} text={headline} />
    </View>
  );
}

function BookingHero({
  confirmationCode = '',
  confirmationCodes = [],
  isReservationModified,
  optionalMessage = '',
  isInstantHold = false,
}: BookingHeroProps) {
  const { t } = useLocale();
  // The list counts from two codes on. With one entry or none, confirmationCode is used, so a
  // single room must pass its number there.
  const hasSeveral = confirmationCodes.length > 1;
  // Holds at least one entry, possibly an empty string. In that case the calendar icon shows and
  // the number's line has just its label.
  const codes = hasSeveral ? confirmationCodes : [confirmationCode];
  // An empty string means no message: the label skips it and no text is rendered.
  const holdMessage = isInstantHold ? t('book.search.confirmation.holdBodyMessage') : '';
  return (
    <View style={styles.hero} testID={ConfirmationIds.confirmationBookingHero}>
      <HeroIcon
        icon={codes.some(Boolean) ? 'hotelOutlineStars' : 'calendar'}
        testID={ConfirmationIds.confirmationHeroIcon}
      />
      <Headline
        codes={codes}
        messages={[holdMessage, optionalMessage]}
        testID={ConfirmationIds.successMessageText}
        text={t(getHeadline(isInstantHold, isReservationModified))}
      />
      {codes.map((code, index) => (
        <ConfirmationNumber
          code={code}
          key={code}
          testID={ConfirmationIds.confirmationNumberText + (hasSeveral ? `-${index}` : '')}
        />
      ))}
      {holdMessage !== '' && (
        <ZANDText {...hidden} style={styles.text} testID={ConfirmationIds.holdBodyMessageText}>
          {holdMessage}
        </ZANDText>
      )}
      {optionalMessage !== '' && (
        <ZANDText style={styles.text} testID={ConfirmationIds.optionalMessageText}>
          {optionalMessage}
        </ZANDText>
      )}
    </View>
  );
}

/**
 * A hold comes first: a held stay that was also modified still gets the hold headline.
 */
function getHeadline(isInstantHold: boolean, isReservationModified: boolean): string {
  if (isInstantHold) return 'book.search.confirmation.holdHeadline';
  return isReservationModified
    ? 'book.search.confirmation.reservationModified'
    : 'book.search.confirmation.bookedHeadline';
}

/** The headline is read out with all that stands below it. */
const hidden = { accessibilityElementsHidden: true, importantForAccessibility: 'no-hide-descendants' } as const;

/**
 * Hidden by the platform props of both systems as well as aria-hidden, since the picture says
 * nothing that the headline doesn't.
 */
const HeroIcon = ({ icon, testID }: { icon: IconKey; testID: string }) => (
  <View {...hidden} aria-hidden testID={testID}>
    <ZANDIcons height={48} icon={icon} stroke={theme.color.foreground.brand.primary} width={48} />
  </View>
);

interface HeadlineProps {
  text: string;
  codes: readonly string[];
  messages?: readonly string[];
  testID: string;
}

/**
 * Shows the bare headline but speaks more: headline and numbers merged by a translation, then the
 * messages.
 */
function Headline({ text, codes, messages = [], testID }: HeadlineProps) {
  const { t } = useLocale();
  const label = t('common.confirmation');
  // Codes 12 and 34 give "Confirmation: #12. Confirmation: #34" in English; an empty code gives
  // the label without a number.
  const confirmationLine = codes.map((code) => (code ? `${label}: #${code}` : label)).join('. ');
  const numbers = t('book.search.confirmation.confirmationHero.accessibilityLabel', {
    headline: text,
    confirmationLine,
  });
  // Empty messages are filtered out before joining, so the label has no stray full stops.
  return (
    <ZANDText
      accessibilityLabel={[numbers, ...messages].filter(Boolean).join('. ')}
      accessibilityRole="header"
      style={styles.headline}
      testID={testID}
    >
      {text}
    </ZANDText>
  );
}

/**
 * The label is nested in the outer text so that both flow as one centered line. An empty code adds
 * nothing after the colon.
 */
function ConfirmationNumber({ code, testID }: { code: string; testID: string }) {
  const { t } = useLocale();
  return (
    <ZANDText {...hidden} style={[styles.text, styles.number]} testID={testID}>
      <ZANDText style={styles.label}>{`${t('common.confirmation')}:`}</ZANDText>
      {code && ` #${code}`}
    </ZANDText>
  );
}

const { color, spacing, typography } = theme;

/**
 * The number style is applied after the text style and overrides its color, size and line height.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: spacing.xs, width: '100%' },
  headline: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes['4xxl'],
    lineHeight: 34,
    marginVertical: spacing.xs,
    textAlign: 'center',
  },
  text: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
    lineHeight: 20,
    textAlign: 'center',
  },
  /** What guests look for on this page. */
  number: { color: color.foreground.default.primary, fontSize: typography.fontSizes.lg, lineHeight: 24 },
  label: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
});
