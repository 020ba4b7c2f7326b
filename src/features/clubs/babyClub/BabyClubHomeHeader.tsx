/*
 * Shows the club's hero and, below it, one of three states taken from useChildren. A known list
 * wins, even while it is being read again; without one, a read under way shows two placeholder
 * circles, and no read shows the failure with its retry. Touches on the strip go back to the same
 * hook, as edit for a child or as add for the last entry.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { CmsComponentRecord } from '../../content/contentPage';
import { Waiting } from '../../content/PageBlocks';
import { SectionFailure } from '../../loyalty/SectionFailure';
import { ClubHero } from '../ClubHero';
import { clubTexts } from '../texts';
import { useChildren } from './useChildren';

/** The club's picture, and the member's children below it. */
export function BabyClubHomeHeader({ data }: { data: CmsComponentRecord }) {
  const styles = headerStyles(usePalette());
  // An empty list is still a list: a member without children gets the strip with the add entry
  // alone. Before any list is known there is no such entry, so nothing can be added.
  const { children, isReading, retry, add, edit } = useChildren();
  return (
    <View style={styles.header}>
      <ClubHero media={data.media} logo={data.logo} isLarge>
        {!!data.title && (
          <Text role="heading" style={styles.title}>
            {data.title}
          </Text>
        )}
      </ClubHero>
      {!children && !isReading && <SectionFailure about={data.title ?? clubTexts.BabyClub} retry={retry} />}
      {!children && isReading && (
        <Waiting style={styles.waiting}>
          {['first', 'second'].map((place) => (
            <View key={place} style={styles.entry}>
              <View style={styles.circle}>
                <Picture source={imageConstants.LoaderGif} width="100%" height="100%" resizeMode="stretch" />
              </View>
              <Text style={styles.name}> </Text>
            </View>
          ))}
        </Waiting>
      )}
      {children && (
        <Strip gap={widthPx(16)}>
          {children.map((child, index) => {
            // Counted from 1, for the label as well as for edit, which thus gets 1 for the first
            // child and not 0.
            const place = index + 1;
            // May be empty, as for a child still to come. Then the entry is called by its place
            // and its circle shows "C". Spreading the name takes the first whole character, where
            // an index into the string could cut a surrogate pair in half.
            const { firstName } = child;
            // The place in the key keeps two children of one name, or of none, apart. The label
            // carries the full name, as the visible one may be shortened.
            return (
              <Touchable
                key={`${firstName} ${place}`}
                role="button"
                aria-label={firstName || clubTexts.Child(place)}
                onPress={() => edit(child, place)}
                style={styles.entry}
              >
                <View style={[styles.circle, styles.child]}>
                  <Text style={styles.initial}>{[...(firstName || 'C')][0]}</Text>
                </View>
                <Text style={styles.name}>{firstName ? shortened(firstName) : clubTexts.Child(place)}</Text>
              </Touchable>
            );
          })}
          <Touchable role="button" onPress={add} style={styles.entry}>
            <View style={styles.circle}>
              <Picture source={imageConstants.Plus} width={widthPx(24)} height={widthPx(24)} />
            </View>
            <Text style={[styles.name, styles.add]}>{appConstants.AddAChild}</Text>
          </Touchable>
        </Strip>
      )}
    </View>
  );
}

/**
 * "Amahle" has six letters and stays whole; "Bandile" has seven and becomes "Bandil...".
 */
const shortened = (name: string) => (name.length > 6 ? `${name.slice(0, 6)}...` : name);

/**
 * Placeholders and children share entry and circle, so the row keeps its measures when the list
 * arrives. The radius is half the width, which makes the circle, and overflow clips the loader
 * picture to it. child and add come last in their style arrays and so override the colours before
 * them.
 */
const headerStyles = themed((palette) =>
  StyleSheet.create({
    header: { paddingBottom: heightPx(20), backgroundColor: palette.GrayWhite },
    title: { ...typeScale.name, color: palette.PrimaryDarkColor },
    waiting: { paddingHorizontal: widthPx(16), flexDirection: 'row', gap: widthPx(16) },
    entry: { minWidth: widthPx(64), alignItems: 'center', gap: heightPx(8) },
    circle: {
      width: widthPx(64),
      height: widthPx(64),
      borderRadius: widthPx(32),
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Line,
    },
    child: { backgroundColor: palette.PrimaryColor },
    initial: { fontFamily: 'ITCAvantGardeStd-Demi', fontSize: fontPx(24), color: palette.GrayWhite },
    name: { ...typeScale.pill, color: palette.PrimaryDarkColor },
    add: { color: palette.PrimaryColor },
  }),
);
