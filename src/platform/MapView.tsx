import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type PhoneMap from 'react-native-maps';
import type { PictureSource } from './picturesAhead';
import type { Position } from './position';

/** What a map shows: its middle, and how far it reaches from edge to edge, in degrees. */
export type Region = Position & { latitudeDelta: number; longitudeDelta: number };

/** A pin that stands on a place. */
export type MapMarker = {
  id: string;
  at: Position;
  picture: PictureSource;
  width: number;
  height: number;
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  /** Opens above the pin when it is tapped. */
  callout?: { title: string; text: string };
};

export type MapHandle = {
  /** Moves the map until it shows all of a region, in half a second. */
  animateToRegion: (region: Region) => void;
};

export type MapViewProps = {
  initialRegion: Region;
  markers?: MapMarker[];
  /** Shows the customer's dot, as soon as the app may know where they are. */
  showsUserLocation?: boolean;
  /** False: the place in its middle stays there. */
  canPan?: boolean;
  /** How much of its lower end something else covers: the map's middle is that of the rest. */
  coveredBelow?: number;
  /** The map has come to rest, after a move by the customer or by `animateToRegion`. */
  onRegionChangeComplete?: (region: Region) => void;
  ref?: Ref<MapHandle>;
};

const animationTime = 500;

// Loaded when somebody first looks at a map.
const library = () => require('react-native-maps') as typeof import('react-native-maps');

/** A map that fills its place. */
export function MapView({
  initialRegion,
  markers = [],
  showsUserLocation = false,
  canPan = true,
  coveredBelow = 0,
  onRegionChangeComplete,
  ref,
}: MapViewProps) {
  const { default: GoogleMap, PROVIDER_GOOGLE } = library();
  const map = useRef<PhoneMap>(null);
  useImperativeHandle(
    ref,
    () => ({ animateToRegion: (region) => map.current?.animateToRegion(region, animationTime) }),
    [],
  );

  return (
    <View style={styles.place}>
      <GoogleMap
        ref={map}
        provider={PROVIDER_GOOGLE}
        initialRegion={initialRegion}
        mapPadding={{ top: 0, right: 0, bottom: coveredBelow, left: 0 }}
        scrollEnabled={canPan}
        rotateEnabled={false}
        pitchEnabled={false}
        moveOnMarkerPress={false}
        toolbarEnabled={false}
        showsUserLocation={showsUserLocation}
        showsMyLocationButton={false}
        loadingEnabled
        onRegionChangeComplete={onRegionChangeComplete}
        style={StyleSheet.absoluteFill}
      >
        {markers.map(({ id, ...marker }) => (
          <Pin key={id} {...marker} />
        ))}
      </GoogleMap>
    </View>
  );
}

function Pin({ at, picture, width, height, label, onPress, callout }: Omit<MapMarker, 'id'>) {
  const { Marker } = library();
  const [drawn, setDrawn] = useState<PictureSource>();
  return (
    <Marker
      coordinate={at}
      anchor={{ x: 0.5, y: 1 }}
      calloutAnchor={{ x: 0.5, y: 0 }}
      title={callout?.title}
      description={callout?.text}
      accessibilityLabel={label}
      tracksViewChanges={drawn !== picture} // a chosen pin is drawn anew, and then rests
      onPress={onPress}
    >
      <Image
        source={picture as number}
        fadeDuration={0}
        resizeMode="contain"
        onLoadEnd={() => setDrawn(picture)}
        style={{ width, height }}
      />
    </Marker>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, overflow: 'hidden' } });
