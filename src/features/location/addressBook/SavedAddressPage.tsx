import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { capitalised } from '../../../core/capitalised';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useIsVisitor } from '../../../shell/useIsVisitor';
import { Feedback } from '../../../shell/widgets/Feedback';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import { SignInNotice } from '../../../shell/widgets/SignInNotice';
import type { AddressDetails } from '../places';
import { locationTexts } from '../texts';
import { useSavedAddresses } from './useSavedAddresses';

/** The customer's address book. */
export function SavedAddressPage({ navigation }: PageProps<'SavedAddressPage'>) {
  const { addresses, isReading, retry, feedback } = useSavedAddresses();
  const isVisitor = useIsVisitor();
  const { GrayWhite, Red900 } = usePalette();
  const styles = pageStyles(usePalette());
  const { bottom } = useSafeAreaInsets();

  const open = (params?: { mockData: AddressDetails; title: string }) =>
    navigation.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.AddEditAddressPage, params });

  return (
    <View style={styles.page}>
      <Header back color={GrayWhite}>
        {appConstants.SavedAddresses}
      </Header>
      {!addresses && !isReading && !isVisitor && <PageFailure onPress={retry} />}
      {!addresses && isVisitor && (
        <SignInNotice picture={imageConstants.SavedAddress} title={locationTexts.SignInForAddresses} />
      )}
      {addresses?.length === 0 && (
        <PageNotice
          picture={imageConstants.SavedAddress}
          title={appConstants.NoSavedAddresses}
          note={appConstants.NoSavedAddressesDesc}
          action={appConstants.AddAddress}
          onPress={() => open()}
        />
      )}
      {!!addresses?.length && (
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom: heightPx(24) + bottom }]}
        >
          {addresses.map((address, index) => (
            <GreyRow
              key={address.pk ?? index}
              value={capitalised(address.type)}
              lines={[inOneLine(address)]}
              onPress={() => open({ mockData: address, title: appConstants.EditAddress })}
            />
          ))}
          <PlusEntry isInList onPress={() => open()}>
            {appConstants.AddNewAddress}
          </PlusEntry>
        </PageScroll>
      )}
      <Feedback {...feedback} bgColor={Red900} />
    </View>
  );
}

const inOneLine = ({ line1, line2, suburb, town, province, pinCode }: AddressDetails) =>
  [line1, ...(line2 ? [line2] : []), suburb, town, province, pinCode].join(', ');

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    list: { paddingTop: heightPx(8), paddingHorizontal: widthPx(16), gap: heightPx(8) },
  }),
);
