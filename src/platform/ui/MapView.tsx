import Constants from 'expo-constants';
import { useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import Map, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { GRAY1, RED } from '@/theme/colors';
import { JAKARTA, MIN_MAP_ZOOM, MAX_MAP_ZOOM, type MapViewProps } from './mapTypes';

/** Without a Google Maps key, iOS falls back to Apple Maps; Android would crash, so it shows no map. */
const provider = Constants.expoConfig?.extra?.hasMapsKey?.[Platform.OS] ? PROVIDER_GOOGLE : undefined;
const hasMaps = Boolean(provider) || Platform.OS === 'ios';

export function MapView({ region, onRegionChange, marker, isStatic = false, style }: MapViewProps) {
  const map = useRef<Map>(null);
  useEffect(() => {
    if (region) map.current?.animateToRegion(region, 500);
  }, [region]);
  if (!hasMaps) return <View style={[{ flex: 1, backgroundColor: GRAY1 }, style]} />;
  return (
    <Map
      ref={map}
      provider={provider}
      initialRegion={region ?? JAKARTA}
      onRegionChange={onRegionChange}
      showsUserLocation
      showsMyLocationButton={false}
      showsCompass
      showsPointsOfInterests
      rotateEnabled
      scrollEnabled={!isStatic}
      zoomEnabled={!isStatic}
      minZoomLevel={MIN_MAP_ZOOM}
      maxZoomLevel={MAX_MAP_ZOOM}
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
