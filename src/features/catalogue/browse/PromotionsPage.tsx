import { onlyShown } from '../../../core/onlyShown';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { isOwnPath } from '../../../core/ownPath';
import { pageConstants } from '../../../core/pageConstants';
import { getService } from '../../../core/services';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useReading } from '../../../shell/useReading';
import { ListPicker } from '../../../shell/widgets/ListPicker';
import { Strip } from '../../../shell/widgets/Strip';
import { LinkGenerate, pathOf } from '../../content/contentLinks';
import { type CmsPage, cmsResponse, cmsSubComponents } from '../../content/contentPage';
import { PageBlocks } from '../../content/PageBlocks';
import { useContentPage } from '../../content/useContentPage';

/** Promotions as large pictures: all of them, or the page of a single one. */
export function PromotionsPage({ route }: PageProps<'PromotionLandingPage' | 'PromoNavigationPage'>) {
  const link = route.params?.promoNavigationUrl;
  return link ? <LinkedPromotions link={link} /> : <AllPromotions />;
}

const AllPromotions = () => (
  <Promotions {...useContentPage(apiConstants.ShopPromoLandingUrl, dBConstants.ShopPromoLandingUrl)} />
);

function LinkedPromotions({ link }: { link: string }) {
  const { value, isReading, retry } = useReading(link, () => loadPromotions(pathOf(link)));
  return <Promotions page={value ?? (isReading ? undefined : {})} retry={retry} />;
}

/** A page that a promotion's link names. It isn't kept, and comes from nowhere but our back end. */
async function loadPromotions(path: string): Promise<CmsPage | undefined> {
  if (!isOwnPath(path)) return undefined;
  const answer = await onlyShown(getService.serviceCall<Partial<CmsPage>>(path, {}, true));
  return answer.fetch_status === 'Fail' ? undefined : cmsResponse(answer, dBConstants.ShopPromoLandingUrl);
}

type PromotionsProps = { page?: Partial<CmsPage>; retry: () => void };

function Promotions({ page, retry }: PromotionsProps) {
  const isFocused = useIsFocused();
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header back>{appConstants.Promotions}</Header>
      {/* A choice leads away: nothing is chosen when the customer comes back. */}
      <PromotionChips key={String(isFocused)} page={page} />
      <PageBlocks page={page} retry={retry} isOnGround />
    </View>
  );
}

const choosers = [
  { code: 'promotion-filters-categories', title: appConstants.CategoryFilter },
  { code: 'promotion-filters-promotype', title: appConstants.PromotionType },
];

function PromotionChips({ page }: Pick<PromotionsProps, 'page'>) {
  const navigation = useAppNavigation();
  const chips = choosers.flatMap(({ code, title }) => {
    const blocks = page?.components?.filter((block) => block.visible === true && block.code === code);
    const options = cmsSubComponents(blocks?.at(-1)?.subComponents);
    return options.length ? { title, options } : [];
  });
  if (chips.length === 0) return null;

  const openListing = (link: string) =>
    navigation.navigate('Shop', {
      screen: pageConstants.CategoryListingPage,
      params: { title: appConstants.Promotion, linkURL: LinkGenerate(link) },
      initial: false,
    });

  return (
    <View style={styles.chips}>
      <Strip gap={widthPx(8)}>
        {chips.map(({ title, options }) => (
          <ListPicker key={title} isOrder title={title} data={options} handleSelect={openListing} />
        ))}
      </Strip>
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.PrimaryBG } }));

const styles = StyleSheet.create({ chips: { height: 44 + heightPx(8), justifyContent: 'center' } });
