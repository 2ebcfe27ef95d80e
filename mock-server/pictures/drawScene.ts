import { makeSeed, mix } from '../world/chance';

export type SceneRequest = {
  /** One of the names in `content/scenes.ts`, which says what each shows. */
  name: string;
  width: number;
  height: number;
};

/** Draws a picture of no hotel in particular, for the texts of the content platform. */
export function drawScene({ name, width, height }: SceneRequest): string {
  const hue = mix(makeSeed(name), 1) % 360;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 120 80" ` +
    `preserveAspectRatio="xMidYMid slice"><rect width="120" height="80" fill="hsl(${hue} 50% 84%)"/>` +
    `<circle cx="88" cy="24" r="10" fill="hsl(${hue} 70% 94%)"/>` +
    `<path d="M0 60 30 38l22 16 26-22 42 30v18H0z" fill="hsl(${hue} 40% 46%)"/></svg>`
  );
}
