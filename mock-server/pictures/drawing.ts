import { splitColour, type Colour } from './colour';

export type Point = readonly [x: number, y: number];

/** Every picture is drawn on a sheet of this size; what matters stays in its middle, because lists crop it. */
export const WIDTH = 1200;
export const HEIGHT = 800;

export const round = (value: number): number => Math.round(value * 10) / 10;

const joinPoint = (x: number, y: number): string => (y < 0 ? `${x}${y}` : `${x} ${y}`);

/** A tenth matters in a short step only; what is lost is made up for by the next one. */
const roundStep = (step: number): number => (Math.abs(step) < 30 ? round(step) : Math.round(step));

/** A line through the points. Steps are written from point to point: that is the shortest way. */
export function trace(points: readonly Point[]): string {
  let path = '';
  let [lastX, lastY] = [0, 0];
  for (const [index, point] of points.entries()) {
    const [x, y] = [roundStep(point[0] - lastX), roundStep(point[1] - lastY)];
    const step = joinPoint(x, y);
    path += index === 0 ? `M${step}l` : index === 1 || x < 0 ? step : ` ${step}`;
    [lastX, lastY] = [lastX + x, lastY + y];
  }
  return path;
}

/** Short lines with round ends make dots, stars and glints in a few letters each. */
export const dash = (x: number, y: number, width = 0.5): string => `M${round(x)} ${round(y)}h${round(width)}`;

/** Writes 0.5 as .5 and leaves out blanks that nobody needs. */
const squeeze = (paths: readonly string[]): string =>
  paths
    .join('')
    .replace(/(?<!\d)0\./g, '.')
    .replace(/ -/g, '-');

/** A closed outline. */
export const outline = (...points: readonly Point[]): string => `${trace(points)}z`;

export const roundedBox = (x: number, y: number, width: number, height: number, corner = 0): string => {
  const r = round(Math.min(corner, width / 2, height / 2));
  const [across, down] = [round(width - 2 * r), round(height - 2 * r)];
  const arc = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
  return `M${round(x + r)} ${round(y)}h${across}${arc(r, r)}v${down}${arc(-r, r)}h${-across}${arc(-r, -r)}v${-down}${arc(r, -r)}z`;
};

export const ellipse = (x: number, y: number, rx: number, ry = rx): string =>
  `M${round(x - rx)} ${round(y)}a${round(rx)} ${round(ry)} 0 1 0 ${round(2 * rx)} 0a${round(rx)} ${round(ry)} 0 1 0 ${round(-2 * rx)} 0z`;

/** Where a fade begins and ends, as shares of the shape's own width and height. */
type Direction = readonly [x1: number, y1: number, x2: number, y2: number];
export const DOWN: Direction = [0, 0, 0, 1];
export const ACROSS: Direction = [0, 0, 1, 0];

/** Collects shapes, the farthest first. Only what phones can draw too: no filters, masks, patterns or styles. */
export class Drawing {
  #fades = new Map<string, string>();
  #shapes: string[] = [];

  /** A paint that runs from colour to colour. */
  fade(colours: readonly Colour[], [x1, y1, x2, y2]: Direction = DOWN): string {
    return this.#addFade('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, colours);
  }

  glow(colours: readonly Colour[]): string {
    return this.#addFade('radialGradient', '', colours);
  }

  #addFade(element: string, place: string, colours: readonly Colour[]): string {
    const stops = colours.map((colour, index) => {
      const [solid, opacity] = splitColour(colour);
      const offset = Math.round((index / (colours.length - 1)) * 100) / 100;
      return `<stop offset="${offset}" stop-color="${solid}"${opacity && ` stop-opacity="${opacity}"`}/>`;
    });
    const text = `${place}>${stops.join('')}</${element}>`;
    const known = this.#fades.get(text);
    if (known) return `url(#${known})`;
    const id = `f${this.#fades.size}`;
    this.#fades.set(text, id);
    return `url(#${id})`;
  }

  /** `paint` is a colour or a fade. */
  fill(paint: string, ...paths: readonly string[]): void {
    const d = squeeze(paths);
    if (!d) return;
    const [solid, opacity] = paint.startsWith('#') ? splitColour(paint) : [paint, ''];
    this.#shapes.push(`<path fill="${solid}"${opacity && ` fill-opacity="${opacity}"`} d="${d}"/>`);
  }

  /** What lies where an even number of outlines overlap stays open, like a window in a wall. */
  fillAround(paint: string, ...paths: readonly string[]): void {
    this.#shapes.push(`<path fill="${paint}" fill-rule="evenodd" d="${squeeze(paths)}"/>`);
  }

  /** Filled, with an edge of another colour. */
  frame(paint: string, edge: Colour, width: number, ...paths: readonly string[]): void {
    const d = squeeze(paths);
    if (d) this.#shapes.push(`<path fill="${paint}" stroke="${edge}" stroke-width="${round(width)}" d="${d}"/>`);
  }

  stroke(colour: Colour, width: number, ...paths: readonly string[]): void {
    const d = squeeze(paths);
    if (!d) return;
    const [solid, opacity] = splitColour(colour);
    this.#shapes.push(
      `<path fill="none" stroke="${solid}"${opacity && ` stroke-opacity="${opacity}"`} stroke-width="${round(width)}" ` +
        `d="${d}"/>`,
    );
  }

  /** A path from another drawing: its origin goes to `x` and `y`, and it grows by `scale`. */
  place(path: string, x: number, y: number, scale: number, colour: Colour, lineWidth = 0): void {
    const ink = lineWidth ? `fill="none" stroke="${colour}" stroke-width="${lineWidth}"` : `fill="${colour}"`;
    if (path)
      this.#shapes.push(`<path transform="translate(${round(x)} ${round(y)}) scale(${scale})" ${ink} d="${path}"/>`);
  }

  toSvg(width: number, height: number, box = `0 0 ${WIDTH} ${HEIGHT}`): string {
    const fades = Array.from(this.#fades, ([text, id]) => {
      const element = text.endsWith('</radialGradient>') ? 'radialGradient' : 'linearGradient';
      return `<${element} id="${id}" ${text}`;
    });
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box}" ` +
      `preserveAspectRatio="xMidYMid slice"><defs>${fades.join('')}</defs>` +
      `<g stroke-linecap="round" stroke-linejoin="round">${this.#shapes.join('')}</g></svg>`
    );
  }
}
