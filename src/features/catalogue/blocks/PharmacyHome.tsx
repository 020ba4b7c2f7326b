import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { ContentBlock } from '../../content/ContentBlock';
import { listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';

type PharmacyHomeProps = {
  title?: string;
  data?: readonly CmsSubComponent[];
  /** "baby-club" fills the width of the card around it. */
  type?: 'baby-club';
};

/** Categories with a picture and a name, in two columns. */
export function PharmacyHome({ title, data, type }: PharmacyHomeProps) {
  return (
    <ContentBlock title={title}>
      <View style={[styles.grid, type === 'baby-club' ? styles.narrow : styles.wide]}>
        {cmsSubComponents(data).map((category) => (
          <PharmacyHomeCard key={category.code ?? category.linkUrl} category={category} />
        ))}
      </View>
    </ContentBlock>
  );
}

function PharmacyHomeCard({ category: { title, linkUrl, media } }: { category: CmsSubComponent }) {
  const navigation = useAppNavigation();
  const look = cardStyles(usePalette());
  const open = () =>
    navigation.navigate('Shop', {
      screen: pageConstants.CategoryListingPage,
      params: listingOf(title, linkUrl),
      initial: false,
    });
  return (
    <Touchable role="link" onPress={open} style={look.card}>
      <HalwenImageUri source={pictureAddress(media)} width="65%" height="65%" resizeMode="contain" />
      <Text numberOfLines={2} style={look.name}>
        {title}
      </Text>
    </Touchable>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      width: widthPx(163.5),
      height: heightPx(160),
      marginVertical: heightPx(8),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: widthPx(8),
      backgroundColor: palette.Gray300,
    },
    name: {
      marginTop: heightPx(12),
      paddingHorizontal: widthPx(8),
      ...typeScale.smallButton,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
  }),
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  wide: { width: widthPx(375), paddingHorizontal: widthPx(16) },
  narrow: { width: '100%', paddingHorizontal: widthPx(12) },
});
