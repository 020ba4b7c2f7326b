import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

const tiles = [
  { title: 'I need medication', picture: imageConstants.MedicineBlue, screen: pageConstants.MedicationTypePage },
  { title: 'Make a booking', picture: imageConstants.Calendar, screen: pageConstants.BookingTypePAge },
  { title: 'I need help', picture: imageConstants.Calls, screen: pageConstants.WhatDoYouNeedHelpPage },
] as const;

/** The three ways into the pharmacy. */
export function HowCanHalwenHelp() {
  const navigation = useAppNavigation();
  const styles = tileStyles(usePalette());
  return (
    <View style={styles.section}>
      <Text role="heading" isTitle style={styles.heading}>
        {appConstants.HowCanHalwenHelp}
      </Text>
      <View style={styles.tiles}>
        {tiles.map(({ title, picture, screen }) => (
          <Touchable
            key={title}
            role="link"
            onPress={() => navigation.navigate(pageConstants.PharmacyNavigator, { screen })}
            style={styles.tile}
          >
            <View style={styles.circle}>
              <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
            </View>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const tileStyles = themed((palette) =>
  StyleSheet.create({
    section: { paddingTop: heightPx(4), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16) },
    heading: { ...typeScale.title, color: palette.PrimaryDarkColor },
    tiles: { marginTop: heightPx(16), flexDirection: 'row', gap: widthPx(8) },
    tile: {
      flex: 1,
      minHeight: heightPx(120),
      paddingVertical: heightPx(16),
      paddingHorizontal: widthPx(8),
      borderRadius: 8,
      alignItems: 'center',
      gap: heightPx(8),
      boxShadow: '0px 2px 10px rgba(0,50,104,0.08)',
      backgroundColor: palette.GrayWhite,
    },
    circle: {
      width: widthPx(48),
      height: widthPx(48),
      borderRadius: widthPx(24),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    title: { ...typeScale.smallButton, textAlign: 'center', color: palette.PrimaryDarkColor },
  }),
);
