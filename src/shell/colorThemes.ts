import { DarkTheme, DefaultTheme, useTheme } from '@react-navigation/native';

const light = {
  Gray30: '#F4F9EB',
  Gray40: '#F2FBFF',
  Gray50: '#CCD6E1',
  Gray60: '#F4F4F4',
  Gray70: '#F2F2F2',
  Gray80: '#E9E9E9',
  Gray90: '#CECECE',
  Gray100: '#F8F8F8',
  Gray200: '#ebecef',
  Gray300: '#F2F4F7',
  Gray450: '#D3D3D3',
  Gray400: '#7A7A7A',
  Gray500: '#F3F7FC',
  Gray600: '#A7A7A7',
  Gray700: '#606a7b',
  Gray850: '#32525E',
  Gray800: '#4E4E4E',
  Gray900: '#222222',
  GrayBg: 'transparent',
  GrayBlack: '#000000',
  GrayWhite: '#ffffff',
  GrayShadowColor: '#E5E5E5',
  GrayShadowBackgroundColor: '#ffffff',
  Red: '#FF4A4A',
  Red900: '#DD0000',
  Red800: '#E3193A',
  Red400: '#B10D36',
  Red500: '#AA132B',
  Red700: '#ED174C',
  Red600: '#EC164B',
  Red300: '#DA3650',
  Red200: '#E43333',
  PrimaryBG: '#F2F6FB',
  Line: '#E6EBF0',
  LineOnBG: '#DCE5EF',
  PrimaryColor: '#005BAA',
  PrimaryDarkColor: '#003268',
  PrimaryDarkenColor: '#00397E',
  PrimaryLighterColor: '#CCDEEE',
  PrimaryGradient: '#3E65FF',
  PrimaryLight: '#A4CDFF',
  Orange: '#FF844A',
  Blue: '#4ACAFF',
  HyperLink: '#3EAFFF',
  Blue900: '#00008B',
  Blue800: '#007EC1',
  Blue700: '#00AEEF',
  Blue600: '#6684A4',
  Green: '#7ED321',
  Green900: '#84BF41',
  Green800: '#96C11F',
  Green200: '#f3f9eb',
  Green100: '#F9F9F9',
  Green90: '#FCE8EB',
  Brown900: '#B89E87',
  Yellow900: '#FFD300',
};

/** The named colours that every screen draws with. */
export type ThemePalette = typeof light;

const dark: ThemePalette = {
  ...light,
  Gray100: '#383c42',
  Gray200: '#454D59',
  Gray300: '#57616F',
  Gray400: '#656F81',
  Gray500: '#737E91',
  Gray600: '#848E9F',
  Gray700: '#9BA3B1',
  Gray800: '#BDC3CB',
  Gray900: '#EBEDEF',
  GrayBg: '#2F343C',
  GrayWhite: '#333942',
  GrayShadowColor: '#333942',
  GrayShadowBackgroundColor: '#333942',
  PrimaryBG: '#2F343C',
  PrimaryColor: '#A4CDFF',
  PrimaryDarkColor: '#CCDEEE',
  PrimaryLighterColor: '#F2F6FB',
  PrimaryLight: '#005BAA',
};

export const colorThemes = {
  lightModeColor: { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...light } },
  darkModeColor: { ...DarkTheme, colors: { ...DarkTheme.colors, ...dark } },
};

/** The active palette. */
export const usePalette = () => useTheme().colors as unknown as ThemePalette;

/** Styles that take their colours from the palette: made once for each, however many widgets wear them. */
export function themed<Styles>(make: (palette: ThemePalette) => Styles) {
  const made = new Map<ThemePalette, Styles>();
  return (palette: ThemePalette): Styles => {
    const styles = made.get(palette) ?? make(palette);
    made.set(palette, styles);
    return styles;
  };
}
