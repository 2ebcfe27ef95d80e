const knownSchemes = new Set(['http', 'https', 'mailto', 'tel', 'zandoro']);

/** Paths, and addresses of a scheme that we mean to open: content can't run scripts or reach into the device. */
export const isSafeLink = (address: string): boolean => {
  // Browsers drop control characters inside a scheme, so they are dropped before it is read.
  // oxlint-disable-next-line no-control-regex
  const text = address.replace(/[\u0000-\u0020\u007F-\u00A0]/g, '');
  const [, scheme] = /^([^:/?#]*):/.exec(text) ?? [];
  return scheme === undefined || knownSchemes.has(scheme.toLowerCase());
};
