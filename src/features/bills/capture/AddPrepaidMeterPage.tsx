import { Platform, StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import type { UtilityDetails, VerifiedBill } from '../billRecords';
import { shortened } from '../shortened';
import { billTexts } from '../texts';
import { captureKinds, numberRule } from './captureKinds';
import { CapturePage, FieldNote } from './CapturePage';
import { HelpButton } from './NumberHelp';
import { SavedList } from './SavedList';
import { type ListedBiller, useSavedBillers } from './useSavedBillers';

/** Names the electricity, water or gas meter to buy for: a saved one, or a new one that gets a name. */
export function AddPrepaidMeterPage({ route, navigation }: PageProps<'AddPrepaidMeterPage'>) {
  const { parameter } = route.params;
  const { capture, saved, chosen, enterAnother, choose, add } = useSavedBillers('meter', parameter);
  const form = useForm(
    { number: '', name: '' },
    { number: numberRule('meter'), name: (name) => name !== '' || errorConstants.PleaseProvideYourMeterName },
  );

  const verified = (dataResponse: UtilityDetails) => {
    const { utilityBiller } = dataResponse;
    const billData: VerifiedBill = {
      billType: 'meter',
      utilityBiller,
      dataResponse,
      utilityType: parameter.serviceType,
      noticeNumber: '',
    };
    return { fromPage: 'prepaidMeter', easyPayNumber: '', billData } as const;
  };

  if (saved) {
    const handleLocation = (meter: ListedBiller) => {
      const { billerCustomName: meterName, billerDetails: meterNumber, pk } = meter;
      choose(meter, (details) => {
        const params = { ...verified(details), oldmeter: true, meterName, meterNumber, pk } as const;
        navigation.navigate(pageConstants.SelectAmountPage, params);
      });
    };
    return (
      <CapturePage capture={capture} title={appConstants.SelectYourMeter}>
        <SavedList
          saved={saved}
          chosen={chosen}
          linesOf={({ billerDetails, billerCustomName }) => [
            shortened(billerCustomName, 20),
            `${billTexts.Meter} ${shortened(billerDetails, 10)}`,
          ]}
          picture={imageConstants.Electricity}
          onChoose={handleLocation}
          another={appConstants.BuyForAnotherMeter}
          onAnother={enterAnother}
        />
      </CapturePage>
    );
  }

  const onValidate = () => {
    const { number: meterNumber, name: billerName } = form.values;
    if (!form.validate()) return;
    add(
      meterNumber,
      () => ({ billerName, meterNumber, dstvNumber: null }),
      (details) => navigation.navigate(pageConstants.SelectAmountPage, { ...verified(details), billerName }),
    );
  };
  const openSupportedMeters = () =>
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.EasyPayUrl },
    });
  return (
    <CapturePage
      capture={capture}
      title={capture.texts?.title || appConstants.AddYourMeter}
      note={capture.texts?.newDescriptionTxt || appConstants.SelectTheAmountYouWouldLikeToPay}
      onContinue={onValidate}
    >
      <View style={styles.fields}>
        <InputFieldLabelIcon
          {...capture.numberField(form.iconField('number', captureKinds.meter.label))}
          autoFocus={Platform.OS === 'web' && chosen === 'another'} // the row that had the focus has gone with its list
        >
          <HelpButton
            heading={appConstants.PrepaidMeterNumber}
            rows={[
              { picture: imageConstants.PrepaidMeterIcon, text: billTexts.MeterLengthsVary },
              { picture: imageConstants.NumbersIcon, text: billTexts.UsualMeterLengths },
              { picture: imageConstants.PerklineIcon, text: billTexts.MeterCard },
              {
                picture: imageConstants.LookUpOnline,
                text: billTexts.SupportedMeters,
                link: { text: appConstants.EasyPayCoZa, onPress: openSupportedMeters },
              },
            ]}
          />
        </InputFieldLabelIcon>
        <InputFieldLabel {...form.field('name', appConstants.MeterName)} height={heightPx(52)} />
      </View>
      <FieldNote>{capture.texts?.title_message || appConstants.WeWillSaveThisMeterForQuickBuyingInTheFuture}</FieldNote>
    </CapturePage>
  );
}

const styles = StyleSheet.create({ fields: { gap: heightPx(14) } });
