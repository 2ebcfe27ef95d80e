import L from 'leaflet';

import { loadTile, TILE_SIZE } from './mapTiles';
import { paintMap, type PlacedTile } from './paintMap';

/** How much is drawn beyond each edge of the view, as a share of its size, so that a finger finds land there. */
const MARGIN = 0.35;
/** With less than this left, the next picture is due. */
const LEAST_MARGIN = 0.1;
const LONGEST_STRETCH_MS = 8;
const SHARPEST = 2;
const RETRY_MS = 4000;

/** Tiles that couldn't be loaded are left empty. */
function placeTiles(corner: L.Point, size: L.Point, zoom: number): Promise<(PlacedTile | null)[]> {
  // Names keep their size: tiles may grow, but hardly shrink, or the names would touch.
  const tileZoom = Math.max(0, Math.floor(zoom - Math.log2(TILE_SIZE / 256) + 0.2));
  const count = 2 ** tileZoom;
  const scale = (256 * 2 ** zoom) / count / TILE_SIZE;
  const width = TILE_SIZE * scale;
  const placed: Promise<PlacedTile | null>[] = [];
  const place = async (x: number, y: number) => {
    const tile = await loadTile(tileZoom, ((x % count) + count) % count, y);
    return tile && { tile, left: x * width - corner.x, top: y * width - corner.y, scale };
  };
  for (let y = Math.max(0, Math.floor(corner.y / width)); y < count && y * width < corner.y + size.y; y += 1) {
    for (let x = Math.floor(corner.x / width); x * width < corner.x + size.x; x += 1) placed.push(place(x, y));
  }
  return Promise.all(placed);
}

/** Paints in short stretches, so that the map still follows the finger. Tells whether the picture was finished. */
async function paintCalmly(steps: Iterator<unknown>, isWanted: () => boolean): Promise<boolean> {
  let start = performance.now();
  while (!steps.next().done) {
    if (performance.now() - start < LONGEST_STRETCH_MS) continue;
    // oxlint-disable-next-line no-await-in-loop
    await new Promise((resolve) => setTimeout(resolve));
    if (!isWanted()) return false;
    start = performance.now();
  }
  return true;
}

/** The part of the world to draw for what the map shows now, in points of its zoom. */
function getArea(map: L.Map, margin: number): L.Bounds {
  const view = map.getPixelBounds();
  const edge = view.getSize().multiplyBy(margin).round();
  return L.bounds(view.min!.subtract(edge), view.max!.add(edge));
}

/**
 * Draws coast, towns and names on one canvas, which moves and grows with the map. A new picture replaces the old one when
 * all of it is there: nothing flickers.
 */
export function addLand(map: L.Map, onDrawn: () => void) {
  const canvas = document.createElement('canvas');
  // Leaflet moves any element that it is given; its types know drawings only.
  const overlay = L.svgOverlay(canvas as unknown as SVGElement, map.getBounds(), { pane: 'tilePane' }).addTo(map);
  let drawn: { zoom: number; area: L.Bounds } | undefined;
  let latest = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;

  const draw = async () => {
    if (latest === Infinity) return; // closed
    latest += 1;
    const current = latest;
    const isWanted = () => current === latest;
    const zoom = map.getZoom();
    const area = getArea(map, MARGIN);
    const tiles = await placeTiles(area.min!, area.getSize(), zoom);
    if (!isWanted()) return;

    const picture = document.createElement('canvas');
    const density = Math.min(window.devicePixelRatio, SHARPEST);
    picture.width = area.getSize().x * density;
    picture.height = area.getSize().y * density;
    const placed = tiles.filter((tile) => tile !== null);
    if (!(await paintCalmly(paintMap(picture, placed, density), isWanted))) return;

    canvas.width = picture.width;
    canvas.height = picture.height;
    if (picture.width > 0 && picture.height > 0) canvas.getContext('2d')?.drawImage(picture, 0, 0);
    picture.width = 0; // gives its memory back at once
    overlay.setBounds(L.latLngBounds(map.unproject(area.min!, zoom), map.unproject(area.max!, zoom)));
    drawn = { zoom, area };
    clearTimeout(retry);
    if (placed.length < tiles.length) retry = setTimeout(() => void draw(), RETRY_MS);
    onDrawn();
  };

  map.on('moveend resize', () => {
    const isCovered = drawn?.zoom === map.getZoom() && drawn.area.contains(getArea(map, LEAST_MARGIN));
    if (!isCovered) void draw();
  });
  map.on('unload', () => {
    latest = Infinity;
    clearTimeout(retry);
  });
  void draw();
  // Names in a typeface that arrives later.
  void document.fonts.ready.then(draw);
}
