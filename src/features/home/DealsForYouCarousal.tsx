import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrackError } from '../../platform/trackError';
import { heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { ProductCarousel } from '../catalogue/ProductCarousel';
import { storedCampaign } from '../content/campaigns';
import { pictureAddress } from '../content/contentLinks';
import type { CmsComponentRecord } from '../content/contentPage';

/** Products in front of a tall banner, which stands alone while there are none. */
export function DealsForYouCarousal({ data }: { data: CmsComponentRecord }) {
  const { title, description, linkName, linkUrl } = data;
  return (
    <View style={styles.frame}>
      <HalwenImageUri source={useBanner(data)} width={widthPx(343)} height={widthPx(565)} resizeMode="stretch" />
      <ProductCarousel
        type="MyHalwen"
        title={title}
        data={description}
        linkName={linkName}
        linkUrl={linkUrl}
        component={data}
        style={styles.products}
      />
    </View>
  );
}

/** The banner is chosen once: it doesn't change under the customer's eyes. */
function useBanner(data: CmsComponentRecord) {
  const [component] = useState(data);
  const [banner, setBanner] = useState<string>();

  useEffect(() => {
    storedCampaign(component)
      .then((campaign) => setBanner(campaign?.bannerImage || pictureAddress(component.media)))
      .catch(TrackError);
  }, [component]);

  return banner;
}

const styles = StyleSheet.create({
  frame: {
    width: widthPx(343),
    height: widthPx(565),
    marginVertical: heightPx(24),
    alignSelf: 'center',
    borderRadius: widthPx(16),
    overflow: 'hidden',
  },
  // Two whole tiles fit, as far from the one edge as from the other: the strip brings more distance than there is room.
  products: { position: 'absolute', left: widthPx(-7), right: widthPx(-7), bottom: heightPx(16) },
});
