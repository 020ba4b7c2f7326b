import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { Utility } from '../../../core/Utility';
import { themed, usePalette } from '../../../shell/colorThemes';
import { PerklineCard } from '../../../shell/header/PerklineModal';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { pictureAddress } from '../../content/contentLinks';
import { type CmsComponentRecord, cmsSubComponents } from '../../content/contentPage';
import { byCode } from '../../content/contentRenderers';
import { textIn } from '../statement';

export const renderers = {
  FetchOnBoarding: byCode({
    'perklineonboarding-welcome': (component) => <OnboardTitle data={component} />,
    'perklineonboarding-benefits': (component) => <OnboardBenefits data={component} />,
  }),
};

/** Greets the member by name, with their own card. */
function OnboardTitle({ data }: { data: CmsComponentRecord }) {
  const [firstName, setFirstName] = useState('');
  const styles = blockStyles(usePalette());

  useEffect(() => {
    Utility.getSecureValue<unknown>(dBConstants.FirstName).then((name) => setFirstName(textIn(name)));
  }, []);

  return (
    <View style={styles.welcome}>
      <Text role="heading" isTitle textBreakStrategy="balanced" style={styles.heading}>
        {greeting(textIn(data.title), firstName)}
      </Text>
      <View style={styles.band}>
        <HalwenImageUri source={pictureAddress(data.media)} width="100%" height={heightPx(130)} resizeMode="cover" />
      </View>
      <View style={styles.place}>
        <View style={styles.card}>
          <PerklineCard />
        </View>
      </View>
    </View>
  );
}

/** The name ends the title, before its exclamation mark. */
function greeting(title: string, firstName: string) {
  if (!firstName) return appConstants.PerklineWelcome.trim();
  const words = title || appConstants.PerklineWelcome.trim();
  return words.includes('!') ? words.replace('!', ` ${firstName}!`) : `${words} ${firstName}`;
}

function OnboardBenefits({ data }: { data: CmsComponentRecord }) {
  const styles = blockStyles(usePalette());
  return (
    <View style={styles.benefits}>
      {cmsSubComponents(data.subComponents).map(({ code, media, description }, place) => (
        <View key={code ?? place} style={styles.benefit}>
          <View style={styles.badge}>
            <HalwenImageUri source={pictureAddress(media)} width={widthPx(32)} height={widthPx(32)} />
          </View>
          <Text style={styles.text}>{description}</Text>
        </View>
      ))}
    </View>
  );
}

/** Of the card at the till. */
const scale = 0.35;

const blockStyles = themed((palette) =>
  StyleSheet.create({
    welcome: { width: '100%', alignItems: 'center' },
    heading: {
      ...typeScale.title,
      width: widthPx(280),
      marginBottom: heightPx(16),
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    band: { width: '100%', position: 'absolute', bottom: heightPx(16), height: heightPx(130), overflow: 'hidden' },
    place: { width: scale * widthPx(327), height: scale * widthPx(600) },
    card: {
      position: 'absolute',
      width: widthPx(327),
      height: widthPx(600),
      transformOrigin: 'top left',
      transform: [{ scale }],
    },
    benefits: { width: widthPx(343), marginTop: heightPx(24), gap: heightPx(8) },
    benefit: {
      padding: widthPx(12),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: palette.GrayWhite,
    },
    badge: {
      width: widthPx(50),
      height: widthPx(50),
      borderRadius: widthPx(25),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    text: { ...typeScale.body, flex: 1, color: palette.Gray800 },
  }),
);
