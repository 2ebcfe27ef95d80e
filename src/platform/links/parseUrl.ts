/** Only unaccented letters, figures and signs. */
// oxlint-disable-next-line no-control-regex
const plain = /^[\u0000-\u007F]*$/;

/**
 * Nothing for a text that is no address. Nor for one whose host holds other letters than the plain ones: the phones' parser
 * leaves them, but whoever opens the address reads "ⓛan" as "lan", and then it leads elsewhere than was checked.
 */
export function parseUrl(text: string, base?: string | URL): URL | null {
  if (!URL.canParse(text, base)) return null;
  const url = new URL(text, base);
  return plain.test(url.hostname) ? url : null;
}
