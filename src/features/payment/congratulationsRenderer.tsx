import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';
import { pictureAddress } from '../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../content/contentPage';
import { byCode } from '../content/contentRenderers';

export const renderers = {
  OnboardingCongratsPerklineUrl: byCode({
    'onboarding-congratulations-heading': ({ title }) => <OnBoardHeader title={title} />,
    'onboarding-congratulations-banner': ({ media }) => (
      <View style={{ marginTop: heightPx(32) }}>
        <HalwenImageUri
          source={pictureAddress(media)}
          width={widthPx(300)}
          height={heightPx(344)}
          resizeMode="contain"
        />
      </View>
    ),
    'onboarding-congratulations-benefits': ({ title, subComponents }) => (
      <OnboardingBenefits title={title} data={subComponents} />
    ),
  }),
};

function OnBoardHeader({ title }: { title?: string }) {
  const styles = blockStyles(usePalette());
  return (
    <Text role="heading" isTitle textBreakStrategy="balanced" style={styles.heading}>
      {title}
    </Text>
  );
}

/** What a new member can look forward to. */
function OnboardingBenefits({ title, data }: { title?: string; data?: readonly CmsSubComponent[] }) {
  const styles = blockStyles(usePalette());
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.cardTitle}>
        {title}
      </Text>
      {cmsSubComponents(data).map((benefit) => (
        <View key={benefit.title} style={styles.benefit}>
          <View style={styles.dot} />
          <Text style={styles.text}>{benefit.title}</Text>
        </View>
      ))}
    </View>
  );
}

const blockStyles = themed((palette) =>
  StyleSheet.create({
    heading: {
      width: widthPx(327),
      ...typeScale.title,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    card: {
      width: widthPx(327),
      marginTop: heightPx(24),
      padding: widthPx(16),
      borderRadius: 8,
      gap: heightPx(12),
      backgroundColor: palette.PrimaryBG,
    },
    cardTitle: {
      ...typeScale.heading,
      color: palette.PrimaryDarkColor,
    },
    benefit: { flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.Green900 },
    text: {
      flex: 1,
      ...typeScale.body,
      color: palette.Gray800,
    },
  }),
);
