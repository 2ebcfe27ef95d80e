import { STEPS_PER_POINT, TILE_SIZE, type MapName, type MapTile } from './mapTiles';

export interface PlacedTile {
  tile: MapTile;
  /** Where its corner lies in the picture, and how much larger than usual it is drawn. */
  left: number;
  top: number;
  scale: number;
}

const colors = {
  water: '#cfe2ef',
  land: '#f7f5f0',
  /** The coastline, then the shallows before it. */
  shore: [
    { color: '#a9c3d6', width: 2 },
    { color: '#dcebf5', width: 7 },
    { color: '#d5e6f2', width: 18 },
  ],
  border: '#b9aebf',
  /** From scattered houses to the densest quarters. */
  settlement: ['#f2efe8', '#eeeae1', '#eae5db', '#e6e1d5', '#e2dccf', '#ded7c9', '#dad3c3', '#d6cebd', '#d2c9b7'],
  settlementEdges: ['#dedacf', '#dad5c8', '#d6d0c2', '#d2cbbc', '#cec6b6', '#cac1b0', '#c6bcaa', '#c2b7a4', '#beb29e'],
  /** The kerbs, then the street between them. */
  streets: [
    { color: '#d8d0c1', extra: 1.5 },
    { color: '#ffffff', extra: 0 },
  ],
  halo: '#ffffffd9',
};

const nameStyles: { [kind in MapName['kind']]: { color: string; weight: number; spacing: string } } = {
  country: { color: '#6a6478', weight: 600, spacing: '2px' },
  region: { color: '#8b8599', weight: 500, spacing: '1.5px' },
  town: { color: '#414b5a', weight: 500, spacing: '0px' },
};
/** Large towns stand out by their weight too. */
const HEAVY_SIZE = 14.5;

function paintNames(context: CanvasRenderingContext2D, placed: readonly PlacedTile[], density: number) {
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.lineJoin = 'round';
  context.lineWidth = 3;
  context.strokeStyle = colors.halo;
  context.setTransform(density, 0, 0, density, 0, 0);
  for (const { tile, left, top, scale } of placed) {
    for (const { name, kind, x, y, size } of tile.names) {
      const { color, weight, spacing } = nameStyles[kind];
      const text = kind === 'town' ? name : name.toUpperCase();
      context.font = `${size >= HEAVY_SIZE ? 600 : weight} ${size}px Montserrat, Arial, sans-serif`;
      context.letterSpacing = spacing;
      context.fillStyle = color;
      context.strokeText(text, left + x * scale, top + y * scale);
      context.fillText(text, left + x * scale, top + y * scale);
    }
  }
}

/**
 * Draws layer by layer, not tile by tile: tiles reach a little beyond their edges, and what lies over the edge is covered
 * by the neighbour's layer, so no seam shows. Pauses between layers.
 */
export function* paintMap(canvas: HTMLCanvasElement, placed: readonly PlacedTile[], density: number) {
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) return;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.clearRect(0, 0, canvas.width, canvas.height);
  const forEachTile = (paint: (tile: MapTile, step: number) => void, chosen = placed) => {
    for (const { tile, left, top, scale } of chosen) {
      const step = (scale * density) / STEPS_PER_POINT;
      context.setTransform(step, 0, 0, step, left * density, top * density);
      paint(tile, density / step);
    }
  };

  // Browsers put off all painting until someone looks: a look after each layer keeps the stretches short.
  const finish = () => void context.getImageData(0, 0, 1, 1);

  context.fillStyle = colors.land;
  forEachTile(({ land }) => context.fill(land));
  yield finish();

  // On land only.
  context.globalCompositeOperation = 'source-atop';
  for (const [level, color] of colors.settlement.entries()) {
    // The edge first: where it only follows a tile's edge, the neighbour's ground covers it.
    context.strokeStyle = colors.settlementEdges[level]!;
    forEachTile(({ settlement }, point) => {
      context.lineWidth = point / density; // the thinnest lines are drawn several times as fast
      if (settlement[level]) context.stroke(settlement[level]);
    });
    context.fillStyle = color;
    forEachTile(({ settlement }) => settlement[level] && context.fill(settlement[level]));
    yield finish();
  }
  context.lineCap = 'square'; // closes the corners where two streets end
  for (const { color, extra } of colors.streets) {
    context.strokeStyle = color;
    // A town has so many streets that each tile is a stretch of its own.
    for (const one of placed) {
      const paint = ({ streets }: MapTile, point: number) => {
        for (const { path, width } of streets) {
          context.lineWidth = width * STEPS_PER_POINT + extra * point;
          context.stroke(path);
        }
      };
      forEachTile(paint, [one]);
      yield finish();
    }
  }
  context.lineCap = 'butt';
  context.strokeStyle = colors.border;
  forEachTile(({ borders }, point) => {
    context.lineWidth = 1.25 * point;
    context.setLineDash([5 * point, 3 * point]);
    context.stroke(borders);
  });
  context.setLineDash([]);

  // Beneath the land, the nearest to the coast first.
  context.globalCompositeOperation = 'destination-over';
  context.lineJoin = 'bevel';
  for (const { color, width } of colors.shore) {
    yield finish();
    context.strokeStyle = color;
    forEachTile(({ coast }, point) => {
      context.lineWidth = width * point;
      context.stroke(coast);
    });
  }
  // A tile that is missing must not look like the sea.
  context.fillStyle = colors.water;
  forEachTile((_tile, point) => {
    const end = TILE_SIZE * STEPS_PER_POINT + 2 * point;
    context.fillRect(-point, -point, end, end);
  });

  context.globalCompositeOperation = 'source-over';
  paintNames(context, placed, density);
}
