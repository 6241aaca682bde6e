/** As much of Leaflet's style sheet as this map needs. An imported sheet would be loaded at every start of the app. */
export const LEAFLET_STYLES = `
.leaflet-container { overflow: hidden; touch-action: none; user-select: none; cursor: grab; background: #eee; }
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0;
}
.leaflet-tile { visibility: hidden; pointer-events: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-marker-icon > * { pointer-events: none; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-top, .leaflet-bottom { position: absolute; z-index: 1000; }
.leaflet-top { top: 0; }
.leaflet-bottom { bottom: 0; }
.leaflet-left { left: 0; }
.leaflet-right { right: 0; }
.leaflet-bar { margin: 15px; border-radius: 8px; overflow: hidden; box-shadow: 0 1px 4px #0004; }
.leaflet-bar a {
  display: block; width: 40px; font: 22px/40px sans-serif; text-align: center; text-decoration: none;
  color: #000; background: #fff;
}
.leaflet-bar a + a { border-top: 1px solid #e6e6e6; }
.leaflet-bar .leaflet-disabled { color: #bbb; }
.leaflet-control-attribution { padding: 0 5px; font: 11px/18px sans-serif; background: #fffc; }
`;
