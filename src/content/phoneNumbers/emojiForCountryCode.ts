const REGIONAL_INDICATOR_OFFSET = 127_397;

/** The flag that phones draw for a country's two letters; a globe for anything else. */
export function emojiForCountryCode(code?: string | null): string {
  if (code?.length !== 2) return '🌐';
  const letters = Array.from(code.toUpperCase(), (letter) => letter.charCodeAt(0) + REGIONAL_INDICATOR_OFFSET);
  return String.fromCodePoint(...letters);
}
