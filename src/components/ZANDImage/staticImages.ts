/*
 * Gathers the bundled fallback pictures into three lookup objects, so that other code picks a
 * named entry instead of an asset path. The brand carousel pictures sit in two of them, under long
 * names in staticImages and under short brand keys in brandsCarouselFallbackImages. The hotel
 * pictures have an object of their own, and fallbackImageUris turns four of its entries into
 * addresses. Values are passed on as the imports give them, so a place that needs an address has
 * to convert them first.
 */
import accountHero from '../../../assets/account-hero-fallback.png';
import brandsCarouselCalvenly from '../../../assets/brands-carousel-calvenly.jpg';
import brandsCarouselDravina from '../../../assets/brands-carousel-dravina.jpg';
import brandsCarouselHeartvaleInn from '../../../assets/brands-carousel-heartvaleinn.jpg';
import brandsCarouselTavrelInn from '../../../assets/brands-carousel-tavrel-inn.jpg';
import brandsCarouselTressal from '../../../assets/brands-carousel-tressal.jpg';
import dining from '../../../assets/dining-fallback.jpg';
import exploreZandoroRewardsHero from '../../../assets/explore-zandoro-rewards-hero.jpg';
import property from '../../../assets/fallback-image-1.png';
import rooms from '../../../assets/fallback-image-2.png';
import beach from '../../../assets/fallback-image-beach.jpg';
import promo from '../../../assets/fallback-image-logo.jpg';
import splashImage from '../../../assets/fallback-splash-screen.png';
import furnished from '../../../assets/furnished-fallback.png';
import meetings from '../../../assets/meetings-fallback.jpg';
import memberLevelsHero from '../../../assets/member-levels-hero.png';
import militaryBenefits from '../../../assets/military-benefits-fallback.png';
import rewardsBusiness from '../../../assets/rewards-business-fallback.png';
import secondaryHero from '../../../assets/secondary-hero.png';
import statusMatch from '../../../assets/status-match-fallback.png';
import unAuthSplashImage from '../../../assets/unauth_fallback_splashscreen.png';
import zandoroRewardsCorviaPromoBg from '../../../assets/zandoro-rewards-corvia-promo-bg.png';

/** The pictures that screens show when content brings none. */
export const staticImages = {
  splashImage,
  unAuthSplashImage,
  accountHero,
  memberLevelsHero,
  exploreZandoroRewardsHero,
  zandoroRewardsCorviaPromoBg,
  secondaryHero,
  statusMatch,
  militaryBenefits,
  rewardsBusiness,
  brandsCarouselHeartvaleInn,
  brandsCarouselTressal,
  brandsCarouselCalvenly,
  brandsCarouselTavrelInn,
  brandsCarouselDravina,
};

/**
 * Keys are case-sensitive and not spelled to one pattern: tavrelInn has a capital inside,
 * heartvaleinn has none. A lookup by a computed key must match exactly, as 'tavrelinn' gives
 * undefined. The values are the same imports as in staticImages, so exchanging an import changes
 * both objects.
 */
export const brandsCarouselFallbackImages = {
  heartvaleinn: brandsCarouselHeartvaleInn,
  tressal: brandsCarouselTressal,
  calvenly: brandsCarouselCalvenly,
  tavrelInn: brandsCarouselTavrelInn,
  dravina: brandsCarouselDravina,
};

/** Stand in for a hotel's missing pictures, by what they should have shown. */
export const fallbackImageSources = { property, rooms, dining, furnished, meetings, beach, promo };
