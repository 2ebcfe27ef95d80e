import { createIcon } from '../createIcon';
import { Lines } from '../Lines';

/** A speedometer. */
export const AcceleratorIcon = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],
  takesRest: true,
  draw: ({ stroke = '#333333' }) => (
    <Lines
      d="M1.2 12a10.8 10.8 0 1 0 21.6 0 10.8 10.8 0 1 0-21.6 0ZM6.34 17.66L5.71 18.29M4.39 14.47L3.54 14.75M4.1 10.75L3.21 10.61M5.53 7.3L4.8 6.77M8.37 4.87L7.96 4.07M12 4L12 3.1M15.63 4.87L16.04 4.07M18.47 7.3L19.2 6.77M19.9 10.75L20.79 10.61M19.61 14.47L20.46 14.75M17.66 17.66L18.29 18.29M11.1 13.2L16.2 6.9 12.7 14.2A1 1 0 0 1 11.1 13.2ZM9 17h6a0.6 0.6 0 0 1 0.6 0.6v1.3a0.6 0.6 0 0 1-0.6 0.6h-6a0.6 0.6 0 0 1-0.6-0.6v-1.3a0.6 0.6 0 0 1 0.6-0.6ZM10.8 17v2.5M13.2 17v2.5"
      stroke={stroke}
    />
  ),
});
