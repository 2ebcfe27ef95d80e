/** The shade under captions and dots, from top to bottom. Other hero pictures use it as well. */
export const HERO_GRADIENT_COLORS = ['transparent', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0.6)'] as const;
export const HERO_GRADIENT_LOCATIONS = [0, 0.8, 1] as const;
export const HERO_GRADIENT_HEIGHT = '40%';
