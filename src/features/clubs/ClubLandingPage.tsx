import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx } from '../../shell/sizing';
import { useReading } from '../../shell/useReading';
import { Loader } from '../../shell/widgets/Loader';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageScroll } from '../../shell/widgets/PageScroll';
import type { CmsComponent } from '../content/contentPage';
import { useContentPage } from '../content/useContentPage';
import { clubOf } from '../loyalty/clubs';
import { readMembership } from '../loyalty/membership';
import { EachPartner } from './EachPartner';
import { ListHeading } from './ListHeading';

const block = 'perkline-005-clubs';

/** All clubs of the loyalty card. */
export function ClubLandingPage() {
  const { page, retry } = useContentPage(apiConstants.FetchClubUrl, dBConstants.FetchClubUrl);
  const membership = useReading('club membership', readMembership);
  const palette = usePalette();
  const styles = pageStyles(palette);

  const heading = page?.components?.filter(({ code }) => code === `${block}-heading`).at(-1);
  const tiles = page?.components?.filter(({ code }) => code !== `${block}-heading` && code !== `${block}-others`);
  const hasFailed = (page && !page.components) || (!membership.value && !membership.isReading);
  const isReady = !hasFailed && page && membership.value;
  const isJoined = ({ code }: CmsComponent) => {
    const club = clubOf(code);
    return club && membership.value?.[club];
  };
  const tryAgain = () => {
    retry();
    membership.retry();
  };
  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        {' '}
      </Header>
      {hasFailed && <PageFailure onPress={tryAgain} />}
      {isReady && (
        <PageScroll showsVerticalScrollIndicator={false}>
          <ListHeading title={heading?.title} description={heading?.description} />
          <View style={styles.tiles}>
            {tiles?.map((tile, place) => (
              <EachPartner
                // biome-ignore lint/suspicious/noArrayIndexKey: editors may give two tiles one code
                key={`${tile.code} ${place}`}
                ele={tile}
                joined={isJoined(tile)}
                clubs
              />
            ))}
          </View>
        </PageScroll>
      )}
      <Loader showLoader={!hasFailed && !isReady} />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    tiles: { paddingTop: heightPx(10), paddingBottom: heightPx(40) },
  }),
);
