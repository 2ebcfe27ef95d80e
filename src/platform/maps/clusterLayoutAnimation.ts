import type { LayoutAnimationConfig } from 'react-native';

/** How pins and clusters change on every clustered map. */
export const CLUSTER_LAYOUT_ANIMATION: LayoutAnimationConfig = {
  duration: 450,
  create: { type: 'easeInEaseOut', property: 'opacity' },
  update: { type: 'easeInEaseOut' },
  delete: { type: 'easeInEaseOut', property: 'opacity' },
};
