/**
 * What the map library needs to place its elements, and how the scale looks. It comes with the map's code, because style
 * sheets load with the page.
 */
const rules = `
.leaflet-container{overflow:hidden;position:relative;z-index:0;background:#eef0ee;outline-offset:-2px;touch-action:none;
  -webkit-tap-highlight-color:transparent;user-select:none;-webkit-user-select:none;cursor:grab}
.leaflet-container.leaflet-touch-zoom{touch-action:none}
.leaflet-dragging .leaflet-container,.leaflet-dragging .leaflet-interactive{cursor:grabbing}
.leaflet-pane,.leaflet-marker-icon,.leaflet-image-layer,.leaflet-zoom-box{position:absolute;left:0;top:0}
.leaflet-pane{z-index:400}
.leaflet-tile-pane{z-index:200}
.leaflet-marker-pane{z-index:600}
.leaflet-map-pane canvas{max-width:none}
.leaflet-image-layer,.leaflet-marker-icon{pointer-events:none}
.leaflet-marker-icon.leaflet-interactive{pointer-events:auto;cursor:pointer}
.leaflet-zoom-animated{transform-origin:0 0}
.leaflet-zoom-anim .leaflet-zoom-animated{transition:transform .25s cubic-bezier(0,0,.25,1);will-change:transform}
.leaflet-pan-anim .leaflet-tile{transition:none}
.map-marker>div>div{position:absolute;width:max-content;animation:map-marker-in .2s ease-out}
.map-marker:hover,.map-marker:focus-within{z-index:1000000!important}
.map-marker>div>div:focus{outline:none}
.map-marker>div>div:focus-visible{outline:3px solid #0072ce;outline-offset:-10px;border-radius:160px}
@keyframes map-marker-in{from{opacity:0}}
@media(prefers-reduced-motion:reduce){.map-marker>div>div{animation:none}}
.leaflet-bottom{position:absolute;bottom:var(--covered-bottom);z-index:800;pointer-events:none}
.leaflet-left{left:0}
.leaflet-control-scale{margin:0 0 10px 12px}
.leaflet-control-scale-line{box-sizing:border-box;border:solid #5b6675;border-width:0 1.5px 1.5px;padding:0 4px 2px;background:#fffb;
  font:500 10px/1.3 Montserrat,Arial,sans-serif;color:#414b5a;text-align:center;white-space:nowrap;
  text-shadow:0 0 2px #fff,0 0 2px #fff}
`;

let isAdded = false;

export function addMapStyles() {
  if (isAdded) return;
  const sheet = document.createElement('style');
  sheet.textContent = rules;
  document.head.append(sheet);
  isAdded = true;
}
