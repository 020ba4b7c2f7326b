/*
 * Lists the links of one content block and sends each press to its place in the app. The content
 * page gives the rows and their titles, but where a row leads is decided here by its code, so a
 * code renamed in the content loses its destination.
 */
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { cmsSubComponents } from '../../content/contentPage';
import { useContentPage } from '../../content/useContentPage';
import { useOpenClub } from '../clubs';
import { useMembership } from '../membership';
import { SectionFailure } from '../SectionFailure';
import { loyaltyTexts } from '../texts';
import { RowPlaces } from './RowPlaces';

/**
 * Serves twice: it finds the block on the page, and it is the stem of the row codes, such as the
 * one ending in -sc3.
 */
const block = 'perkline-pointsdetail-cashbackandpoints';

const partners: Record<string, string | undefined> = {
  [`${block}-sc3`]: '/cms/page/perkline/partner/momentum-multiply',
  [`${block}-sc4`]: '/cms/page/perkline/partner/discovery-vital',
};

/** Links to what else brings points, as the shop's editors list them. */
export function MenuCard() {
  const navigation = useAppNavigation();
  const openClub = useOpenClub();
  const { page, retry } = useContentPage(apiConstants.FetchPointsDetails, dBConstants.FetchPointsDetails);
  const membership = useMembership();
  // If several blocks carry this code, the last one wins.
  const entries = page?.components?.filter(({ code }) => code === block).at(-1)?.subComponents;

  // A row without a code gets the empty text, which matches no branch, so pressing it does
  // nothing. The same goes for codes not named here.
  const open = (code = '') => {
    const linkUrl = partners[code];
    if (code === `${block}-sc1`) {
      openClub('BabyClub', membership?.BabyClub);
    } else if (code === `${block}-sc2`) {
      navigation.navigate('Pharmacy');
    } else if (linkUrl) {
      const screen = pageConstants.PartnerCategoryPage;
      navigation.navigate(pageConstants.PerklineNavigator, { screen, params: { linkUrl } });
    }
  };

  // The order matters: no page yet means placeholders, while a page that came without components
  // means a failure that can be retried.
  if (!page) return <RowPlaces />;
  if (!page.components) return <SectionFailure about={loyaltyTexts.WaysToEarn} retry={retry} />;
  return (
    <View style={styles.list}>
      {cmsSubComponents(entries).map(({ code, title = '' }, place, all) => (
        <LeadingRow key={code ?? place} name={title} isLast={place === all.length - 1} onPress={() => open(code)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: widthPx(16) } });
