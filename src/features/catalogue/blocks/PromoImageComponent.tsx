import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { linkDestination, listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';

/** Small promotion pictures, two beside each other. */
export function PromoImageComponent({ data }: { data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  const open = ({ title = '', linkUrl }: CmsSubComponent) =>
    navigation.navigate('Shop', {
      screen: linkDestination(linkUrl, ['/rest/']),
      params: listingOf(title, linkUrl),
      initial: false,
    });

  return (
    <View style={styles.row}>
      {cmsSubComponents(data)
        .filter(({ visible }) => visible === true)
        .map((promotion) => (
          <PictureTile
            key={promotion.code ?? promotion.linkUrl}
            name={promotion.title}
            source={pictureAddress(promotion.media)}
            width={widthPx(164)}
            height={widthPx(80)}
            onPress={() => open(promotion)}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginTop: heightPx(16),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: heightPx(8),
  },
});
