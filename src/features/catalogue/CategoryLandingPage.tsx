import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../shell/routes';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { LinkGenerate } from '../content/contentLinks';
import { PageBlocks } from '../content/PageBlocks';
import { useContentPage } from '../content/useContentPage';
import { departmentPage } from './departmentPage';

type LandingProps = PageProps<'CategoryLandingPage'>;

/** The landing page of one department. A category without one, such as a link may name, shows its products. */
export function CategoryLandingPage(props: LandingProps) {
  const { code } = props.route.params;
  const department = departmentPage(code);
  if (department) return <Department {...department} />;
  const [category] = /OH\w+/.exec(code) ?? [];
  return category ? <Products {...props} category={category} /> : <NoDepartment />;
}

function Products({ navigation, category }: LandingProps & { category: string }) {
  useEffect(
    () => navigation.replace(pageConstants.CategoryListingPage, { linkURL: LinkGenerate(category) }),
    [navigation, category],
  );
  return null;
}

function Department({ path, pageKey }: NonNullable<ReturnType<typeof departmentPage>>) {
  const content = useContentPage(path, pageKey);
  const heading = content.page?.components?.find(({ sectionName }) => sectionName === '1');
  return (
    <Frame title={heading?.title}>
      <PageBlocks {...content} />
    </Frame>
  );
}

function NoDepartment() {
  const navigation = useAppNavigation();
  return (
    <Frame>
      <PageFailure action={appConstants.GoBack} onPress={navigation.goBack} />
    </Frame>
  );
}

function Frame({ title, children }: { title?: string; children: React.ReactNode }) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  const openSearch = () =>
    navigation.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.AlgoliaSearchPage });
  return (
    <View style={styles.page}>
      <Header back search onSearch={openSearch}>
        {title || ' '}
      </Header>
      {children}
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.PrimaryBG } }));
