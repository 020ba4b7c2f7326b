import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { recordsIn } from '../../../core/records';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { linksOf, type NavLink } from '../categoryTree';
import type { DepartmentNavigationParams } from '../routes';
import { catalogueTexts } from '../texts';
import { getLinkRedirection, levelOf } from './shopLinks';

/** One level of the shop's menu: promotions first, then categories and single links, at the end all products. */
export function DepartmentNavigationPage({ route: { params }, navigation }: PageProps<'DepartmentNavigationPage'>) {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header back>{params?.title ?? ' '}</Header>
      {params ? (
        <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
          <Rows level={params} push={navigation.push} />
        </PageScroll>
      ) : (
        <PageNotice
          picture={imageConstants.EmptyCart}
          title={catalogueTexts.Sorry}
          note={catalogueTexts.NoProducts}
          action={appConstants.GoBack}
          onPress={navigation.goBack}
        />
      )}
    </View>
  );
}

type RowsProps = {
  level: DepartmentNavigationParams;
  push: PageProps<'DepartmentNavigationPage'>['navigation']['push'];
};

function Rows({ level, push }: RowsProps) {
  const { data, breadCrumb, trackTitle } = level;
  const { promotions, single, forAll } = linksOf(level);

  const open = (link: NavLink, titles?: string[]) =>
    push(
      ...getLinkRedirection(link, {
        breadCrumb: titles,
        trackTitle: trackTitle ? `${trackTitle}|${link.linkName}` : link.linkName,
      }),
    );

  return (
    <>
      {promotions.map((link) => (
        <LeadingRow key={link.linkURL} isRed name={link.linkName} onPress={() => open(link)} />
      ))}
      {recordsIn(data).map((category) => (
        <LeadingRow
          key={category.title}
          name={category.title}
          onPress={() => push(pageConstants.DepartmentNavigationPage, levelOf(category, level))}
        />
      ))}
      {single.map((link) => (
        <LeadingRow
          key={link.linkURL}
          isRed={link.promotions}
          name={link.linkName}
          onPress={() => open(link, breadCrumb)}
        />
      ))}
      {forAll.map((link) => (
        <LeadingRow key={link.linkURL} isBlue isLast name={link.linkName} onPress={() => open(link, breadCrumb)} />
      ))}
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    // The raised card of the tab bar stands in front of the page's end.
    rows: { paddingHorizontal: widthPx(16), paddingBottom: heightPx(56) },
  }),
);
