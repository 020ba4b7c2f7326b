import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { widthPx } from '../sizing';
import { Picture } from './Picture';

const places = [1, 2, 3, 4, 5];

/** A rating from 0 to 5; only whole stars are filled. */
export function Stars({ rating }: { rating: number }) {
  return (
    <View accessible role="img" aria-label={`${rating} / 5`} style={styles.stars}>
      {places.map((place) => (
        <Picture
          key={place}
          source={place <= rating ? imageConstants.Star : imageConstants.StarBlank}
          width={widthPx(15)}
          height={widthPx(15)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { width: widthPx(83), flexDirection: 'row', justifyContent: 'space-between' },
});
