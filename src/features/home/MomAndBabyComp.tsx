import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../core/pageConstants';
import { TrackError } from '../../core/trackError';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { campaignOf } from '../content/campaigns';
import { listingOf, pictureAddress } from '../content/contentLinks';
import type { CmsComponentRecord } from '../content/contentPage';
import { PictureTile } from '../content/PictureTile';

/** A tall banner that leads to products; a campaign chosen for this customer may replace picture and link. */
export function MomAndBabyComp({ data }: { data: CmsComponentRecord }) {
  const navigation = useAppNavigation();
  const { source, link } = useBanner(data);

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

/** Neither picture nor link is known at first. */
function useBanner(data: CmsComponentRecord) {
  const [banner, setBanner] = useState<{ source?: string; link?: string }>({});

  useEffect(() => {
    let isCurrent = true;
    campaignOf(data)
      .then((campaign) => {
        if (!isCurrent) return;
        const source = campaign?.bannerImage || pictureAddress(data.media);
        setBanner({ source, link: campaign?.imageUrl || data.linkUrl });
      })
      .catch(TrackError);
    return () => {
      isCurrent = false;
    };
  }, [data]);

  return banner;
}

const styles = StyleSheet.create({ banner: { marginVertical: heightPx(16), alignItems: 'center' } });
