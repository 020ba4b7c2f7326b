import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../shell/routes';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageBlocks } from '../content/PageBlocks';
import { useContentPage } from '../content/useContentPage';
import { departmentPage } from './departmentPage';

/** The landing page of one department. */
export function CategoryLandingPage({ route }: PageProps<'CategoryLandingPage'>) {
  const department = departmentPage(route.params.code);
  return department ? <Department {...department} /> : <NoDepartment />;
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
