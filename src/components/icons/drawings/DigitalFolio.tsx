/*
 * Draws two overlapping sheets with lines of text as one path.
 */
import { createIcon } from '../createIcon';
import { Lines } from '../Lines';

/** Two sheets of a bill. */
export const DigitalFolioIcon = createIcon({
  viewBox: '0 0 32 32',
  size: [32, 32],
  takesRest: true,
  // The rear sheet stops at the front one's edges, and a separate corner stroke makes the front
  // sheet's fold.
  draw: ({ stroke = '#002D72' }) => (
    <Lines
      d="M8.6 25.2H6.7A1.7 1.7 0 0 1 5 23.5V4.6a1.7 1.7 0 0 1 1.7-1.7h13.1A1.7 1.7 0 0 1 21.5 4.6v2M20.6 6.6H10.3a1.7 1.7 0 0 0-1.7 1.7v19.1a1.7 1.7 0 0 0 1.7 1.7h15a1.7 1.7 0 0 0 1.7-1.7V13ZM20.6 6.6V13H27M12.3 11.8h4.4M12.3 15.8h11M12.3 19h11M12.3 22.2h11M12.3 25.4h11"
      stroke={stroke}
      strokeWidth={1.4}
    />
  ),
});
