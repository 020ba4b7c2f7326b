import { widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { CategoryLandingMenu } from './CategoryLandingMenu';
import { addContentRenderers, byCode, type CmsPageKey } from './contentRenderers';
import { pictureAddress } from './contentLinks';
import { categoryTiles, featuredBrands, productCarousel } from './sharedBlocks';

/** How the editors name the blocks of each department: what all codes begin with, and the ends of two of them. */
const departments: [page: CmsPageKey, prefix: string, chips: string, tiles: string][] = [
  ['ShopBeautyUrl', 'beautycategoryland', 'inbeauty', 'shopbeauty'],
  ['ShopElectricalUrl', 'electricalcatlan', 'inelectrical', 'shopelectrical'],
  ['ShopHealthCategoryUrl', 'healthcategoryland', 'inhealthpharmacy', 'pharmacy'],
  ['ShopHomeUrl', 'homecatlan', 'inhome', 'shophome'],
  ['ShopLuxuryBeautyUrl', 'luxurybeautycatlan', 'inluxury', 'shopluxury'],
  ['ShopMomAndBabyUrl', 'mombabycategoryland', 'inmombaby', 'shopmombaby'],
  ['ShopProfessionalHairUrl', 'professionalhaircatlan', 'inhaircare', 'pharmacy'],
  ['ShopToiletriesUrl', 'toiletriescatlan', 'intoiletries', 'shoptoiletries'],
  ['ShopMomBabyNappiesUrl', 'mombabynappiescatlan', 'innappies', 'shopnappies'],
  ['ShopMomBabyBathChangingUrl', 'mombabybathchangingcatlan', 'inbathchanging', 'shopbathchanging'],
  ['ShopMomBabyFoodFormulasUrl', 'mombabyfoodformulascatlan', 'infoodformula', 'shopfoodformula'],
  ['ShopMomBabyFeedingUrl', 'mombabyfeedingcatlan', 'infeeding', 'shopfeeding'],
  ['ShopBeautyMakeupUrl', 'beautymakeupcategoryland', 'inbeautymakeup', 'shopbeautymakeup'],
  ['ShopBeautySkinCareUrl', 'beautyskincarecategoryland', 'inbeautyskincare', 'shopbeautyskincare'],
  ['ShopBeautyHairCareUrl', 'beautyhaircarecategoryland', 'inbeautyhaircare', 'shopbeautyhaircare'],
  ['ShopOrderOTCMedicationUrl', 'healthcategoryotclan', 'inotc', 'shopotc'],
];

const departmentRenderer = (prefix: string, chips: string, tiles: string) =>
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

addContentRenderers(Object.fromEntries(departments.map(([page, ...codes]) => [page, departmentRenderer(...codes)])));
