/*
 * Presents the club from back-end content and offers a way to join it. The content is read once
 * for the page, and its blocks are picked out by code for the picture, the text and the benefits.
 * Joining needs a sign-in first and then leads to the form for children. The join bar stays in
 * place whether the content is loading, shown or failed.
 */
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { PriceBar } from '../../../shell/widgets/PriceBar';
import { requireSignIn } from '../../../shell/widgets/requireSignIn';
import { useContentPage } from '../../content/useContentPage';
import { SectionFailure } from '../../loyalty/SectionFailure';
import { BenefitsBox } from '../BenefitsBox';
import { ClubCategory } from '../ClubCategory';
import { ClubText } from '../ClubText';
import { clubTexts } from '../texts';

/** What the baby club is, for whoever hasn't joined it. */
export function Clubpage() {
  const navigation = useAppNavigation();
  const { page, retry } = useContentPage(apiConstants.FetchBabyClub, dBConstants.FetchBabyClubUrl);
  // Gives undefined while the page loads, when it has no components, or when no code matches, so
  // what uses a block must cope without it. For 'heading' the code sought is
  // perkline-006-babyclubs-heading.
  const block = (name: string) => page?.components?.find(({ code }) => code === `perkline-006-babyclubs-${name}`);
  const heading = block('heading');

  const join = async () => {
    // Has to come before the navigation: without a sign-in the visitor stays on this page.
    if (!(await requireSignIn())) return;
    const params = { joined: false };
    navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.AddEditChildPage, params });
  };

  return (
    <View style={styles.page}>
      <ClubCategory
        Heading={clubTexts.BabyClub}
        loading={!page}
        fromPage="clubs"
        media={heading?.media}
        logo={heading?.logo}
      >
        {page && !page.components ? (
          <SectionFailure about={clubTexts.BabyClub} retry={retry} />
        ) : (
          <>
            <ClubText title={heading?.title} description={heading?.description} />
            <BenefitsBox data={block('benefits')} />
          </>
        )}
      </ClubCategory>
      <View style={styles.bar}>
        <PriceBar>
          <CustomButton width="100%" onPress={join}>
            {appConstants.JoinBabyClubFree}
          </CustomButton>
        </PriceBar>
      </View>
    </View>
  );
}

/**
 * The bar lies over the bottom of the page and takes no room in its layout.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
