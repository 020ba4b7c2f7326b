import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { getExistingCart, getOTCCart } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { AnswerTile } from '../../shell/widgets/AnswerTile';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';
import { Text } from '../../shell/widgets/Text';

const carts = {
  shopping: {
    label: appConstants.Shopping,
    page: pageConstants.ShoppingCartPage,
    hasLines: async () => {
      const answer = await getExistingCart();
      return answer.fetch_status !== 'Fail' && !!answer.cart?.products?.length;
    },
  },
  medication: {
    label: appConstants.OverTheCounter,
    page: pageConstants.OTCCartPage,
    hasLines: async () => {
      const answer = await getOTCCart();
      return answer.fetch_status !== 'Fail' && !!answer.products?.length;
    },
  },
};

/**
 * Asks once after an order whether the other cart, if anything lies in it, shall be ordered too. Gives that cart's page
 * when the customer wants to go there.
 */
export async function remindOfOtherCart() {
  try {
    const left = String((await Utility.getValue(dBConstants.TwoCartNotification)) ?? '');
    if (!left.trim()) return undefined;
    await Utility.setValue(dBConstants.TwoCartNotification, '');
    const cart = left === appConstants.ShoppingCartText ? carts.shopping : carts.medication;
    if (!(await cart.hasLines())) return undefined;
    const goes = await openSheet<boolean>((answer) => <TwoCartNotification cart={cart.label} closeModal={answer} />);
    return goes ? cart.page : undefined;
  } catch (error) {
    TrackError(error);
    return undefined;
  }
}

type TwoCartNotificationProps = { cart: string; closeModal: (goes: boolean) => void };

function TwoCartNotification({ cart, closeModal }: TwoCartNotificationProps) {
  const { Gray800 } = usePalette();
  const { CartDot, CartToo, ItemsLater, IWillOrder, WouldYouLikeTo, YesGoTo, YouHaveSomething } = appConstants;
  return (
    <OverlaySheet
      modalVisible
      closeModal={() => closeModal(false)}
      heading={YouHaveSomething + cart + CartDot}
      enableAutoHeight="auto"
      type="cashBack"
    >
      <Text style={[styles.question, { color: Gray800 }]}>{WouldYouLikeTo + cart + CartToo}</Text>
      <View style={styles.answers}>
        <AnswerTile size="small" onPress={() => closeModal(true)}>
          {YesGoTo + cart + CartDot}
        </AnswerTile>
        <AnswerTile size="small" onPress={() => closeModal(false)}>
          {IWillOrder + cart + ItemsLater}
        </AnswerTile>
      </View>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: heightPx(16), ...typeScale.lead },
  answers: { paddingVertical: heightPx(24), gap: heightPx(8) },
});
