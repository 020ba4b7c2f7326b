/*
 * Shows a partner's content page, from the link in the route to the buttons that lead on.
 * usePartner reads the blocks; the first one lends its picture and logo to the frame, and then
 * every block, the first included, is drawn by Block as partsOf sorts it. Without blocks the page
 * has its own header, above a placeholder or a retry. The toast stands outside this choice, so a
 * message can also appear over blocks that did arrive.
 */
import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { LinkGenerate } from '../../content/contentLinks';
import type { CmsComponentRecord } from '../../content/contentPage';
import { Waiting } from '../../content/PageBlocks';
import { BenefitsBox } from '../BenefitsBox';
import { ClubCategory } from '../ClubCategory';
import { partsOf } from './partnerBlock';
import { usePartner } from './usePartner';

/** What one partner offers to members of the loyalty card. */
export function PartnerCategoryPage({ route }: PageProps<'PartnerCategoryPage'>) {
  const { blocks = [], isReading, retry, message, hideMessage } = usePartner(route.params?.linkUrl ?? '');
  // The header's colour appends `80` to GrayWhite, the alpha of an eight-digit hex colour: 128 of
  // 255, about half opaque. That works as long as the palette entry is a six-digit hex value.
  const palette = usePalette();
  const styles = pageStyles(palette);
  // Undefined while nothing is read, after a failure, and for a page with an empty list of blocks;
  // `isReading` then decides between placeholder and retry.
  const [first] = blocks;
  return (
    <View style={styles.page}>
      {first ? (
        <ClubCategory fromPage="partners" media={first.media} logo={first.logo}>
          {blocks.map((block, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: editors may give two blocks one code
            <Block key={`${block.code} ${place}`} block={block} isFirst={place === 0} />
          ))}
        </ClubCategory>
      ) : (
        <>
          <Header back color={`${palette.GrayWhite}80`}>
            {' '}
          </Header>
          {isReading ? <Place /> : <PageFailure onPress={retry} />}
        </>
      )}
      <ToastMessage visible={message !== ''} message={message} onDismiss={hideMessage} />
    </View>
  );
}

/** Keeps the place of the partner's picture. */
const Place = () => (
  <Waiting>
    <Picture source={imageConstants.LoaderGif} width="100%" height={heightPx(260)} resizeMode="stretch" />
  </Waiting>
);

/**
 * Text and button can come together: a code with 'title' and a `linkName` gives both. Benefits
 * show when neither applies.
 */
function Block({ block, isFirst }: { block: CmsComponentRecord; isFirst: boolean }) {
  // The `!!` below keeps an empty string from being rendered bare, as React Native wants strings
  // inside a Text.
  const { title, description } = block;
  const { isText, isBenefits, isButton } = partsOf(block);
  const styles = pageStyles(usePalette());
  return (
    <>
      {isText && (
        <View style={styles.text}>
          {!!title && (
            <Text role="heading" isTitle={isFirst} style={styles.title}>
              {title}
            </Text>
          )}
          {!!description && <Text style={styles.description}>{description}</Text>}
        </View>
      )}
      {isBenefits && <BenefitsBox data={block} partner />}
      {isButton && <BlockButton {...block} />}
    </>
  );
}

/** Leads to products, or to a page of the web. */
function BlockButton({ code = '', title, linkName = '', linkUrl = '' }: CmsComponentRecord) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());

  const open = () => {
    // An empty link stays empty and isn't passed to LinkGenerate.
    const linkURL = linkUrl && LinkGenerate(linkUrl);
    const params = { url: linkUrl, title: linkName, linkURL, trackTitle: linkName };
    // The block's code decides, not its link. With `initial: false` the target navigator keeps its
    // first screen beneath the opened one, so going back leads there.
    if (code.includes('see-all')) {
      navigation.navigate('Shop', { screen: pageConstants.CategoryListingPage, params, initial: false });
    } else {
      const screen = pageConstants.WebviewPage;
      navigation.navigate(pageConstants.WebviewNavigator, { screen, params, initial: false });
    }
  };
  // Where `linkName` is empty, the block's title still names the button for screen readers.
  return (
    <CustomButton type="pharmacyWhite" aria-label={linkName || title} onPress={open} styles={styles.button}>
      {linkName}
    </CustomButton>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    text: { paddingHorizontal: widthPx(16), paddingBottom: heightPx(24), gap: heightPx(8) },
    title: { fontFamily: 'Roboto-Bold', fontSize: fontPx(20), lineHeight: fontPx(26), color: palette.PrimaryDarkColor },
    description: { ...typeScale.lead, color: palette.Gray800 },
    button: { alignSelf: 'center', marginTop: heightPx(12), paddingHorizontal: widthPx(16) },
  }),
);
