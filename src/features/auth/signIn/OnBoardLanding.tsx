import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { quietMoment } from '../../../platform/quietMoment';
import { themed, usePalette } from '../../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../../shell/sizing';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { pressedBySpace } from '../../../shell/widgets/press';
import { Text } from '../../../shell/widgets/Text';
import { sideDragArea } from '../../../shell/widgets/useDrag';
import { useSlides } from '../../../shell/widgets/useSlides';
import { pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';

const width = widthPx(370);

/** Slides that lie on one another: a finger or a mouse pulls the uppermost aside, and a dot leads to each. */
export function OnBoardLanding({ data }: { data?: readonly CmsSubComponent[] }) {
  const slides = cmsSubComponents(data);
  const { active, position, show, handlers } = useSlides(slides.length, width);
  const styles = slideStyles(usePalette());
  const [hasTime, setHasTime] = useState(false); // for the pictures that lie underneath

  useEffect(() => {
    quietMoment().then(() => setHasTime(true));
  }, []);

  if (slides.length === 0) return null;

  return (
    <View style={styles.set}>
      <View {...handlers} style={styles.slides}>
        {slides.map(({ code, title, media }, place) => (
          <Animated.View
            key={code ?? place}
            aria-hidden={place !== active}
            style={[styles.slide, { zIndex: -place, transform: [{ translateX: wayOf(place, position) }] }]}
          >
            <HalwenImageUri
              source={hasTime || place === 0 ? pictureAddress(media) : undefined}
              width={widthPx(375)}
              height={heightPx(425)}
            />
            <Text textBreakStrategy="balanced" style={styles.title}>
              {title}
            </Text>
          </Animated.View>
        ))}
      </View>
      <View role="tablist" style={styles.dots}>
        {slides.map(({ code, title }, place) => (
          <Pressable
            key={code ?? place}
            role="tab"
            aria-label={title}
            aria-selected={place === active}
            onPress={() => show(place)}
            {...pressedBySpace(() => show(place))}
            style={styles.touchArea}
          >
            <View style={[styles.dot, place !== active && styles.resting]} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/** The slides stand in a row that is folded into a stack; each leaves it to the left as the next one's turn comes. */
const wayOf = (place: number, position: Animated.Value) =>
  position.interpolate({
    inputRange: [place, place + 1],
    outputRange: [-place * width, -(place + 1) * width],
    extrapolate: 'clamp',
  });

const slideStyles = themed((palette) =>
  StyleSheet.create({
    set: { alignItems: 'center' },
    slides: { ...sideDragArea, width, flexDirection: 'row', overflow: 'hidden' },
    slide: { width, alignItems: 'center', backgroundColor: palette.GrayShadowBackgroundColor },
    title: {
      marginTop: heightPx(32),
      paddingHorizontal: widthPx(30),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(20),
      lineHeight: fontPx(26),
      textAlign: 'center',
      color: palette.PrimaryColor,
    },
    // The dots stand in the middle of their touch areas.
    dots: { flexDirection: 'row', marginTop: heightPx(10) - (44 - widthPx(6)) / 2 },
    touchArea: { width: 24, height: 44, alignItems: 'center', justifyContent: 'center' },
    dot: { width: widthPx(6), height: widthPx(6), borderRadius: widthPx(3), backgroundColor: palette.PrimaryColor },
    resting: { opacity: 0.4 },
  }),
);
