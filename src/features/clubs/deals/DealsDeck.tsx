/*
 * Shows deals as overlapping cards with one of them active, and opens a deal's products from the
 * button on its card. useSlides holds the active place and an animated position. Drags reach it
 * through its handlers; arrow keys only move the focus to a neighbour's button, whose onFocus then
 * calls show; a screen reader's actions call show directly. The one position gives each card its
 * shift, size and opacity, so the cards move together.
 */
import { useRef } from 'react';
import { type AccessibilityActionEvent, Animated, Platform, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { PageDots } from '../../../shell/widgets/PageDots';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { sideDragArea } from '../../../shell/widgets/useDrag';
import { useSlides } from '../../../shell/widgets/useSlides';
import type { Promo } from '../../loyalty/promotions';
import { clubTexts } from '../texts';
import { DealPicture } from './DealPicture';

/**
 * The member's deals as a deck of cards: a finger or a mouse turns it, and so do the arrow keys and Tab. A phone's
 * screen reader has the uppermost card alone, since it presses what lies in front, and turns the deck at the dots.
 */
export function DealsDeck({ deals }: { deals: Promo[] }) {
  const { active, position, show, handlers } = useSlides(deals.length, cardWidth);
  // The buttons by their place in the deck. React sets an entry to null when its button goes,
  // hence the optional calls below.
  const buttons = useRef<(View | null)[]>([]);
  const styles = deckStyles(usePalette());

  // The card whose button has the focus comes to the top.
  const turnByKey = ({ key }: { key: string }) => {
    // Beyond the last card, and before the first, there is no entry, so the key does nothing
    // there.
    if (key === 'ArrowRight') buttons.current[active + 1]?.focus();
    if (key === 'ArrowLeft') buttons.current[active - 1]?.focus();
  };
  const byKeyboard = { onKeyDown: turnByKey } as object;

  const turnByReader = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    const next = active + (actionName === 'increment' ? 1 : -1);
    // With three deals and the last one active, an increment asks for place 3, finds no deal and
    // leaves the deck as it is.
    if (deals[next]) show(next);
  };
  // On the web this is false, and spreading false adds no props. The spoken value counts from one:
  // the first of three deals reads "1 / 3" and its description.
  const byReader = Platform.OS !== 'web' && {
    accessible: true,
    role: 'slider' as const,
    'aria-label': clubTexts.PerklineDeals,
    'aria-valuetext': `${active + 1} / ${deals.length}, ${deals[active]?.promotionDesc ?? ''}`,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: turnByReader,
  };

  // Three cards get the zIndex 3, 2 and 1, so the first lies on top until it is moved away. On the
  // web the cards beneath are not hidden, since Tab has to reach their buttons to turn the deck.
  return (
    <>
      <View {...handlers} {...byKeyboard} style={styles.deck}>
        {deals.map((deal, place) => (
          <Animated.View
            key={deal.promotionID ?? place}
            aria-hidden={Platform.OS !== 'web' && place !== active}
            style={[styles.card, { zIndex: deals.length - place }, placed(place, position)]}
          >
            <DealPicture deal={deal} height={cardHeight} radius={20} stickerSize={widthPx(70)}>
              <ShopButton
                deal={deal}
                onFocus={() => show(place)}
                ref={(button) => {
                  buttons.current[place] = button;
                }}
              />
            </DealPicture>
          </Animated.View>
        ))}
      </View>
      <View {...byReader}>
        <PageDots count={deals.length} active={active} />
      </View>
    </>
  );
}

type ShopButtonProps = { deal: Promo; onFocus: () => void; ref: (button: View | null) => void };

/**
 * The focus props, ref among them, go straight to the Touchable, which is what the arrow keys
 * focus. A deal without a description is labelled with the bare words of the button, as filter
 * drops the gap before the comma is set.
 */
function ShopButton({ deal, ...focus }: ShopButtonProps) {
  const navigation = useAppNavigation();
  const styles = deckStyles(usePalette());
  return (
    <Touchable
      {...focus}
      role="link"
      aria-label={[appConstants.ShopDeals, deal.promotionDesc].filter(Boolean).join(', ')}
      hitSlop={4}
      onPress={() => navigation.navigate(pageConstants.PerklineDealsLandingPage, { promo: deal })}
      style={styles.button}
    >
      <Text style={styles.label}>{appConstants.ShopDeals}</Text>
    </Touchable>
  );
}

const cardWidth = widthPx(343);
const cardHeight = widthPx(360);
const offset = widthPx(15);

/** A card that was turned lies beyond the left edge; one that is still to come looks out behind the top one. */
function placed(place: number, position: Animated.Value) {
  // For the card at place 1, position 0 is the second stop: one step behind, scale 0.9 and opacity
  // 0.1. Position 1 puts it on top, position 2 to the left. Cards two or more steps behind have
  // opacity 0, so just one looks out.
  const inputRange = [place - 2, place - 1, place, place + 1];
  const scales = [0.8, 0.9, 1, 1];
  // Scaling shrinks a card about its centre, so half of the lost width is added to the shift. At
  // 0.9 that is 15 + 17.15 = 32.15, which leaves the right edge 15 beyond that of the top card.
  // This holds only while translateX stands before scale in the transform.
  const behind = (steps: number, scale: number) => steps * offset + (cardWidth * (1 - scale)) / 2;
  return {
    opacity: position.interpolate({ inputRange, outputRange: [0, 0.1, 1, 1], extrapolate: 'clamp' }),
    transform: [
      {
        translateX: position.interpolate({
          inputRange,
          outputRange: [behind(2, scales[0]), behind(1, scales[1]), 0, -widthPx(383)],
          extrapolate: 'clamp',
        }),
      },
      { scale: position.interpolate({ inputRange, outputRange: scales, extrapolate: 'clamp' }) },
    ],
  };
}

/**
 * The cards are absolute and give the deck no height, so it is set here. A turned card moves 383
 * to the left, more than its inset and width together (16 + 343 = 359), and so leaves the screen
 * completely.
 */
const deckStyles = themed((palette) =>
  StyleSheet.create({
    deck: { ...sideDragArea, height: cardHeight, marginTop: heightPx(32), marginBottom: heightPx(32) },
    card: {
      position: 'absolute',
      left: widthPx(16),
      width: cardWidth,
      borderRadius: 20,
      boxShadow: '0px 2px 10px rgba(0,50,104,0.08)',
    },
    button: {
      width: widthPx(134),
      height: widthPx(40),
      borderRadius: 100,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF',
    },
    label: { ...typeScale.smallButton, color: palette.PrimaryColor },
  }),
);
