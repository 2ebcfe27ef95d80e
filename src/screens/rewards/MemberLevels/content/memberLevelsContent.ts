/*
 * Turns the content answer for the member levels page into a complete set of texts and pictures,
 * in two steps. readMemberLevels picks the known blocks out of the answer and can throw;
 * fillMemberLevels then puts the app's own wording wherever a block or a text is absent. The steps
 * are apart so that the second also works with no answer at all.
 */
import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { staticImages } from '@/components/ZANDImage/staticImages';
import type { MobileScreenContent, RichText, ScreenCard } from '@/content/types';
import type { Translate } from '@/content/useLocale';

import { findCard, getScreenItems, isCta } from '../../shared/blocks/screenItems';
import { findTierPerksFromAccordion } from './tierPerksTexts';

/** What editors have put together. */
type EditedLevels = ReturnType<typeof readMemberLevels>;
/**
 * Inferred from the returned object, so a field added or renamed there changes the type for its
 * users too.
 */
export type MemberLevelsContent = ReturnType<typeof fillMemberLevels>;

/**
 * A missing card is no problem, because fillMemberLevels copes with it. A level with a hole makes
 * findTierPerksFromAccordion throw, and then nothing of the answer is used, not even a good
 * header.
 */
export function readMemberLevels(answer: MobileScreenContent) {
  const items = getScreenItems(answer, 'aboutZRLevels');
  const findCta = (name: string) => items.filter(isCta).find(({ id }) => id === name);
  return {
    header: findCard(items, 'header'),
    claimPerks: findCard(items, 'claimPerksCard'),
    statusMatch: findCard(items, 'fpoCard'),
    callConcierge: findCta('callConciergeCta') ?? findCta('callConsergeCta'), // editors have used both spellings
    tierPerksCards: findTierPerksFromAccordion(items),
  };
}

/** Everything that the page says: the app's own texts and pictures stand in for whatever editors leave out. */
export function fillMemberLevels(t: Translate, edited?: EditedLevels) {
  const { header, claimPerks, statusMatch, callConcierge, tierPerksCards } = edited ?? {};
  // Uses || and not ??, so that a text of mere spaces, trimmed to an empty one, also gives way to
  // the translation.
  const write = (text: RichText | null | undefined, key: string) => text?.plaintext?.trim() || t(key);
  const describe = (card: ScreenCard | null | undefined, key: string) =>
    cardDescriptionToPlainText(card?.description) || t(key);
  return {
    headline: write(header?.title, 'memberLevels.headline'),
    subtext: describe(header, 'memberLevels.subtext'),
    /** A path on the content host, or a built-in picture. */
    heroImage: header?.image?._dynamicUrl || staticImages.memberLevelsHero,
    claimPerks: {
      headline: write(claimPerks?.title, 'footer.headers.memberLevels.unauthenticated'),
      primaryCtaLabel: write(claimPerks?.primaryCta?.title, 'footer.ctaButtons.joinToday'),
      secondaryCtaLabel: write(claimPerks?.secondaryCta?.title, 'footer.ctaButtons.signIn'),
    },
    statusMatch: {
      title: write(statusMatch?.title, 'memberLevels.statusMatch.title'),
      description: describe(statusMatch, 'memberLevels.statusMatch.description'),
      ctaLabel: write(statusMatch?.primaryCta?.title, 'memberLevels.statusMatch.cta'),
      ctaUrl: statusMatch?.primaryCta?.url?.trim() || t('memberLevels.statusMatch.ctaUrl'),
      image: statusMatch?.image?._dynamicUrl || staticImages.statusMatch,
    },
    callConciergeLabel: write(callConcierge?.title, 'memberLevels.callConcierge'),
    tierPerksCards,
  };
}
