import { widthPx } from '../../../shell/sizing';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { CategoryLandingMenu } from './CategoryLandingMenu';
import { byCode } from '../../content/contentRenderers';
import { pictureAddress } from '../../content/contentLinks';
import { categoryTiles, featuredBrands, productCarousel } from './sharedBlocks';

/** How the editors name a department's blocks: what all codes begin with, and the ends of two of them. */
const department = (prefix: string, chips: string, tiles: string) =>
  byCode({
    [`${prefix}-image`]: ({ media }) => (
      <HalwenImageUri source={pictureAddress(media)} width={widthPx(375)} height={widthPx(200)} resizeMode="cover" />
    ),
    [`${prefix}-${chips}`]: ({ title, subComponents }) => <CategoryLandingMenu title={title} data={subComponents} />,
    [`${prefix}-halwenbrands`]: featuredBrands,
    [`${prefix}-halwenrecommends`]: productCarousel,
    [`${prefix}-latestpromo`]: productCarousel,
    [`${prefix}-${tiles}`]: categoryTiles,
  });

export const renderers = {
  ShopBeautyUrl: department('beautycategoryland', 'inbeauty', 'shopbeauty'),
  ShopElectricalUrl: department('electricalcatlan', 'inelectrical', 'shopelectrical'),
  ShopHealthCategoryUrl: department('healthcategoryland', 'inhealthpharmacy', 'pharmacy'),
  ShopHomeUrl: department('homecatlan', 'inhome', 'shophome'),
  ShopLuxuryBeautyUrl: department('luxurybeautycatlan', 'inluxury', 'shopluxury'),
  ShopMomAndBabyUrl: department('mombabycategoryland', 'inmombaby', 'shopmombaby'),
  ShopProfessionalHairUrl: department('professionalhaircatlan', 'inhaircare', 'pharmacy'),
  ShopToiletriesUrl: department('toiletriescatlan', 'intoiletries', 'shoptoiletries'),
  ShopMomBabyNappiesUrl: department('mombabynappiescatlan', 'innappies', 'shopnappies'),
  ShopMomBabyBathChangingUrl: department('mombabybathchangingcatlan', 'inbathchanging', 'shopbathchanging'),
  ShopMomBabyFoodFormulasUrl: department('mombabyfoodformulascatlan', 'infoodformula', 'shopfoodformula'),
  ShopMomBabyFeedingUrl: department('mombabyfeedingcatlan', 'infeeding', 'shopfeeding'),
  ShopBeautyMakeupUrl: department('beautymakeupcategoryland', 'inbeautymakeup', 'shopbeautymakeup'),
  ShopBeautySkinCareUrl: department('beautyskincarecategoryland', 'inbeautyskincare', 'shopbeautyskincare'),
  ShopBeautyHairCareUrl: department('beautyhaircarecategoryland', 'inbeautyhaircare', 'shopbeautyhaircare'),
  ShopOrderOTCMedicationUrl: department('healthcategoryotclan', 'inotc', 'shopotc'),
};
