import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { Strip } from '../../../shell/widgets/Strip';
import { useCampaign } from '../../content/campaigns';
import { linkDestination, listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsComponentRecord, cmsSubComponents } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';

type Banner = { source?: string; isVisible: boolean; link?: string; listing: ReturnType<typeof listingOf> };

/** Large banners: those of a campaign chosen for this customer, else the block's own. Without any there is no panel. */
export function CardCarousel({ data }: { data?: CmsComponentRecord }) {
  const navigation = useAppNavigation();
  const banners = useBanners(data);
  const styles = panelStyles(usePalette());
  if (banners.length === 0) return null;

  const open = ({ link, listing }: Banner) =>
    navigation.navigate('Shop', { screen: linkDestination(link, ['/rest/']), params: listing, initial: false });

  return (
    <View style={styles.panel}>
      <Strip>
        {banners
          .filter(({ isVisible }) => isVisible)
          .map((banner, place) => (
            <PictureTile
              // biome-ignore lint/suspicious/noArrayIndexKey: a campaign may repeat a banner
              key={place}
              name={banner.listing.title || appConstants.Promotion}
              source={banner.source}
              width={widthPx(327)}
              height={widthPx(327)}
              resizeMode="contain"
              onPress={banner.source ? () => open(banner) : undefined}
            />
          ))}
      </Strip>
    </View>
  );
}

function useBanners(component: CmsComponentRecord | undefined): Banner[] {
  const campaign = useCampaign(component);
  const own = cmsSubComponents(component?.subComponents).map(({ title = '', visible, linkUrl, media }) => ({
    source: pictureAddress(media),
    isVisible: visible === true,
    link: linkUrl,
    listing: listingOf(title, linkUrl),
  }));
  // Until it is known whose banners will show, they only have their places.
  if (campaign === undefined) return own.map((banner) => ({ ...banner, source: undefined }));
  if (!campaign?.bannerImages?.length) return own;
  return campaign.bannerImages.map(({ url, imageUrl }) => ({
    source: imageUrl,
    isVisible: true,
    link: url,
    listing: { title: '', linkURL: url, trackTitle: '' },
  }));
}

const panelStyles = themed((palette) =>
  StyleSheet.create({
    panel: { paddingVertical: heightPx(16), borderRadius: widthPx(8), backgroundColor: palette.GrayWhite },
  }),
);
