export const ZRCorviaBannerIds = {
  zrCorviaBannerUnauth: 'zr-corvia-banner-unauth',
  zrCorviaBannerUnauthImage: 'zr-corvia-banner-unauth-image',
  zrCorviaBannerUnauthCta: 'zr-corvia-banner-unauth-cta',
  zrCorviaBannerUnauthTitle: 'zr-corvia-banner-unauth-title',
  zrCorviaBannerUnauthBody: 'zr-corvia-banner-unauth-body',
  zrCorviaBannerAuth: 'zr-corvia-banner-auth',
  zrCorviaBannerAuthTitle: 'zr-corvia-banner-auth-title',
} as const;
