/** "Orlando, FL, USA" lies in the state "FL" and the country "USA". */
export function parseDestinationRegion(text: string | undefined): { state?: string; country?: string } {
  const pieces = (text ?? '')
    .split(',')
    .map((piece) => piece.trim())
    .filter(Boolean);
  const country = pieces.at(-1);
  const state = pieces.at(-2);
  return { ...(state && { state }), ...(country && { country }) };
}

export function extractCityName(value: unknown): string {
  if (typeof value !== 'string') return '';
  const text = value.trim();
  return text.split(',', 1)[0]?.trim() || text;
}
