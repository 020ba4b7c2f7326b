import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../core/pageConstants';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { useCampaign } from '../content/campaigns';
import { listingOf, pictureAddress } from '../content/contentLinks';
import type { CmsComponentRecord } from '../content/contentPage';
import { PictureTile } from '../content/PictureTile';

/** A tall banner that leads to products; a campaign chosen for this customer may replace picture and link. */
export function MomAndBabyComp({ data }: { data: CmsComponentRecord }) {
  const navigation = useAppNavigation();
  const campaign = useCampaign(data);
  const isKnown = campaign !== undefined;
  const source = isKnown ? campaign?.bannerImage || pictureAddress(data.media) : undefined;
  const link = isKnown ? campaign?.imageUrl || data.linkUrl : undefined;

  const openListing = () => {
    const params = listingOf(data.linkName, link);
    navigation.navigate('Shop', { screen: pageConstants.CategoryListingPage, params, initial: false });
  };

  return (
    <View style={styles.banner}>
      <PictureTile
        name={data.linkName}
        source={source}
        width={widthPx(343)}
        height={widthPx(400)}
        onPress={link ? openListing : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ banner: { marginVertical: heightPx(16), alignItems: 'center' } });
