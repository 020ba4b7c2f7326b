import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { Strip } from '../../../shell/widgets/Strip';
import { ContentBlock } from '../../content/ContentBlock';
import { listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';

/** A heading over square banners. The heading is also the title of every listing that they open. */
export function BannerCarousel({ title, data }: { title?: string; data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  return (
    <ContentBlock title={title}>
      <Strip>
        {cmsSubComponents(data).map((banner) => (
          <PictureTile
            key={banner.code ?? banner.linkUrl}
            name={banner.title || title}
            source={pictureAddress(banner.media)}
            width={widthPx(193)}
            height={widthPx(193)}
            radius={widthPx(6)}
            onPress={() => navigation.navigate(pageConstants.CategoryListingPage, listingOf(title, banner.linkUrl))}
          />
        ))}
      </Strip>
    </ContentBlock>
  );
}
