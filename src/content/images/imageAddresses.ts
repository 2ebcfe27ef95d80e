/** A picture of the device itself: one that the app brought along or has stored. */
export const isLocalAsset = (text: string): boolean => /^(assets\/|\/var\/|\/data\/)/.test(text);

/** A path of the content platform's asset store, which needs a host in front. */
export const isAEMImage = (text: string): boolean => /^\/(content\/dam|adobe)\//.test(text);

export const isExternalAsset = (text: string): boolean => /^(https?:\/\/|file:\/\/|data:)/.test(text);

/** The absolute address of a picture or page that content names; nothing for no name. */
export const resolveAssetUrl = (value: string | null | undefined, base: string): string | undefined => {
  const address = value?.trim();
  if (!address) return undefined;
  if (address.startsWith('//')) return `https:${address}`;
  return /^[a-z][a-z\d+.-]*:/i.test(address) ? address : base + address;
};
