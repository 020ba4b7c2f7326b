/*
 * Maps captions to functions that draw widgets with fixed props, several variants side by side
 * where a widget has them. The samples hold no state, and the handlers given to them do nothing,
 * so what is drawn depends on the props alone. Pictures come from imageConstants. For
 * HalwenImageUri they are first turned into whole addresses, which reads window.location and so
 * needs a browser.
 */
import { View } from 'react-native';
import { imageConstants } from '../../src/core/imageConstants';
import { widthPx } from '../../src/shell/sizing';
import { CustomButton } from '../../src/shell/widgets/CustomButton';
import { HalwenImageUri } from '../../src/shell/widgets/HalwenImageUri';
import { Indicator } from '../../src/shell/widgets/Indicator';
import { Label } from '../../src/shell/widgets/Label';
import { LottieAnimation } from '../../src/shell/widgets/LottieAnimation';
import { PageFailure } from '../../src/shell/widgets/PageFailure';
import { Picture } from '../../src/shell/widgets/Picture';
import { TextLink } from '../../src/shell/widgets/TextLink';
import type { Samples } from '.';

/** The whole address of a picture of the app, in place of one from the back end. */
const addressOf = (picture: unknown) => new URL((picture as { uri: string }).uri, window.location.href).href;

/**
 * Each value is a function, so no widget is built until its sample is called.
 */
export const plainSamples: Samples = {
  CustomButton: () => (
    <>
      <CustomButton>Add to cart</CustomButton>
      <CustomButton type="pharmacyWhite">Find a store</CustomButton>
      <CustomButton isGrey>Not yet</CustomButton>
      <CustomButton aria-label="Order refill, Metformin" aria-checked color="#CCDEEE" textStyles={{ color: '#003268' }}>
        Order refill
      </CustomButton>
      <CustomButton width={widthPx(160)} height={36} textStyles={{ fontSize: 14 }}>
        Add Profile
      </CustomButton>
    </>
  ),
  // Four cases of one widget: a picture with a label, one without, no source at all, and a whole
  // address on the page's own origin that is named as missing. The last two differ: in one the
  // widget has nothing to ask for, in the other it has an address to try.
  HalwenImageUri: () => (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <HalwenImageUri source={addressOf(imageConstants.Babe)} width={78} height={78} label="A face cream" />
      <HalwenImageUri source={addressOf(imageConstants.GiftBox)} width={78} height={78} />
      <HalwenImageUri width={78} height={78} />
      <HalwenImageUri source={`${window.location.origin}/medias/none.svg?context=missing`} width={78} height={78} />
    </View>
  ),
  'Picture in the colour of a state': () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      {['#003268', '#84BF41', '#A7A7A7'].map((color) => (
        <Picture key={color} source={imageConstants.OHOnWay} width={40} height={40} color={color} />
      ))}
    </View>
  ),
  // The refill variant takes the width of a single step, so the row is divided by hand: 295 / 5
  // gives 59 for each step. The divisor has to stay equal to stepperRefillCount, or the steps no
  // longer add up to 295.
  Indicator: () => (
    <>
      <Indicator activeIndex={1} />
      <Indicator activeIndex={2} stepperDouble backgroundColor="#ffffff" width={widthPx(55)} />
      <Indicator activeIndex={3} stepperFour backgroundColor="#ffffff" width={widthPx(23.5)} />
      <Indicator
        stepperRefill
        stepperRefillCount={5}
        activeIndex={3}
        width={295 / 5}
        backgroundColor="#F2F4F7"
        activeColor="#CCD6E1"
        inActiveColor="#84BF41"
      />
    </>
  ),
  Label: () => (
    <>
      <Label text="Your delivery" />
      <Label type="text" text="Between 11am and 2pm today, to your door" />
    </>
  ),
  PageFailure: () => <PageFailure action="Retry" onPress={() => {}} />,
  TextLink: () => (
    <>
      <TextLink onPress={() => {}}>Reset it here</TextLink>
      <TextLink isUnderlined={false} onPress={() => {}}>
        Create a new account
      </TextLink>
    </>
  ),
  LottieAnimation: () => <LottieAnimation source={imageConstants.JSONOrderOnWay} />,
};
