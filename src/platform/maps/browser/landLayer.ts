import L from 'leaflet';

import { loadTile, TILE_SIZE } from './mapTiles';
import { paintMap, type PlacedTile } from './paintMap';

/** How much is drawn beyond each edge of the view, as a share of its size, so that a finger finds land there. */
const MARGIN = 0.3;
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

/**
 * Draws coast, towns and names on one canvas, which moves and grows with the map. After each move the new picture
 * replaces the old one when all of it is there: nothing flickers.
 */
export function addLand(map: L.Map, onDrawn: () => void) {
  const canvas = document.createElement('canvas');
  // Leaflet moves any element that it is given; its types know drawings only.
  const overlay = L.svgOverlay(canvas as unknown as SVGElement, map.getBounds(), { pane: 'tilePane' }).addTo(map);
  let latest = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;

  const draw = async () => {
    if (latest === Infinity) return; // closed
    latest += 1;
    const current = latest;
    const zoom = map.getZoom();
    const view = map.getPixelBounds();
    const margin = view.getSize().multiplyBy(MARGIN).round();
    const corner = view.min!.subtract(margin);
    const size = view.getSize().add(margin.multiplyBy(2));
    const tiles = await placeTiles(corner, size, zoom);
    if (current !== latest) return;
    const placed = tiles.filter((tile) => tile !== null);
    clearTimeout(retry);
    if (placed.length < tiles.length) retry = setTimeout(() => void draw(), RETRY_MS);

    const density = Math.min(window.devicePixelRatio, SHARPEST);
    canvas.width = size.x * density;
    canvas.height = size.y * density;
    if (placed.length > 0) paintMap(canvas, placed, density);
    overlay.setBounds(L.latLngBounds(map.unproject(corner, zoom), map.unproject(corner.add(size), zoom)));
    onDrawn();
  };

  map.on('moveend resize', () => void draw());
  map.on('unload', () => {
    latest = Infinity;
    clearTimeout(retry);
  });
  void draw();
  // Names in a typeface that arrives later.
  void document.fonts.ready.then(draw);
}
