import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { openHome } from '../../shell/openHome';
import { endBillPayment } from '../../shell/openPayments';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useStaying } from '../../shell/useStaying';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { forgetTenders } from '../checkout/tenders';
import { isBillsFlow, openBills, processStatus } from './afterResult';
import { NewPerklineModal } from './NewPerklineModal';
import type { SuccessPageParams } from './routes';

const time = 3000;

/** Says how a payment, an order or a registration ended, and goes on by itself. */
export function SuccessPage({ route }: PageProps<'SuccessPage'>) {
  const params: SuccessPageParams = route.params ?? {};
  const { isNewUser = false, fromPage } = params;
  const [canWelcome, setCanWelcome] = useState(false);
  const styles = pageStyles(usePalette());

  useStaying(true); // what was just paid lies beneath

  useEffect(() => {
    forgetTenders();
    if (isNewUser) Utility.setValue(dBConstants.IsNewUser, true);
  }, [isNewUser]);

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        try {
          setCanWelcome(!processStatus(route.params ?? {}));
        } catch (error) {
          TrackError(error);
        }
      }, time);
      return () => clearTimeout(timer);
    }, [route.params]),
  );

  const closeNewPerkline = () => {
    setCanWelcome(false);
    setTimeout(openHome, 500); // the sheet goes first
  };

  const leaveForBills = () => {
    if (!isBillsFlow(fromPage)) return;
    endBillPayment(params.guid).catch(TrackError); // the history has its receipt
    openBills();
  };

  const isGood = hasSucceeded(params) || isNewUser;
  const { descriptionText = appConstants.RegistrationWelcome } = params;
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <Header back={!isNewUser} onBack={leaveForBills} color={styles.page.backgroundColor} />
      <ScrollView contentContainerStyle={styles.content}>
        {isGood ? (
          <Picture source={imageConstants.Success} width={widthPx(160)} height={widthPx(160)} />
        ) : (
          <Picture source={imageConstants.Error} width={45} height={45} />
        )}
        <Text role="heading" isTitle style={styles.title}>
          {heading(params, isGood)}
        </Text>
        <Text style={styles.description}>{descriptionText}</Text>
      </ScrollView>
      <NewPerklineModal canShow={canWelcome} closeNewPerkline={closeNewPerkline} />
    </SafeAreaView>
  );
}

const hasSucceeded = ({ fromPage, forPage, isVoucherSuccess }: SuccessPageParams) =>
  isBillsFlow(fromPage) || forPage === appConstants.ShoppingCartText || isVoucherSuccess === true;

function heading({ headerText, forPage }: SuccessPageParams, isGood: boolean) {
  if (headerText === undefined) return appConstants.RegistrationSuccessful;
  return isGood || forPage === appConstants.OTCCart ? headerText : appConstants.PaymentUnsuccessful;
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { flexGrow: 1, padding: widthPx(32), alignItems: 'center', justifyContent: 'center' },
    title: {
      marginTop: heightPx(24),
      ...typeScale.title,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    description: {
      marginTop: heightPx(8),
      ...typeScale.lead,
      textAlign: 'center',
      color: palette.Gray800,
    },
  }),
);
