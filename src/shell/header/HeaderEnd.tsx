import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { TrackError } from '../../platform/trackError';
import { openCart } from '../cartState';
import { themed, usePalette } from '../colorThemes';
import { useAppNavigation } from '../routes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { Picture } from '../widgets/Picture';
import { Text } from '../widgets/Text';
import { Avatar } from './Avatar';
import type { HeaderProps } from './Header';
import { HeaderButton, IconButton, TextButton } from './HeaderButtons';
import type { useHeaderData } from './useHeaderData';

type HeaderEndProps = HeaderProps & ReturnType<typeof useHeaderData>;

/** The one control at the right end of the bar. */
export function HeaderEnd(props: HeaderEndProps) {
  const navigation = useAppNavigation();
  const styles = endStyles(usePalette());

  if (props.close) {
    const close = props.onBack ?? navigation.goBack;
    const picture = props.isLight ? imageConstants.CloseWhite : imageConstants.Close;
    return <IconButton name={appConstants.Close} picture={picture} onPress={close} hitSlop={50} />;
  }
  if (props.skip) {
    const skip = () => navigation.navigate(pageConstants.AuthNavigator, { screen: pageConstants.LoginPage });
    return (
      <TextButton style={styles.skip} onPress={skip}>
        {appConstants.Skip}
      </TextButton>
    );
  }
  if (props.save) {
    const save = async () => {
      try {
        await props.onSave?.();
      } catch (error) {
        TrackError(error);
      }
    };
    return (
      <TextButton style={styles.save} onPress={save}>
        {appConstants.SAVE}
      </TextButton>
    );
  }
  if (props.addNew) {
    return (
      <TextButton style={styles.addNew} onPress={props.onAddNew}>
        {appConstants.AddNew}
      </TextButton>
    );
  }
  if (props.help) {
    const picture = props.isLight ? imageConstants.HelpWhite : imageConstants.QuestionMarkCircleDark;
    return <IconButton name={appConstants.Help} picture={picture} onPress={props.helpPress} />;
  }
  if (props.cart) return <CartButton {...props} />;
  if (props.profilePic) return <AccountButton {...props} />;
  if (props.search) {
    return (
      <IconButton name={appConstants.Search} picture={imageConstants.SearchMagnifyingGlass} onPress={props.onSearch} />
    );
  }
  return null;
}

function CartButton({ cartCount, cartRedirection }: HeaderEndProps) {
  const navigation = useAppNavigation();
  const styles = endStyles(usePalette());

  return (
    <HeaderButton
      name={cartCount > 0 ? `${appConstants.Cart}, ${cartCount}` : appConstants.Cart}
      onPress={() => openCart(navigation, cartRedirection)}
    >
      <View>
        <Picture source={imageConstants.ShoppingCartRight} width={widthPx(24)} height={widthPx(24)} />
        {cartCount > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{cartCount}</Text>
          </View>
        )}
      </View>
    </HeaderButton>
  );
}

function AccountButton({ avatar, hasUnread }: HeaderEndProps) {
  const navigation = useAppNavigation();
  const styles = endStyles(usePalette());
  const openAccount = () =>
    navigation.dispatch(StackActions.push(pageConstants.AccountNavigator, { screen: pageConstants.MyAccountPage }));
  return (
    <HeaderButton
      name={hasUnread ? `${appConstants.MyAccount}, ${appConstants.UnreadMessages}` : appConstants.MyAccount}
      onPress={openAccount}
    >
      <View>
        <Avatar {...avatar} size={35} />
        {hasUnread && <View style={styles.unreadDot} />}
      </View>
    </HeaderButton>
  );
}

const endStyles = themed((palette) => {
  const signal = {
    position: 'absolute',
    borderWidth: 2,
    borderColor: palette.GrayWhite,
    backgroundColor: palette.Red800,
  } as const;
  return StyleSheet.create({
    skip: {
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(16),
      textDecorationLine: 'underline',
      color: palette.PrimaryDarkColor,
    },
    save: { fontFamily: 'Roboto-Medium', fontSize: fontPx(14), color: palette.PrimaryDarkColor },
    addNew: { fontFamily: 'Roboto-Medium', fontSize: fontPx(14), color: palette.PrimaryColor },
    badge: {
      ...signal,
      top: heightPx(-4),
      left: widthPx(14), // a long count grows away from the cart
      minWidth: widthPx(16),
      paddingHorizontal: 1,
      height: widthPx(16),
      borderRadius: widthPx(8),
      alignItems: 'center',
      justifyContent: 'center',
    },
    count: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(10),
      lineHeight: fontPx(12),
      fontVariant: ['tabular-nums'],
      color: palette.GrayWhite,
    },
    unreadDot: {
      ...signal,
      top: 0,
      right: 0,
      width: widthPx(12),
      height: widthPx(12),
      borderRadius: widthPx(6),
    },
  });
});
