import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { Text } from '../../../shell/widgets/Text';
import { TotalRow } from '../../../shell/widgets/TotalRow';
import { Touchable } from '../../../shell/widgets/Touchable';
import { StepPage } from './StepPage';
import { useReturningOrder } from './useReturningOrder';

/** A patient confirms an order of medicine from the shelf. What was chosen for one order isn't there for the next. */
export const ReturningUserOTCPage = (props: PageProps<'ReturningUserOTCPage'>) => (
  <Confirmation key={props.route.params.request.cartID} {...props} />
);

function Confirmation(props: PageProps<'ReturningUserOTCPage'>) {
  const { name, editRecipient, pharmacy, isReading, editPharmacy, confirm, feedback } = useReturningOrder(props);
  const styles = pageStyles(usePalette());
  const openTerms = () =>
    props.navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.TAndCSelectPaymentUrl },
    });
  return (
    <>
      <StepPage step={1} of={2} title={appConstants.ConfirmOrderDetails}>
        <GreyRow heading={appConstants.WhoIsTheOrderFor} value={name} onPress={editRecipient} />
        <GreyRow
          heading={appConstants.CollectingFrom.trim()}
          value={pharmacy?.displayName ?? (isReading ? ' ' : '')}
          add={errorConstants.PleaseSelectAStore}
          onPress={editPharmacy}
        />
        <View style={styles.total}>
          <TotalRow label={appConstants.Total} amount={props.route.params.total} />
        </View>
        <CustomButton onPress={confirm}>{appConstants.ConfirmOrder}</CustomButton>
        <Touchable role="link" onPress={openTerms} style={styles.terms}>
          <Text style={styles.note}>
            {appConstants.PlacingOrder} <Text style={styles.link}>{appConstants.TermsAndConditions}</Text>
          </Text>
        </Touchable>
      </StepPage>
      <Feedback {...feedback} />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    total: { marginVertical: heightPx(12) },
    terms: { minHeight: 44, justifyContent: 'center' },
    note: { ...typeScale.small, textAlign: 'center', color: palette.Gray700 },
    link: { textDecorationLine: 'underline', color: palette.PrimaryColor },
  }),
);
