import { Component, type ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { TrackError } from '../../core/trackError';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { Picture } from '../../shell/widgets/Picture';
import type { CmsPage } from './contentPage';

type PageBlocksProps = { page?: Partial<CmsPage>; retry: () => void };

/** The blocks of a content page one under another, or what there is to say in their place. */
export function PageBlocks({ page, retry }: PageBlocksProps) {
  const styles = pageStyles(usePalette());
  if (!page) return <Loading />;
  if (!page.components?.length) return <PageFailure action={appConstants.Retry} onPress={retry} />;

  return (
    <FlatList
      data={page.components.filter(({ visible, component }) => visible === true && component)}
      keyExtractor={({ code }, place) => `${code} ${place}`}
      renderItem={({ item }) => <Block>{item.component}</Block>}
      // The rest follows while the customer looks at the first blocks. Then all stay: a strip keeps its place and products.
      initialNumToRender={2}
      maxToRenderPerBatch={3}
      windowSize={101}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ListFooterComponent={<View style={styles.end} />}
    />
  );
}

/** Keeps the failure of one block from taking down the page. */
export class Block extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    TrackError(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/** Holds the places of a banner and of two rows of tiles. */
function Loading() {
  const styles = pageStyles(usePalette());
  return (
    <Waiting style={styles.loading}>
      <View>
        <Picture source={imageConstants.LoaderGif} width={widthPx(343)} height={widthPx(180)} resizeMode="stretch" />
      </View>
      {['first', 'second'].map((row) => (
        <View key={row} style={styles.row}>
          {['left', 'right'].map((side) => (
            <Picture
              key={side}
              source={imageConstants.LoaderGif}
              width={widthPx(164)}
              height={widthPx(200)}
              resizeMode="stretch"
            />
          ))}
        </View>
      ))}
    </Waiting>
  );
}

/** Keeps the place of blocks that are on their way. */
export function Waiting({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View role="progressbar" aria-label={appConstants.Loading} aria-busy style={style}>
      {children}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    end: { height: heightPx(70), backgroundColor: palette.GrayWhite },
    loading: { flex: 1, overflow: 'hidden', alignItems: 'center', gap: heightPx(16), paddingTop: heightPx(16) },
    row: { flexDirection: 'row', gap: widthPx(15) },
  }),
);
