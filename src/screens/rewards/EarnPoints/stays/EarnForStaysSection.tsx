/*
 * Explains in translated texts what a stay earns, with a card about the stays that count. The link
 * in the card calls back to the parent, which decides what to open, while the booking button
 * navigates by itself. Apart from that button, members and guests see the same.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useAuthState } from '@/auth/useAuthState';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { EarnPointsIds } from '../EarnPointsIds';

/**
 * Shared start of the translation keys: sectionTitle is looked up as
 * earnPoints.earnForStays.sectionTitle. Moving the texts means changing this one line and the
 * language files together.
 */
const TEXTS = 'earnPoints.earnForStays';

/** What a stay brings, and which stays count. */
export function EarnForStaysSection({ onQualifiedStayLinkPress }: { onQualifiedStayLinkPress: () => void }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  // Decides just whether the booking button is drawn; a guest's card ends with the link.
  const { isAuthenticated } = useAuthState();
  // The pop option makes navigate go back to a Tabs screen that is already in the stack, removing
  // the screens above it. Without it, a second set of tabs could be put on top of this page, and
  // the back gesture would return here from the booking tab. The nested screen parameter then
  // selects Book within those tabs.
  return (
    <View style={styles.section} testID={EarnPointsIds.earnForStaysSection}>
      <View style={styles.intro}>
        <ZANDText accessibilityRole="header" style={styles.title}>
          {t(`${TEXTS}.sectionTitle`)}
        </ZANDText>
        <ZANDText style={styles.text}>{t(`${TEXTS}.sectionSubtitle`)}</ZANDText>
      </View>
      <View style={styles.card} testID={`${EarnPointsIds.earnForStaysSection}-qualified-stays-card`}>
        <ZANDText accessibilityRole="header" style={styles.band}>
          {t(`${TEXTS}.qualifiedStaysCardTitle`)}
        </ZANDText>
        <View style={styles.body}>
          <ZANDText style={styles.text}>{t(`${TEXTS}.qualifiedStaysBody`)}</ZANDText>
          <ZANDTextLink
            accessibilityRole="link"
            containerStyle={styles.link}
            label={t(`${TEXTS}.qualifiedStayLink`)}
            onPress={onQualifiedStayLinkPress}
            testID={EarnPointsIds.earnForStaysSectionQualifiedStayLink}
          />
          {isAuthenticated && (
            <ZANDButton
              fullWidth={false}
              label={t(`${TEXTS}.bookNow`)}
              onPress={() => navigation.navigate(Screens.Tabs, { screen: Screens.Book }, { pop: true })}
              style={styles.button}
              testID={EarnPointsIds.earnForStaysSectionBookNow}
              textStyle={styles.buttonLabel}
              variant="secondary"
            />
          )}
        </View>
      </View>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The coloured band has square corners of its own; overflow hidden on the card is what cuts them
 * to the card's radius. The link and the button are at least 44 high, to be easy to hit with a
 * finger even where the label is small. Both align to the start, so the button is as wide as its
 * label and padding need, not as wide as the card.
 */
const styles = StyleSheet.create({
  section: { ...formColumn, gap: spacing.base, paddingHorizontal: spacing.base, paddingVertical: spacing.xl },
  intro: { gap: spacing.xs },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
  },
  text: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
  },
  card: {
    ...shadows.md,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    overflow: 'hidden',
  },
  band: {
    ...typography.text.heading,
    backgroundColor: color.container.brand.primary,
    color: color.foreground.default.primaryInverted,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
  },
  body: { gap: spacing.sm, padding: spacing.base },
  link: { justifyContent: 'flex-start', minHeight: 44 },
  buttonLabel: { fontSize: typography.fontSizes.base },
  button: { alignSelf: 'flex-start', minHeight: 44, paddingHorizontal: spacing.xl },
});
