import Constants from 'expo-constants';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import Map, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { GRAY1, RED } from '@/theme/colors';
import { FARTHEST, NEAREST, type MapViewProps } from './mapShape';

/** An iOS build without a key for these maps has only the system's own. */
const provider =
  Platform.OS === 'android' || Constants.expoConfig?.extra?.hasGoogleMaps ? PROVIDER_GOOGLE : undefined;

/** A map with the user's position on it. */
export function MapView({ region, onRegionChange, marker, isStill = false, style }: MapViewProps) {
  const map = useRef<Map>(null);
  useEffect(() => {
    if (region) map.current?.animateToRegion(region, 500);
  }, [region]);
  return (
    <Map
      ref={map}
      provider={provider}
      initialRegion={region}
      onRegionChange={onRegionChange}
      showsUserLocation
      showsMyLocationButton={false}
      showsCompass
      showsPointsOfInterests
      rotateEnabled
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      minZoomLevel={FARTHEST}
      maxZoomLevel={NEAREST}
      tintColor={RED}
      userInterfaceStyle="dark"
      loadingEnabled
      loadingBackgroundColor={GRAY1}
      style={[{ flex: 1 }, style]}
    >
      {marker && <Marker coordinate={marker} />}
    </Map>
  );
}
