/*
 * Matches the blocks of a content page to the known clubs and draws a tile for each match that has
 * a logo. The membership's flags decide what a tile says and where it leads: a member sees the
 * active state and goes to the club, anyone else sees an invitation. One flag name ties it
 * together, as it looks up the name, the invitation and the membership alike.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { Strip } from '../../shell/widgets/Strip';
import { Text } from '../../shell/widgets/Text';
import { pictureAddress } from '../content/contentLinks';
import type { CmsPage } from '../content/contentPage';
import { clubNames, clubOf, useOpenClub } from './clubs';
import { LogoTile } from './LogoTile';
import { useMembership } from './membership';
import { Section } from './Section';
import { loyaltyTexts } from './texts';

/**
 * Has the same keys as the membership's flags, so a new club needs its wording here too.
 */
const invitations = { BabyClub: loyaltyTexts.Join, SeniorsClub: loyaltyTexts.View };

/** The shop's clubs, and whether the member belongs to them. */
export function HalwenPerkline({ data }: { data: Partial<CmsPage> }) {
  const navigation = useAppNavigation();
  const openClub = useOpenClub();
  const membership = useMembership();
  // Drops and maps in one go: a block whose code `clubOf` does not know gives an empty list and
  // vanishes. A heading and two clubs thus leave two entries. The flag becomes the tile's key, so
  // a club should come once in a page.
  const shown = data.components?.flatMap(({ code = '', logo }) => {
    const flag = clubOf(code);
    return flag ? [{ flag, logo }] : [];
  });
  // Without the membership a tile could not tell a member from a guest, so nothing shows until it
  // is there. Missing components leave `shown` undefined, which counts as empty here.
  if (!membership || !shown?.length) return null;

  const viewAll = () => navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.ClubLandingPage });

  return (
    <Section title={appConstants.MyHalwenclubs} linkName={appConstants.ViewAll} onLink={viewAll}>
      <Strip gap={widthPx(8)}>
        {shown
          .filter(({ logo }) => logo?.url)
          .map(({ flag, logo }) => (
            <ClubTile
              key={flag}
              name={clubNames[flag]}
              logo={pictureAddress(logo)}
              invitation={membership[flag] ? undefined : invitations[flag]}
              onPress={() => openClub(flag, membership[flag])}
            />
          ))}
      </Strip>
    </Section>
  );
}

type ClubTileProps = {
  name: string;
  logo: string;
  /** None for a club that the member belongs to. */
  invitation?: string;
  onPress: () => void;
};

function ClubTile({ name, logo, invitation, onPress }: ClubTileProps) {
  const styles = tileStyles(usePalette());
  // A missing invitation means membership, and also picks the active border, label and tick below.
  // An empty string would not do for "none": `??` would keep it as the text, while the styles
  // would take it for membership.
  const state = invitation ?? loyaltyTexts.Active;
  return (
    <LogoTile name={`${name}, ${state}`} onPress={onPress}>
      <HalwenImageUri source={logo} width={widthPx(87)} height={widthPx(56)} />
      <View style={[styles.pill, !invitation && styles.active]}>
        <Text style={[styles.label, !invitation && styles.activeLabel]}>{state}</Text>
        <Picture
          source={invitation ? imageConstants.ChevronRight : imageConstants.TickGreen}
          width={widthPx(16)}
          height={widthPx(16)}
        />
      </View>
    </LogoTile>
  );
}

const tileStyles = themed((palette) =>
  StyleSheet.create({
    pill: {
      height: heightPx(32),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.PrimaryColor,
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
    },
    active: { borderColor: palette.Green900 },
    label: { ...typeScale.smallButton, color: palette.PrimaryColor },
    activeLabel: { color: palette.Green900 },
  }),
);
