import type { ComponentType } from 'react';

import type { AdWidgetProps } from './types';

/** Shows the ad and leads through it. It is as wide as its place, and has no height once the ad is over. */
export const AdWidget = null as ComponentType<AdWidgetProps> | null;
