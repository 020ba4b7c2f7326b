import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { Picture } from '../../shell/widgets/Picture';
import { Blocks, shownBlocks } from '../content/Blocks';
import type { CmsPage } from '../content/contentPage';
import { Waiting } from '../content/PageBlocks';

/** A page is missing while it is read. One that could not be had lacks even its `code`. */
type HomePage = Partial<CmsPage> | undefined;

/** The row above the shortcuts. */
export function HomeStories({ page }: { page: HomePage }) {
  const styles = blockStyles(usePalette());
  if (!page) {
    return (
      <View aria-hidden style={styles.stories}>
        {['first', 'second', 'third', 'fourth'].map((place) => (
          <View key={place} style={styles.story}>
            <Picture source={imageConstants.LoaderGif} width={widthPx(88)} height={widthPx(112)} resizeMode="stretch" />
          </View>
        ))}
      </View>
    );
  }
  return <Blocks page={page} />;
}

type HomeBlocksProps = {
  page: HomePage;
  /** How many are drawn so far. */
  count: number;
  retry: () => void;
};

/** The blocks chosen for this customer, under everything else. */
export function HomeBlocks({ page, count, retry }: HomeBlocksProps) {
  const styles = blockStyles(usePalette());
  if (!page) {
    return (
      <Waiting style={styles.panel}>
        <View style={styles.banner}>
          <Picture source={imageConstants.LoaderGif} width={widthPx(343)} height={widthPx(565)} resizeMode="stretch" />
        </View>
      </Waiting>
    );
  }
  if (shownBlocks(page).length > 0) {
    return (
      <View style={styles.panel}>
        <Blocks page={page} most={count} />
      </View>
    );
  }
  if (page.code) return null;
  return (
    <View style={styles.panel}>
      <PageFailure onPress={retry} />
    </View>
  );
}

const blockStyles = themed((palette) =>
  StyleSheet.create({
    stories: {
      height: widthPx(112) + heightPx(8) + widthPx(20) + heightPx(24),
      paddingLeft: widthPx(14),
      flexDirection: 'row',
      gap: widthPx(4),
      overflow: 'hidden',
    },
    story: { borderRadius: widthPx(8), overflow: 'hidden', alignSelf: 'flex-start' },
    panel: {
      marginTop: heightPx(8),
      paddingTop: heightPx(16),
      // The sheet of recommended actions stands in front of the page's end.
      paddingBottom: heightPx(90),
      borderTopLeftRadius: widthPx(16),
      borderTopRightRadius: widthPx(16),
      backgroundColor: palette.GrayWhite,
    },
    banner: { marginVertical: heightPx(24), borderRadius: widthPx(16), overflow: 'hidden', alignSelf: 'center' },
  }),
);
