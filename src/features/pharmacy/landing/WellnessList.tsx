import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { Strip } from '../../../shell/widgets/Strip';
import { ContentBlock } from '../../content/ContentBlock';
import { listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';
import { openWebPage } from '../help/webPages';
import { type TileRoutes, tileRoute } from './tileRoute';

const routes: TileRoutes = [
  [
    'sc1',
    (to) =>
      to.navigate('Shop', {
        screen: pageConstants.CategoryListingPage,
        params: listingOf('Pharmacy', '/OH10005?clppage=sc'),
        initial: false,
      }),
  ],
  ['sc2', openWebPage('virtualDoctor')],
  ['sc3', openWebPage('clinicBooking')],
];

/** Banners about staying well. */
export function WellnessList({ data }: { data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  const banners = cmsSubComponents(data).filter(({ visible }) => visible === true);
  return (
    <ContentBlock title={appConstants.WellnessWeek}>
      <Strip gap={widthPx(8)}>
        {banners.map(({ code, title, media }) => {
          const open = tileRoute(routes, code);
          return (
            <PictureTile
              key={code ?? title}
              name={title}
              source={pictureAddress(media)}
              width={widthPx(331)}
              height={widthPx(140)}
              resizeMode="contain"
              onPress={open && (() => open(navigation))}
            />
          );
        })}
      </Strip>
    </ContentBlock>
  );
}
