import { directed } from '@sellvane/platform/mirror/directed';
import * as Leaflet from 'leaflet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { IC_LOCATION } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import type { Coordinate } from '../../Navigation/params';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { Icon } from '../../Widgets/Icon';
import { LEAFLET_STYLES } from './leafletStyles';
import { CAMERA_MOVE_MS, MARKER, type PinMapProps, ZOOM } from './types';

const POSITION_DOT = { radius: 7, color: Colors.white, fillColor: Colors.blueShade, fillOpacity: 1 };

const toLeaflet = ({ latitude, longitude }: Coordinate) => Leaflet.latLng(latitude, longitude);

export function PinMap({ focus, pin, position, onTouch, onDragStart, onPin }: PinMapProps) {
  const frame = useRef<HTMLDivElement>(null);
  const picture = useRef<HTMLDivElement>(null);
  const drawn = useRef<{ map: Leaflet.Map; marker: Leaflet.Marker }>(null);

  const tellDragStart = useEffectEvent(onDragStart);
  const tellPin = useEffectEvent((point: Leaflet.LatLng) => {
    // The map repeats itself to the east and the west.
    const { lat, lng } = point.wrap();
    onPin({ latitude: lat, longitude: lng });
  });
  const draw = useEffectEvent(() => {
    const { url, attribution } = ConfigManager.mapTiles;
    const map = Leaflet.map(frame.current!, { zoomControl: false, attributionControl: false });
    map.setView(toLeaflet(focus), ZOOM);
    Leaflet.tileLayer(url, { attribution, maxZoom: 19 }).addTo(map);
    const position = directed('topleft', 'topright');
    Leaflet.control
      .zoom({
        position,
        zoomInTitle: translate('BookCar.zoomIn'),
        zoomOutTitle: translate('BookCar.zoomOut'),
      })
      .addTo(map);
    if (attribution) Leaflet.control.attribution({ prefix: false }).addTo(map);
    const { width, height } = MARKER;
    const icon = Leaflet.divIcon({
      html: picture.current!,
      iconSize: [width, height],
      iconAnchor: [width / 2, height],
    });
    const marker = Leaflet.marker(toLeaflet(pin), { icon, draggable: true, autoPan: true, keyboard: false });
    return { map, marker: marker.addTo(map) };
  });

  useEffect(() => {
    const { map, marker } = (drawn.current = draw());
    map.on('click', ({ latlng }) => tellPin(latlng));
    marker.on('dragstart', () => tellDragStart()).on('dragend', () => tellPin(marker.getLatLng()));
    // The screen may get its size after the map was drawn.
    const sizes = new ResizeObserver(() => map.invalidateSize());
    sizes.observe(map.getContainer());
    return () => {
      sizes.disconnect();
      // Leaflet ends a zoom by a timer, which would reach for the map that is gone.
      Object.assign(map, { _animatingZoom: false }).remove();
    };
  }, []);

  useEffect(() => {
    drawn.current?.marker.setLatLng(toLeaflet(pin));
  }, [pin]);

  useEffect(() => {
    drawn.current?.map.setView(toLeaflet(focus), ZOOM, { duration: CAMERA_MOVE_MS / 1000 });
  }, [focus]);

  useEffect(() => {
    if (!position || !drawn.current) return;
    const dot = Leaflet.circleMarker(toLeaflet(position), POSITION_DOT).addTo(drawn.current.map);
    return () => void dot.remove();
  }, [position]);

  return (
    <>
      <style>{LEAFLET_STYLES}</style>
      <div
        ref={frame}
        data-testid="pin-map"
        dir="ltr"
        style={{ position: 'absolute', inset: 0, zIndex: 0 }}
        // Leaflet stops some of these on their way up.
        onPointerDownCapture={onTouch}
        onWheelCapture={onTouch}
        onKeyDownCapture={onTouch}
      />
      {/* Leaflet takes the picture from here into its marker. */}
      <div hidden>
        <div ref={picture} data-testid="pin-marker">
          <Icon img={IC_LOCATION} style={MARKER} />
        </div>
      </div>
    </>
  );
}
