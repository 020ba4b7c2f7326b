import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { Strip } from '../../../shell/widgets/Strip';
import { ContentBlock } from '../../content/ContentBlock';
import { LinkGenerate, linkDestination, listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';
import { leadsToDepartment } from '../departmentPage';

type PharmacyServicesCarouselProps = {
  title?: string;
  data?: readonly CmsSubComponent[];
  linkName?: string;
  linkUrl?: string;
};
type Navigation = ReturnType<typeof useAppNavigation>;

const openPharmacy = (screen: 'OrderNewPrescription' | 'MedicationTypePage' | 'YourScriptsPage') => (to: Navigation) =>
  to.navigate(pageConstants.PharmacyNavigator, { screen });
const openStores = (to: Navigation) =>
  to.navigate(pageConstants.AccountNavigator, { screen: pageConstants.StoreLocatorPage });

const services = new Map([
  ['shoplanding-pharmacy-services-sc1', openPharmacy('OrderNewPrescription')],
  ['shoplanding-pharmacy-services-sc2', openPharmacy('MedicationTypePage')],
  ['shoplanding-pharmacy-services-sc3', openPharmacy('YourScriptsPage')],
  ['shoplanding-pharmacy-services-sc4', openStores],
  ['shoplanding-pharmacy-services-sc5', openStores],
]);

/** What the pharmacy does for its customers, as banners. One whose code we don't know is a picture and no more. */
export function PharmacyServicesCarousel({ title, data, linkName, linkUrl }: PharmacyServicesCarouselProps) {
  const navigation = useAppNavigation();
  const openLink = () => {
    const code = LinkGenerate(linkUrl);
    const screen = linkDestination(linkUrl, leadsToDepartment(code) ? ['all-brands', 'clp'] : ['all-brands']);
    navigation.navigate(screen, { ...listingOf(title, linkUrl), code });
  };

  return (
    <ContentBlock title={appConstants.PharmacyServices} linkName={linkName || appConstants.ViewAll} onLink={openLink}>
      <Strip>
        {cmsSubComponents(data).map((service) => {
          const open = services.get(service.code ?? '');
          return (
            <PictureTile
              key={service.code ?? service.title}
              name={service.title}
              source={pictureAddress(service.media)}
              width={widthPx(327)}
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
