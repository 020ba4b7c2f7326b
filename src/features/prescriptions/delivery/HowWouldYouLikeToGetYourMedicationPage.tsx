import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { useAction } from '../../../shell/useAction';
import { useStaying } from '../../../shell/useStaying';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { HalfSwitch } from '../../../shell/widgets/HalfSwitch';
import { StepPage } from '../../pharmacy/otc/StepPage';
import type { ScriptRequestContext } from '../../pharmacy/scriptOrder';
import { pharmacyTexts } from '../../pharmacy/texts';
import { CollectionPharmacy } from './CollectionPharmacy';
import { DeliveryAddress } from './DeliveryAddress';
import { DeliveryWishes } from './DeliveryWishes';
import { submitMultpleScript, submitScript } from './submitScript';
import { prescriptionTexts } from '../texts';
import { useCollection } from './useCollection';
import { useDeliveryAddress } from './useDeliveryAddress';

/** The last question about prescribed medicine, new or repeated: is it brought, or fetched? Then it is ordered. */
export function HowWouldYouLikeToGetYourMedicationPage({
  route,
  navigation,
}: PageProps<'HowWouldYouLikeToGetYourMedicationPage'>) {
  const params = route.params ?? {};
  const palette = usePalette();
  const [isCollected, setIsCollected] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const [wishes, setWishes] = useState({ deliveryNote: '', isPrePayUsingSMS: true });
  const { start, say, feedback } = useAction();
  const delivery = useDeliveryAddress(params, !isCollected, say);
  const collection = useCollection(params);
  useStaying(feedback.isLoading);
  // While another address is sought, nobody sends medicine to the last one by mistake.
  const canDeliver = delivery.isPossible === true && !isSearching;

  const submit = (order: Pick<ScriptRequestContext, 'isDelivery' | 'selectedPharmacy'>) => {
    const context = { ...order, deliveryAddressText: delivery.address, ...wishes };
    start(() =>
      params.isRepeatScript ? submitMultpleScript({ params, ...context }) : submitScript({ params, ...context }),
    );
  };
  const onContinue = () => {
    if (isCollected) {
      const { pharmacy } = collection;
      if (pharmacy?.storeId) submit({ isDelivery: 'Collection', selectedPharmacy: pharmacy });
      else say(appConstants.ChoosePharmacyToCollectFrom);
    } else if (canDeliver) {
      submit({ isDelivery: 'Delivery', selectedPharmacy: delivery.pharmacy });
    } else if (delivery.isPossible === undefined) {
      delivery.checkAgain();
    }
  };

  return (
    <>
      <StepPage
        step={2}
        of={2}
        title={appConstants.HowWouldYouLikeToGetYourMedication}
        footer={
          <CustomButton isGrey={!isCollected && !canDeliver} onPress={onContinue}>
            {appConstants.Continue}
          </CustomButton>
        }
      >
        <View style={styles.choice}>
          <HalfSwitch
            aria-label={appConstants.HowWouldYouLikeToGetYourMedication}
            leftText={appConstants.Delivery}
            rightText={prescriptionTexts.Collection}
            isRight={isCollected}
            onSwitch={(isRight) => {
              say('');
              setIsCollected(isRight);
              if (isRight) collection.lookAgain();
            }}
            onStay={isCollected ? collection.lookAgain : delivery.checkAgain}
          />
        </View>
        {isCollected ? (
          <CollectionPharmacy
            {...collection}
            onChange={() =>
              navigation.navigate(pageConstants.AccountNavigator, {
                screen: pageConstants.StoreLocatorPage,
                params: { ...params, fromPage: 'pharmacy-delivery' },
              })
            }
          />
        ) : (
          <>
            <DeliveryAddress {...delivery} isSearching={isSearching} onSearch={setIsSearching} />
            <DeliveryWishes wishes={wishes} onChange={setWishes} />
          </>
        )}
      </StepPage>
      <Feedback
        {...feedback}
        isLoading={feedback.isLoading || delivery.isChecking}
        bgColor={palette.Red800}
        hideTime={feedback.message === pharmacyTexts.OrderUnclear ? 10_000 : 4000}
      />
    </>
  );
}

const styles = StyleSheet.create({ choice: { marginBottom: heightPx(8) } });
