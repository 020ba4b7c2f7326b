import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';

/** Keeps the place of a figure, and shows that something is on its way where that takes a while. */
export function FigurePlace() {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSeen(true), 250);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="progressbar" aria-label={appConstants.Loading} aria-busy style={styles.place}>
      {isSeen && (
        <View style={styles.bar}>
          <Picture source={imageConstants.LoaderGif} width={widthPx(96)} height={widthPx(28)} resizeMode="stretch" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: typeScale.figure.lineHeight, justifyContent: 'center' },
  bar: { width: widthPx(96), borderRadius: 8, overflow: 'hidden', opacity: 0.6 },
});
