import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { HalfSwitch } from '../../shell/widgets/HalfSwitch';
import { Indicator } from '../../shell/widgets/Indicator';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Text } from '../../shell/widgets/Text';
import { useOpenPaymentOffer } from '../cart/useOpenPaymentOffer';
import { BillingAddressButton } from './choices/BillingAddressButton';
import { CustomerDetailsButton } from './choices/CustomerDetailsButton';
import { DeliverySelectionButton } from './choices/DeliverySelectionButton';
import { SpecialInstructionsOverlay } from './choices/SpecialInstructionsOverlay';
import { StoreSelectionButton } from './choices/StoreSelectionButton';
import { checkoutTexts } from './texts';
import { useCheckoutDetails } from './useCheckoutDetails';

/** Who an order is for and how it gets there: the last step before its price is final. */
export function ReturningUserShoppingPage(props: PageProps<'ReturningUserShoppingPage'>) {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { bottom } = useSafeAreaInsets();
  const { choices, change, handleCheckout, feedback } = useCheckoutDetails(props);
  const offer = useOpenPaymentOffer(feedback.message);
  const { isPickUp, recipient, address, store, billing, instructions } = choices;
  const title = isPickUp ? checkoutTexts.CollectionDetails : checkoutTexts.DeliveryDetails;

  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        <Indicator activeIndex={1} backgroundColor={palette.GrayWhite} />
      </Header>
      <View style={styles.ways}>
        <HalfSwitch
          aria-label={title}
          leftText={appConstants.Delivery}
          rightText={appConstants.ClickAndCollect}
          isRight={isPickUp}
          onSwitch={(isRight) => change({ isPickUp: isRight })}
        />
      </View>
      <PageScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}
      >
        <Text role="heading" isTitle style={styles.title}>
          {title}
        </Text>
        <CustomerDetailsButton userDetails={recipient} onDataChange={(changed) => change({ recipient: changed })} />
        {isPickUp ? (
          <StoreSelectionButton
            storeDetails={store}
            storeResults={props.route.params.storeResults}
            onDataChange={(chosen) => change({ store: chosen })}
          />
        ) : (
          <DeliverySelectionButton addressDetails={address} onDataChange={(chosen) => change({ address: chosen })} />
        )}
        <BillingAddressButton addressDetails={billing} onDataChange={(given) => change({ billing: given })} />
        <SpecialInstructionsOverlay
          instructions={instructions}
          onDataChange={(written) => change({ instructions: written })}
        />
        <CustomButton marginTop={heightPx(16)} onPress={handleCheckout}>
          {appConstants.Continue}
        </CustomButton>
      </PageScroll>
      <Feedback {...feedback} {...offer} bgColor={palette.Red900} />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    ways: { paddingTop: heightPx(4), paddingBottom: heightPx(8), paddingHorizontal: widthPx(16) },
    content: { paddingTop: heightPx(20), paddingHorizontal: widthPx(16), gap: heightPx(8) },
    title: { marginBottom: heightPx(8), ...typeScale.name, color: palette.PrimaryDarkColor },
  }),
);
