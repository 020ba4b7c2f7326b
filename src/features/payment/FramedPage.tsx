import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { WebFrame, type WebFrameProps } from '../../platform/WebFrame';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';

/** A web page, or the sign that it is on its way. The header above it can be used meanwhile. */
export function FramedPage({ onLoadEnd, onFailure, ...frame }: WebFrameProps) {
  const palette = usePalette();
  const styles = frameStyles(palette);
  const [isLoading, setIsLoading] = useState(true);
  const end = (tell?: () => void) => () => {
    setIsLoading(false);
    tell?.();
  };

  return (
    <View style={styles.place}>
      <WebFrame {...frame} onLoadEnd={end(onLoadEnd)} onFailure={end(onFailure)} />
      {isLoading && (
        <View accessible role="progressbar" aria-label={appConstants.Loading} aria-busy style={styles.loading}>
          <ActivityIndicator size="large" color={palette.PrimaryColor} />
        </View>
      )}
    </View>
  );
}

const frameStyles = themed((palette) =>
  StyleSheet.create({
    place: { flex: 1, backgroundColor: palette.GrayWhite },
    loading: {
      ...StyleSheet.absoluteFill,
      paddingTop: heightPx(200),
      alignItems: 'center',
      pointerEvents: 'none',
    },
  }),
);
