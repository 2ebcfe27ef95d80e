/** Line drawings of the tabs, of a member's short ways and of what members enjoy, in a square of 24. */
const drawings: Readonly<Record<string, string>> = {
  Compass: '<circle cx="12" cy="12" r="9"/><path d="m15.5 8.5-2 5-5 2 2-5z"/>',
  Calendar: '<rect x="4" y="5" width="16" height="15" rx="2"/><path d="M4 10h16M8 3v4m8-4v4"/>',
  Account: '<circle cx="12" cy="8" r="4"/><path d="M4.5 20a7.5 7.5 0 0 1 15 0"/>',
  Suitcase: '<rect x="4" y="8" width="16" height="12" rx="2"/><path d="M9 8V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v3"/>',
  Heart: '<path d="M12 20s-8-4.7-8-10.4A4.4 4.4 0 0 1 12 7a4.4 4.4 0 0 1 8 2.6C20 15.3 12 20 12 20z"/>',
  redeem:
    '<rect x="4" y="10" width="16" height="10" rx="1"/><path d="M12 10v10M3 7h18v3H3zM12 7S7 7 7.5 4.5 12 7 12 7s4-5 4.5-2.5S12 7 12 7z"/>',
  earn: '<circle cx="12" cy="12" r="9"/><path d="M12 8v8m-4-4h8"/>',
  benefits: '<path d="m12 3 2.7 5.7 6.3.800-4.6 4.3 1.2 6.2L12 17l-5.6 3 1.2-6.2L3 9.5l6.3-.8z"/>',
  double: '<path d="M4.500 9a3.500 3.500 0 0 1 7 0c0 3.500-7 5-7 9h7.500M15.500 11l5 5m0-5-5 5"/>',
  nights: '<path d="M20 14.500A8.500 8.500 0 1 1 9.500 4a7 7 0 0 0 10.500 10.500z"/>',
  rates: '<path d="M4 4h8l8 8-8 8-8-8z"/><circle cx="8.500" cy="8.500" r="1"/>',
  corvia: '<path d="M4 18h16M4 7l4 4 4-6 4 6 4-4-2 8H6z"/>',
};

/**
 * The keys are the words that stand in the file names, so they double as the states that drawIcon
 * looks up.
 */
const colours = { On: '#004b87', Off: '#5b6670' } as const;

/** "Compass On.svg" or "earn.svg" */
export function drawIcon(file: string): string | undefined {
  // "Compass On.svg" gives Compass and On, while "earn.svg" gives earn and no state. A name that
  // does not fit, such as one with a folder in front, falls back to the empty array and so to an
  // empty name.
  const [, name = '', state] = /^(\w+?)(?: (On|Off))?\.svg$/.exec(file) ?? [];
  // A plain lookup would also find what objects inherit: "toString.svg" fits the pattern and would
  // yield a function instead of a drawing.
  const drawing = Object.hasOwn(drawings, name) ? drawings[name] : undefined;
  if (!drawing) return undefined;
  const colour = colours[state === 'Off' ? 'Off' : 'On'];
  // An icon without a state takes the colour of On but not its tint, so "earn.svg" is drawn in
  // outline only. The shapes inherit fill and stroke from the svg element.
  const fill = state === 'On' ? `fill="${colour}" fill-opacity=".16"` : 'fill="none"';
  const line = `stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" ${fill} ${line}>${drawing}</svg>`;
}
