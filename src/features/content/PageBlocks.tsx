import { type ReactElement, type ReactNode, useState } from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { useMessageRoom } from '../../shell/widgets/keptClear';
import { Picture } from '../../shell/widgets/Picture';
import { Blocks, shownBlocks } from './Blocks';
import type { CmsPage } from './contentPage';
import { useGrowingPage } from './useGrowingPage';

type PageBlocksProps = {
  page?: Partial<CmsPage>;
  retry: () => void;
  /** What scrolls along above the blocks, and below them. */
  header?: ReactElement;
  footer?: ReactElement;
  /** The last block stands on the page's ground, which then goes on below it; otherwise it is a white panel. */
  isOnGround?: boolean;
};

/** The blocks of a content page one under another, or what there is to say in their place. */
export function PageBlocks({ page, retry, header, footer, isOnGround }: PageBlocksProps) {
  const { count, onScroll, onContentSizeChange } = useGrowingPage(page, !!header);
  const styles = pageStyles(usePalette());
  const [isFull, setIsFull] = useState(false);
  const [hasWaited] = useState(!page); // a page that is known already grows too fast for anything to keep its place
  const room = useMessageRoom();
  const hasBlocks = shownBlocks(page).length > 0;
  /** The page ends with its last block: what keeps the place of the next ones doesn't count. */
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setIsFull(layout.height > Dimensions.get('window').height);
    onContentSizeChange(layout.width, layout.y + layout.height);
  };
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {header}
      {hasBlocks && count > 0 && (
        <View onLayout={measure}>
          <Blocks page={page} most={count} />
        </View>
      )}
      {hasBlocks && hasWaited && !isFull && count < shownBlocks(page).length && <Loading />}
      {!hasBlocks && (page ? <Nothing page={page} retry={retry} /> : <Loading />)}
      {footer}
      {/* The raised card of the tab bar stands in front of the page's end. */}
      <View style={[hasBlocks && !isOnGround && styles.panel, { height: heightPx(70) + room }]} />
    </ScrollView>
  );
}

/** A page may have only blocks that are hidden at present; without any at all it could not be had. */
const Nothing = ({ page, retry }: { page: Partial<CmsPage>; retry: () => void }) =>
  page.components?.length ? null : <PageFailure onPress={retry} />;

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
export function Waiting({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View role="progressbar" aria-label={appConstants.Loading} aria-busy style={style}>
      {children}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    content: { flexGrow: 1 },
    panel: { flexGrow: 1, backgroundColor: palette.GrayWhite },
    loading: { alignItems: 'center', gap: heightPx(16), paddingTop: heightPx(16) },
    row: { flexDirection: 'row', gap: widthPx(15) },
  }),
);
