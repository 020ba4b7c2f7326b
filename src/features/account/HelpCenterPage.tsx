/*
 * Offers two pages of the web view and a call to a store. A press on the store row first settles
 * the permission in `callStore`; then `start` runs `callNearestStore`, and `MenuPage` shows the
 * feedback that belongs to it.
 */
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { useAction } from '../../shell/useAction';
import { MenuCard } from '../../shell/widgets/MenuCard';
import { enableLocation } from '../location/EnableLocationOverlay';
import { LocationUtils, RegionUtils, requestResolutionSettings } from '../location/mapRegion';
import { call } from '../location/storeFacts';
import { storeService, storesIn } from '../location/stores';
import { MenuPage } from './MenuPage';
import { accountTexts } from './texts';

/** Dials the store that is nearest at this moment; the call centre where no number can be had. */
async function callNearestStore() {
  requestResolutionSettings();
  // The position has to be known before stores can be sought around it. With no store in the
  // answer, `nearest` is undefined.
  const [nearest] = storesIn(await storeService.around(await RegionUtils()));
  // Each step allows for a gap, so a store whose `phoneNumberLists` is `[null]` gives undefined
  // here and doesn't throw.
  const number = recordsIn(nearest?.phoneNumberLists)[0]?.number?.[0];
  // `||` also catches an empty number, which `??` would let through to be dialled.
  await call(`${number || appConstants.CallCenterContact}`);
}

export function HelpCenterPage({ navigation }: PageProps<'HelpCenterPage'>) {
  const { start, feedback } = useAction();
  const { GrayWhite } = usePalette();
  // Returns a handler, so the page is opened by the press and not while rendering.
  const open = (url: string) => () =>
    navigation.navigate(pageConstants.WebviewNavigator, { screen: pageConstants.WebviewPage, params: { url } });
  const callStore = async () => {
    // The customer is asked only if the location isn't allowed yet; if they decline, nothing is
    // started.
    if ((await LocationUtils()) || (await enableLocation())) start(callNearestStore);
  };

  return (
    <MenuPage
      feedback={feedback}
      header={
        <Header back color={GrayWhite}>
          {appConstants.HelpCentre}
        </Header>
      }
    >
      <MenuCard
        heading={appConstants.NeedAssistance.trim()}
        entries={[
          {
            name: accountTexts.HelpAndFaqs,
            picture: imageConstants.QuestionOutline,
            onPress: open(apiConstants.HelpUrl),
          },
          {
            name: accountTexts.TermsAndConditions,
            picture: imageConstants.BookMarks,
            onPress: open(apiConstants.TermsAndConditionsUrl),
          },
        ]}
      />
      <MenuCard
        heading={appConstants.HalwenStore}
        entries={[{ name: appConstants.StoreText, picture: imageConstants.Location, onPress: callStore }]}
      />
    </MenuPage>
  );
}
