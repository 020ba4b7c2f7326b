import { DrawerActions, useIsFocused } from '@react-navigation/native';
import { isValidElement, type ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiConstants, BASE_URL } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../colorThemes';
import { useAppNavigation } from '../routes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from '../widgets/Picture';
import { Text } from '../widgets/Text';
import { IconButton, TextButton } from './HeaderButtons';
import { HeaderEnd } from './HeaderEnd';
import { useHeaderData } from './useHeaderData';

export type HeaderProps = {
  color?: string;
  /** White on `PrimaryColor`, for blue pages. Of the controls, the back, close and help buttons have that form. */
  isLight?: boolean;
  /** Shows the left button: "menu" is the drawer button, anything else a back chevron. */
  back?: boolean | string;
  /** What the left button and the close button do in place of their own action. */
  onBack?: () => void;
  onProfileBack?: () => void;
  /** Makes the drawer button go back. */
  drawerOpen?: boolean;
  /** Without `back`: a link to the help centre. */
  leftText?: boolean;
  /** Without `back` and `leftText`: a link to the help about orders. */
  leftHelp?: boolean;
  /** The title, or a view such as a step indicator. Without it the logo shows; one blank keeps the place empty. */
  children?: ReactNode;
  subChildren?: string;
  headerCenterView?: () => ReactNode;

  // The right end holds the first of these that is set.
  close?: boolean;
  skip?: boolean;
  save?: boolean;
  onSave?: () => unknown;
  addNew?: boolean;
  onAddNew?: () => void;
  help?: boolean;
  helpPress?: () => void;
  /** Also keeps the badge up to date. */
  cart?: boolean;
  /** Also keeps the customer's picture up to date. */
  profilePic?: boolean;
  search?: boolean;
  onSearch?: () => void;

  /** Change it to have the badge read again. */
  countChanged?: unknown;
  /** The picture of a customer who has stored none. */
  profileImage?: string;
  /** Change it to have name and picture read again. */
  fullname?: string;
};

/** The top bar of nearly every screen; it keeps clear of the phone's notch. */
export function Header(props: HeaderProps) {
  const data = useHeaderData(props);
  const { top } = useSafeAreaInsets();
  const palette = usePalette();
  const styles = headerStyles(palette);
  const ground = props.color ?? (props.isLight ? palette.PrimaryColor : palette.PrimaryBG);
  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor: ground }]}>
      {props.isLight && <LightStatusBar />}
      <View style={styles.row}>
        <View style={styles.start}>
          <HeaderStart {...props} />
        </View>
        <View style={styles.centre}>
          <HeaderCentre {...props} />
        </View>
        <View style={styles.end}>
          <HeaderEnd {...props} {...data} />
        </View>
      </View>
    </View>
  );
}

/** The phone's own signs turn white too, as long as the page shows. */
const LightStatusBar = () => useIsFocused() && <StatusBar barStyle="light-content" />;

function HeaderStart({ back, isLight, onBack, onProfileBack, drawerOpen, leftText, leftHelp }: HeaderProps) {
  const navigation = useAppNavigation();
  const styles = headerStyles(usePalette());
  const openPage = (url: string) =>
    navigation.navigate(pageConstants.WebviewNavigator, { screen: pageConstants.WebviewPage, params: { url } });

  if (back === 'menu') {
    const handleDrawer = () => (drawerOpen ? navigation.goBack() : navigation.dispatch(DrawerActions.openDrawer()));
    return <IconButton name={appConstants.Menu} picture={imageConstants.Menu} onPress={onBack ?? handleDrawer} />;
  }
  if (back) {
    const goBack = onBack ?? onProfileBack ?? navigation.goBack;
    const picture = isLight ? imageConstants.Chevronwhite : imageConstants.Chevron;
    return <IconButton name={appConstants.Back} picture={picture} onPress={goBack} />;
  }
  if (leftText) {
    return (
      <TextButton style={styles.help} onPress={() => openPage(apiConstants.ContactUsUrl)}>
        {appConstants.Help}
      </TextButton>
    );
  }
  if (leftHelp) {
    return (
      <TextButton style={styles.orderHelp} onPress={() => openPage(BASE_URL + apiConstants.HelpOrderUrl)}>
        {appConstants.Help}
      </TextButton>
    );
  }
  return null;
}

function HeaderCentre({ children, isLight, subChildren, headerCenterView }: HeaderProps) {
  const styles = headerStyles(usePalette());
  if (headerCenterView) return headerCenterView();
  return (
    <>
      {children ? (
        <Title isLight={isLight}>{children}</Title>
      ) : (
        <Picture source={imageConstants.HalwenLogoSVG2} width={widthPx(166)} height={widthPx(22)} label="Halwen" />
      )}
      {!!subChildren && <Text style={styles.secondLine}>{subChildren}</Text>}
    </>
  );
}

function Title({ children, isLight }: Pick<HeaderProps, 'children' | 'isLight'>) {
  const styles = headerStyles(usePalette());
  if (isValidElement(children)) return children;
  if (children === ' ') return null;
  return (
    <Text
      role="heading"
      isTitle
      style={[styles.title, isLight && styles.light, children === appConstants.Promotion && styles.promotion]}
    >
      {children}
    </Text>
  );
}

const headerStyles = themed((palette) =>
  StyleSheet.create({
    bar: { width: '100%', minHeight: heightPx(56), alignItems: 'center' },
    row: { width: widthPx(327), minHeight: heightPx(56), flexDirection: 'row', alignItems: 'center' },
    start: { flex: 1, alignItems: 'flex-start' },
    centre: { flex: 6, paddingHorizontal: widthPx(8), alignItems: 'center' },
    end: { flex: 1, alignItems: 'flex-end' },
    help: { fontFamily: 'Roboto-Medium', fontSize: fontPx(14), color: palette.PrimaryColor },
    orderHelp: { fontFamily: 'ITCAvantGardeStd-Demi', fontSize: fontPx(14), color: palette.PrimaryDarkColor },
    title: {
      ...typeScale.heading,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    light: { color: '#FFFFFF' },
    promotion: { color: palette.Red800 },
    secondLine: { fontFamily: 'Roboto-Regular', fontSize: fontPx(12), color: palette.Blue600 },
  }),
);
