import { StyleSheet } from 'react-native';
import { themed } from './colorThemes';
import { fontPx, heightPx, widthPx } from './sizing';

const styles = themed((palette) =>
  StyleSheet.create({
    rootcontainer: { flex: 1, backgroundColor: '#FFFFFF', alignItems: 'center' },
    container: { flex: 1 },
    header: { fontFamily: 'ITCAvantGardeStd-Demi', fontSize: fontPx(26), color: palette.PrimaryDarkColor },
    headerText: { fontFamily: 'Roboto', fontSize: fontPx(16), color: palette.Gray800 },
    textStyle: { fontFamily: 'Roboto-Regular', fontSize: fontPx(16), color: palette.Gray800 },
    textInputStyle: {
      fontFamily: 'Roboto-Regular',
      height: heightPx(60),
      borderRadius: heightPx(10),
      backgroundColor: palette.GrayWhite,
      elevation: 0,
      minWidth: '100%',
      textAlignVertical: 'top',
      paddingHorizontal: 0,
      paddingTop: 0,
      paddingBottom: heightPx(2.5),
    },
    registerRoot: { backgroundColor: palette.PrimaryBG, height: '100%', paddingTop: heightPx(20) },
    registerContainer: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
    buttonTextStyle: { textAlign: 'center' },
    placeHolderTextStyle: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(15),
      lineHeight: heightPx(15),
      backgroundColor: palette.GrayWhite,
      color: palette.PrimaryColor,
    },
    labelStyle: {
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(15),
      backgroundColor: palette.GrayWhite,
      color: palette.Gray400,
    },
    focusedStyle: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(15),
      backgroundColor: palette.GrayWhite,
      color: palette.PrimaryColor,
    },
    labelTextStyle: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(15),
      backgroundColor: palette.GrayWhite,
      color: palette.PrimaryColor,
      textIndent: widthPx(48),
    } as object,
    safeAreaStyle: { flex: 1, backgroundColor: palette.PrimaryBG },
  }),
);

/** The text, input and container looks that several screens share. */
export const themeStyles = { styles };
