/** Tokens, mail addresses, long numbers and the values in addresses, wherever an error's text may quote them. */
const secrets = [
  /\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/g,
  /\b(?:bearer|basic)\s+[\w.~+/=-]{12,}/gi,
  /[\w.+-]+@[\w-]+\.[\w.-]+/g,
  /\b(?:\d[ -]?){12,18}\d\b/g,
  /(?<=[?&;][\w.-]+=)[^&;#\s"')]+/g,
];

export const hideSecrets = (text: string): string =>
  secrets.reduce((cleaned, secret) => cleaned.replace(secret, '***'), text);
