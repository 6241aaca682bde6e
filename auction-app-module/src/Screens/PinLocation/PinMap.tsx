import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { IC_LOCATION } from '../../Assets/Images';
import { Icon } from '../../Widgets/Icon';
import { CAMERA_MOVE_MS, MARKER, type PinMapProps } from './types';

/** A few streets. */
const SPAN = { latitudeDelta: 0.0043, longitudeDelta: 0.0034 };

export function PinMap({ focus, pin, showsUser, onTouch, onDragStart, onPin }: PinMapProps) {
  const map = useRef<MapView>(null);
  const isReady = useRef(false);
  useEffect(() => {
    if (isReady.current) map.current?.animateToRegion({ ...focus, ...SPAN }, CAMERA_MOVE_MS);
  }, [focus]);

  // A position may have come before the map could move.
  const catchUp = () => {
    isReady.current = true;
    map.current?.animateToRegion({ ...focus, ...SPAN }, 0);
  };

  return (
    <MapView
      ref={map}
      testID="pin-map"
      style={StyleSheet.absoluteFill}
      initialRegion={{ ...focus, ...SPAN }}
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
