import { isDrawnByAndroid } from '@sellvane/platform/device';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { IC_LOCATION } from '../../Assets/Images';
import type { Coordinate } from '../../Navigation/params';
import { Icon } from '../../Widgets/Icon';
import { CAMERA_MOVE_MS, MARKER, type PinMapProps, ZOOM } from './types';

const regionAround = (point: Coordinate) => ({ ...point, latitudeDelta: 0.0043, longitudeDelta: 0.0034 });
const cameraOver = (center: Coordinate) => ({ center, zoom: ZOOM, heading: 0, pitch: 0 });

/** Google's map, on Android, ends the app when it is given a region before it knows its size. A camera needs none. */
const startAt = (point: Coordinate) =>
  isDrawnByAndroid ? { initialCamera: cameraOver(point) } : { initialRegion: regionAround(point) };

function move(map: MapView | null, to: Coordinate, duration: number) {
  if (!isDrawnByAndroid) map?.animateToRegion(regionAround(to), duration);
  else if (duration) map?.animateCamera(cameraOver(to), { duration });
  else map?.setCamera(cameraOver(to));
}

export function PinMap({ focus, pin, showsUser, onTouch, onDragStart, onPin }: PinMapProps) {
  const map = useRef<MapView>(null);
  const isReady = useRef(false);
  useEffect(() => {
    if (isReady.current) move(map.current, focus, CAMERA_MOVE_MS);
  }, [focus]);

  // A position may have come before the map could move.
  const catchUp = () => {
    isReady.current = true;
    move(map.current, focus, 0);
  };

  return (
    <MapView
      ref={map}
      testID="pin-map"
      style={StyleSheet.absoluteFill}
      {...startAt(focus)}
      rotateEnabled={false}
      zoomControlEnabled
      showsCompass
      showsUserLocation={showsUser}
      showsMyLocationButton
      userLocationCalloutEnabled
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapReady={catchUp}
      onTouchStart={onTouch}
      onPress={({ nativeEvent }) => onPin(nativeEvent.coordinate)}
      // Google's map tells a tap on a shop or a park in this way only.
      onPoiClick={({ nativeEvent }) => onPin(nativeEvent.coordinate)}
    >
      <Marker
        testID="pin-marker"
        draggable
        coordinate={pin}
        // The tip is the point: Google's map anchors there, Apple's at the middle.
        centerOffset={{ x: 0, y: -MARKER.height / 2 }}
        onDragStart={onDragStart}
        onDragEnd={({ nativeEvent }) => onPin(nativeEvent.coordinate)}
      >
        <Icon img={IC_LOCATION} style={MARKER} />
      </Marker>
    </MapView>
  );
}
