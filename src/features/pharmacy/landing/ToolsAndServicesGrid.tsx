import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { getScripts, type PatientScripts } from '../../../core/patientRecords';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useReading } from '../../../shell/useReading';
import { ContentBlock } from '../../content/ContentBlock';
import { LinkGenerate, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';
import { openStoreFinder, openWebPage } from '../help/webPages';
import { type TileRoutes, tileRoute } from './tileRoute';

type Held = { linkUrl?: string; scriptData?: ServiceAnswer<PatientScripts> };

/** The department that a link names, or the link as the department page reads it. */
function departmentOf(link = '') {
  const [, category] = link.includes('all-brands?cat=') ? link.split('cat=') : [];
  return category ?? LinkGenerate(link);
}

const routes: TileRoutes<Held> = [
  [
    'sc1',
    (to, { scriptData }) =>
      to.navigate(pageConstants.PharmacyNavigator, {
        screen: pageConstants.YourScriptsPage,
        params: { scriptData, isRepeatScript: true },
      }),
  ],
  ['sc2', (to) => to.navigate(pageConstants.PharmacyNavigator, { screen: pageConstants.MedicationTypePage })],
  ['sc3', (to) => to.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.MyOrderPage })],
  [
    'sc4',
    (to, { linkUrl }) =>
      to.navigate('Shop', {
        screen: pageConstants.CategoryLandingPage,
        params: { code: departmentOf(linkUrl) },
        initial: false,
      }),
  ],
  ['sc5', openWebPage('clinicBooking')],
  ['sc6', openWebPage('clinicBooking')],
  ['sc7', openStoreFinder],
  ['sc8', openWebPage('help')],
];

/** What the pharmacy does for its customers, in two columns. */
export function ToolsAndServicesGrid({ data }: { data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  const styles = gridStyles(usePalette());
  const { value: scriptData } = useReading('scripts', async () => (await getScripts()) ?? undefined);
  return (
    <ContentBlock title={appConstants.ToolsAndServices} style={styles.block}>
      <View style={styles.grid}>
        {cmsSubComponents(data).map(({ code, title, visible, media, linkUrl }, place) => {
          if (visible !== true) return null;
          const open = tileRoute(routes, code);
          return (
            <View key={code ?? title} style={[styles.tile, place % 2 === 0 && styles.left]}>
              <PictureTile
                name={title}
                source={pictureAddress(media)}
                width={widthPx(166)}
                height={widthPx(75)}
                resizeMode="contain"
                onPress={open && (() => open(navigation, { linkUrl, scriptData }))}
              />
            </View>
          );
        })}
      </View>
    </ContentBlock>
  );
}

const gridStyles = themed((palette) =>
  StyleSheet.create({
    block: { paddingTop: heightPx(24), paddingBottom: heightPx(16) },
    grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: heightPx(12) },
    tile: { borderRadius: 8, backgroundColor: palette.GrayWhite },
    left: { marginRight: widthPx(12) },
  }),
);
