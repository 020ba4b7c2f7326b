import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { Indicator } from '../../shell/widgets/Indicator';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Text } from '../../shell/widgets/Text';
import { TilePlaces } from '../../shell/widgets/TilePlaces';
import { pickupStore } from '../cart/checkoutParams';
import { ShopOptionCard } from '../location/choice/ShopOptionCard';
import { isDelivery, useShopOptions } from '../location/choice/shopOptions';
import { choiceTexts } from '../location/choice/texts';
import { pickStore } from '../location/chooseShoppingMode';

/** Asks a customer who has not said so yet how the order shall reach them. */
export function SelectDeliveryMethodPage({ route, navigation }: PageProps<'SelectDeliveryMethodPage'>) {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { bottom } = useSafeAreaInsets();
  const { run } = useOneAtATime();
  const { options, retry } = useShopOptions();
  const params = route.params && { ...route.params, popCount: route.params.popCount + 1 };

  const handleStandardDelivery = () => {
    if (!params) return navigation.goBack(); // nobody came from a cart
    navigation.push(pageConstants.ShoppingNavigator, {
      screen: pageConstants.ConfirmNewDeliveryAddressDetailsPage,
      params: { ...params, addressDetails: {}, code: '0' },
    });
  };
  const handleClickAndCollect = () =>
    run(async () => {
      if (!params) return navigation.goBack();
      const mode = await pickStore();
      if (!mode) return;
      navigation.push(pageConstants.CheckoutNavigator, {
        screen: pageConstants.ReturningUserShoppingPage,
        params: { ...params, storeDetails: pickupStore(mode.data), storeResults: mode.storeResults, code: '1' },
      });
    });

  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        <Indicator activeIndex={1} backgroundColor={palette.GrayWhite} />
      </Header>
      {options?.length === 0 ? (
        <PageFailure onPress={retry} />
      ) : (
        <PageScroll contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}>
          {options ? (
            <>
              <Text role="heading" isTitle style={styles.question}>
                {choiceTexts.Question}
              </Text>
              {options.map((option, index) => (
                <ShopOptionCard
                  key={option.title ?? index}
                  option={option}
                  onPress={isDelivery(option) ? handleStandardDelivery : handleClickAndCollect}
                />
              ))}
            </>
          ) : (
            <View aria-busy style={styles.places}>
              <TilePlaces count={1} width={widthPx(343)} height={heightPx(64)} />
              <TilePlaces count={2} width={widthPx(343)} height={heightPx(104)} />
            </View>
          )}
        </PageScroll>
      )}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(16), paddingHorizontal: widthPx(16), gap: heightPx(8) },
    question: { marginBottom: heightPx(16), ...typeScale.title, color: palette.PrimaryDarkColor },
    places: { gap: heightPx(8) },
  }),
);
