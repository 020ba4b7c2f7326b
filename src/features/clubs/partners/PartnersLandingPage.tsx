/*
 * Lists partners as tiles, with chips that narrow the list to one kind. The content page comes
 * ready in the route's parameters, so nothing is fetched here. The place of the tapped chip is the
 * page's one state: it marks the chip in Kinds and picks the text by which partnersOf filters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { pressedBySpace } from '../../../shell/widgets/press';
import { Strip } from '../../../shell/widgets/Strip';
import { showHelp } from '../../../shell/widgets/showHelp';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { EachPartner } from '../EachPartner';
import { ListHeading } from '../ListHeading';
import { clubTexts } from '../texts';
import { partnersOf } from './partnersOf';

/** Where else the card earns points: all partners, or those of one kind. */
export function PartnersLandingPage({ route }: PageProps<'PartnersLandingPage'>) {
  const { components, filters = [] } = route.params?.data ?? {};
  // Undefined until a chip is tapped, which differs from 0: the first chip looks chosen, but the
  // list shows all partners by name whatever that chip says. With the filters 'All Partners' and
  // 'Travel', tapping the second sets 1 and keeps the partners whose type is 'Travel'; tapping the
  // first sets 0 and brings back the full list.
  const [chosen, setChosen] = useState<number>();
  const palette = usePalette();
  const styles = pageStyles(palette);
  // The first component in the order delivered. partnersOf leaves out the type PARAGRAPH, so a
  // heading of that type isn't repeated among the tiles.
  const heading = components?.[0];

  return (
    <View style={styles.page}>
      <Header
        back
        help
        helpPress={() => showHelp(appConstants.DigitalPerklinePartner, appConstants.DigitalPerkline)}
        color={palette.GrayWhite}
      >
        {' '}
      </Header>
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {heading?.visible && <ListHeading title={heading.title} description={heading.description} />}
        {filters.length > 0 && <Kinds kinds={filters} chosen={chosen ?? 0} onChoose={setChosen} />}
        <View style={styles.tiles}>
          {partnersOf(components, chosen === undefined ? undefined : filters[chosen]).map((partner, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: editors may give two tiles one code
            <EachPartner key={`${partner.code} ${place}`} ele={partner} />
          ))}
        </View>
      </PageScroll>
    </View>
  );
}

/**
 * `chosen` and the argument of `onChoose` are places in `kinds`, not texts.
 */
type KindsProps = { kinds: string[]; chosen: number; onChoose: (place: number) => void };

/**
 * The kind itself is the key, so the kinds must differ from each other. Press and space bar run
 * the same choice.
 */
function Kinds({ kinds, chosen, onChoose }: KindsProps) {
  const styles = pageStyles(usePalette());
  return (
    <View role="radiogroup" aria-label={clubTexts.KindOfPartner} style={styles.kinds}>
      <Strip gap={widthPx(8)}>
        {kinds.map((kind, place) => (
          <Touchable
            key={kind}
            role="radio"
            aria-label={kind}
            aria-checked={place === chosen}
            onPress={() => onChoose(place)}
            {...pressedBySpace(() => onChoose(place))}
            style={styles.touchArea}
          >
            <View style={[styles.kind, place === chosen && styles.chosen]}>
              <Text style={styles.text}>{kind}</Text>
            </View>
          </Touchable>
        ))}
      </Strip>
    </View>
  );
}

/**
 * The touch area keeps its 44 points where scaling makes the chip lower. Each chip has a border
 * from the start and `chosen` changes just its colour, so choosing moves nothing.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { flexGrow: 1 },
    kinds: { paddingBottom: heightPx(12) },
    touchArea: { minHeight: 44, justifyContent: 'center' },
    kind: {
      minHeight: heightPx(36),
      paddingHorizontal: widthPx(16),
      borderRadius: 100,
      borderWidth: 1,
      borderColor: '#F2F6FB',
      justifyContent: 'center',
      backgroundColor: '#F2F6FB',
    },
    chosen: { borderColor: '#005BAA' },
    text: { ...typeScale.smallButton, color: '#005BAA' },
    tiles: {
      flexGrow: 1,
      paddingTop: heightPx(10),
      paddingBottom: heightPx(100),
      backgroundColor: palette.GrayShadowColor,
    },
  }),
);
