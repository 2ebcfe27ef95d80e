/*
 * Gathers the texts, prices and actions of the two sections, free nights and discounted nights.
 * Each exported hook starts from the shared props, then adds the small print that its section
 * shows. Prices come from the fetched content, with translated ones as a fallback. The sign-in
 * state decides about the buttons, and for free nights also about which notes appear. Parts that
 * don't apply are left out of the object, which the components take as a sign to render nothing.
 */
import { useNavigation } from '@react-navigation/native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { FALLBACK_MEMBER_SERVICES_PHONE_E164, useGetServiceNumber } from '@/auth/member/useGetServiceNumber';
import type { TierRow } from '@/components/richText/parseTierTable';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import type { RedeemAccordionTiers } from '../content/redeemTiers';
import { useGetRedeemPointsContent } from '../content/useGetRedeemPointsContent';
import { RedeemPointsIds } from '../RedeemPointsIds';

interface SectionCta {
  label: string;
  onPress: () => void;
}

/** One way to pay for nights with points. What is missing isn't offered to this guest. */
export interface RedeemSectionProps {
  title: string;
  description: string;
  sectionHeading: string;
  tiers: readonly TierRow[];
  disclaimer?: string;
  exclusionsHeading?: string;
  exclusionsBody?: string;
  termsLabel?: string;
  termsUrl?: string;
  learnMoreLabel?: string;
  learnMoreUrl?: string;
  primaryCta?: SectionCta;
  secondaryCta?: SectionCta;
  testID: string;
}

/**
 * Numbers of the translated tiers, used when the content has none. For free nights, tier 1 is read
 * from "redeemPoints.freeNights.tier1Label" and "redeemPoints.freeNights.tier1Value". A further
 * tier needs its number here and both texts.
 */
const builtInTiers = [1, 2, 3, 4];

/** What both ways have in common. Only members can book with points. */
function useSharedProps(kind: keyof RedeemAccordionTiers, isAuthenticated: boolean) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { openLink } = useOpenExternalLink();
  const { data: serviceNumber } = useGetServiceNumber();
  const tiers = useGetRedeemPointsContent().data.redeemTiers[kind];
  const texts = `redeemPoints.${kind}`;
  // The fallback number also covers the time before the service number has loaded, so the button
  // can dial at once.
  const call = () => void openLink(`tel:${serviceNumber ?? FALLBACK_MEMBER_SERVICES_PHONE_E164}`);
  return {
    title: t(`${texts}.title`),
    description: t(`${texts}.description`),
    sectionHeading: t(`${texts}.sectionHeading`),
    tiers: tiers.length > 0 ? tiers : builtInTiers.map((tier) => readTier(`${texts}.tier${tier}`, t)),
    ...(isAuthenticated && {
      primaryCta: {
        label: t('redeemPoints.bookNow'),
        // With pop, a Tabs screen that is already in the stack is returned to, and no second one
        // is put on top of this page.
        onPress: () => navigation.navigate(Screens.Tabs, { screen: Screens.Book }, { pop: true }),
      },
      secondaryCta: { label: t('redeemPoints.callToBook'), onPress: call },
    }),
  };
}

const readTier = (text: string, t: (key: string) => string): TierRow => ({
  label: t(`${text}Label`),
  value: t(`${text}Value`),
});

/**
 * Shared by the sections because their texts use the same two key endings. NoteLink needs the
 * pair, so one without the other shows no link.
 */
const readLearnMore = (texts: string, t: (key: string) => string) => ({
  learnMoreLabel: t(`${texts}.learnMore`),
  learnMoreUrl: t(`${texts}.learnMoreUrl`),
});

/**
 * Members see the exclusions and the terms, guests a link to learn more, never both sets. The
 * shared hook is called inside the object literal, but on each render whatever the sign-in state,
 * as hooks require.
 */
export function useFreeNightsSectionProps(isAuthenticated: boolean): RedeemSectionProps {
  const { t } = useLocale();
  const texts = 'redeemPoints.freeNights';
  const conditions = {
    exclusionsHeading: t(`${texts}.exclusionsHeading`),
    exclusionsBody: t(`${texts}.exclusionsBody`),
    termsLabel: t(`${texts}.termsAndConditions`),
    termsUrl: t(`${texts}.termsUrl`),
  };
  return {
    ...useSharedProps('freeNights', isAuthenticated),
    ...(isAuthenticated ? conditions : readLearnMore(texts, t)),
    testID: RedeemPointsIds.freeNightsCard,
  };
}

/**
 * Here the link and the disclaimer are the same for members and guests. Only the shared buttons
 * depend on the sign-in state.
 */
export function useDiscountedNightsSectionProps(isAuthenticated: boolean): RedeemSectionProps {
  const { t } = useLocale();
  const texts = 'redeemPoints.discountedNights';
  return {
    ...useSharedProps('discountedNights', isAuthenticated),
    ...readLearnMore(texts, t),
    disclaimer: t(`${texts}.disclaimer`),
    testID: RedeemPointsIds.discountedNightsCard,
  };
}
