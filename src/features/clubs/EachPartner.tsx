/*
 * Draws one tile for a CMS record and decides where a touch on it leads. clubOf turns the record's
 * code into a club or into nothing, and that result steers the rest: the destination, the spoken
 * name, and whether the whole tile or its link alone can be touched. Card learns of the last
 * choice through the presence or absence of onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { readableOn } from '../../shell/widgets/readable';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import type { CmsComponentRecord } from '../content/contentPage';
import { clubNames, clubOf, useOpenClub } from '../loyalty/clubs';

type EachPartnerProps = {
  ele: CmsComponentRecord;
  /** The member belongs to this club. */
  joined?: boolean;
  /** In the list of clubs: there a tile that is no club is touched at its link alone. */
  clubs?: boolean;
};

/** A club or a partner in a list; it leads to their page. */
export function EachPartner({ ele, joined, clubs }: EachPartnerProps) {
  const { code, title, description, media, logo, linkName, linkUrl, additionalInfo, additionalInfo2 } = ele;
  const navigation = useAppNavigation();
  const openClub = useOpenClub();
  const palette = usePalette();
  const styles = tileStyles(palette);
  const club = clubOf(code);
  // The record may bring its own text colour. With || an empty string falls back to the palette
  // just as a missing value does; the card's background below follows the same rule with
  // additionalInfo.
  const ink = { color: additionalInfo2 || palette.PrimaryDarkColor };

  // Shared by the whole card and by the lone link, so both lead to the same place. A club goes
  // through openClub, which is also told of joined; anything else opens PartnerCategoryPage inside
  // PerklineNavigator, with linkUrl as its one param.
  const open = () => {
    if (club) return openClub(club, joined);
    const screen = pageConstants.PartnerCategoryPage;
    navigation.navigate(pageConstants.PerklineNavigator, { screen, params: { linkUrl } });
  };
  // True just for a record without a club in the list of clubs. A club in that list, and each tile
  // shown without the clubs prop, is touched as a whole.
  const isLinkAlone = clubs && !club;
  // A club's own name stands in its logo alone.
  const name = [club && clubNames[club], title, description, joined && appConstants.Joined].filter(Boolean).join(', ');
  // Made once and placed in one of two wrappers below: a Touchable of its own, or a plain View
  // when the card around it already takes the touch.
  const link = linkName ? <Text style={[styles.link, ink]}>{linkName}</Text> : null;

  return (
    <Card name={name} onPress={isLinkAlone ? undefined : open} color={additionalInfo || palette.GrayWhite}>
      <HalwenImageUri source={pictureAddress(media)} width="100%" height={widthPx(180)} resizeMode="cover" />
      {joined && (
        <View style={styles.joined}>
          <Text style={styles.joinedText}>{appConstants.Joined}</Text>
          <Picture source={imageConstants.TickSmall} width={widthPx(16)} height={widthPx(16)} />
        </View>
      )}
      <View style={styles.logo}>
        <HalwenImageUri source={pictureAddress(logo)} width="100%" height="100%" />
      </View>
      <View style={styles.texts}>
        {!!title && <Text style={[styles.title, ink]}>{title}</Text>}
        {!!description && <Text style={[styles.description, ink]}>{description}</Text>}
        {isLinkAlone && link ? (
          <Touchable role="link" aria-label={`${linkName}, ${title ?? ''}`} onPress={open} style={styles.touchArea}>
            {link}
          </Touchable>
        ) : (
          <View style={styles.touchArea}>{link}</View>
        )}
      </View>
    </Card>
  );
}

/**
 * name is the label for the whole card, so it is used only together with onPress.
 */
type CardProps = { name: string; onPress?: () => void; color: string; children: ReactNode };

function Card({ name, onPress, color, children }: CardProps) {
  const styles = tileStyles(usePalette());
  const look = [styles.card, { backgroundColor: color }];
  // A plain View lets a screen reader reach the link inside by itself, where a touchable card
  // would be announced as one link with one name.
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Touchable role="link" aria-label={name} onPress={onPress} style={look}>
      {children}
    </Touchable>
  );
}

/**
 * The picture is 180 high and the logo 64, so a top of 180 + 30 - 64 = 146 puts the logo's lower
 * edge at 210, 30 below the picture. The texts start 44 below the picture and thus clear the logo
 * by 14. These lengths all go through widthPx, as does the picture's height, so change them
 * together. Half of 12 as vertical margin gives 12 between two neighbouring tiles, since margins
 * add up here.
 */
const tileStyles = themed((palette) =>
  StyleSheet.create({
    card: { marginVertical: heightPx(12) / 2, marginHorizontal: widthPx(16), borderRadius: 10, overflow: 'hidden' },
    joined: {
      position: 'absolute',
      top: widthPx(16),
      right: widthPx(16),
      height: heightPx(28),
      paddingHorizontal: widthPx(12),
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(6),
      backgroundColor: palette.Green900,
    },
    joinedText: { fontFamily: 'Roboto-Bold', fontSize: fontPx(14), color: readableOn(palette.Green900, palette) },
    logo: {
      position: 'absolute',
      top: widthPx(180 + 30 - 64),
      left: widthPx(24),
      width: widthPx(64),
      height: widthPx(64),
      borderWidth: 2,
      borderRadius: 4,
      borderColor: '#FFFFFF',
      overflow: 'hidden',
      backgroundColor: '#FFFFFF',
    },
    texts: {
      paddingTop: widthPx(44),
      paddingBottom: heightPx(12),
      paddingHorizontal: widthPx(24),
      alignItems: 'flex-start',
    },
    title: typeScale.body,
    description: {
      maxWidth: 300,
      marginTop: heightPx(2),
      fontFamily: 'Roboto-Bold',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
    },
    touchArea: { minHeight: 44, marginTop: heightPx(8), justifyContent: 'center' },
    link: { ...typeScale.link, textDecorationLine: 'underline' },
  }),
);
