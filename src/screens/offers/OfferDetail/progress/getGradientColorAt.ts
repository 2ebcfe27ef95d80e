import { theme } from '@/components/theme/theme';

const { primary, highlight } = theme.color.foreground.brand;

const readChannels = (color: string): number[] => [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16));

/** The colour at a share of the way through a tracker, which runs from the brand's dark to its light blue. */
export function getGradientColorAt(share: number): string {
  const end = readChannels(highlight);
  const channels = readChannels(primary).map((from, index) => Math.round(from + share * ((end[index] ?? from) - from)));
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
