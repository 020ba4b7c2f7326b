import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { TrackError } from '../../core/trackError';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { Strip } from '../../shell/widgets/Strip';
import { campaignOf } from './campaigns';
import { linkDestination, listingOf, pictureAddress } from './contentLinks';
import { type CmsComponentRecord, cmsSubComponents } from './contentPage';
import { PictureTile } from './PictureTile';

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
  const [campaign, setCampaign] = useState<Banner[]>();
  const isPersonalised = component?.isPersonalised === true && !!component.target;

  useEffect(() => {
    if (!component || !isPersonalised) return;
    let isCurrent = true;
    campaignBanners(component).then((banners) => isCurrent && setCampaign(banners));
    return () => {
      isCurrent = false;
    };
  }, [component, isPersonalised]);

  const own = cmsSubComponents(component?.subComponents).map(({ title = '', visible, linkUrl, media }) => ({
    source: pictureAddress(media),
    isVisible: visible === true,
    link: linkUrl,
    listing: listingOf(title, linkUrl),
  }));
  if (!isPersonalised) return own;
  // Until it is known whose banners will show, they only have their places.
  if (!campaign) return own.map((banner) => ({ ...banner, source: undefined }));
  return campaign.length > 0 ? campaign : own;
}

async function campaignBanners(component: CmsComponentRecord): Promise<Banner[]> {
  try {
    const campaign = await campaignOf(component);
    return (campaign?.bannerImages ?? []).map(({ url, imageUrl }) => ({
      source: imageUrl,
      isVisible: true,
      link: url,
      listing: { title: '', linkURL: url, trackTitle: '' },
    }));
  } catch (error) {
    TrackError(error);
    return [];
  }
}

const panelStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    panel: { paddingVertical: heightPx(16), borderRadius: widthPx(8), backgroundColor: palette.GrayWhite },
  });
