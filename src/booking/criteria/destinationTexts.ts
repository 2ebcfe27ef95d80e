/** "Florida, United States" names a state and a country, "Iceland" a country alone. */
export function parseDestinationRegion(text?: string | null): { state?: string; country?: string } {
  const parts = (text ?? '')
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);
  const [state, country] = parts.slice(-2);
  if (parts.length > 1) return { state, country };
  return parts[0] ? { country: parts[0] } : {};
}

/** What stands before the first comma. */
export function extractCityName(value: unknown): string {
  if (typeof value !== 'string') return '';
  const text = value.trim();
  return text.split(',')[0]?.trim() || text;
}
