import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';

type PlaceProps = { width: number; height: number; style: StyleProp<ViewStyle> };

/** Keeps the place of what is on its way, and shows that something is where that takes a while. */
function Place({ width, height, style }: PlaceProps) {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSeen(true), 250);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="progressbar" aria-label={appConstants.Loading} aria-busy style={style}>
      {isSeen && (
        <View style={[styles.bar, { width }]}>
          <Picture source={imageConstants.LoaderGif} width={width} height={height} resizeMode="stretch" />
        </View>
      )}
    </View>
  );
}

export const FigurePlace = () => <Place width={widthPx(96)} height={widthPx(28)} style={styles.figure} />;

/** Of the next section of the card's home. */
export const SectionPlace = () => <Place width={widthPx(343)} height={heightPx(160)} style={styles.section} />;

const styles = StyleSheet.create({
  figure: { height: typeScale.figure.lineHeight, justifyContent: 'center' },
  section: { marginTop: heightPx(32), alignItems: 'center' },
  bar: { borderRadius: 8, overflow: 'hidden', opacity: 0.6 },
});
