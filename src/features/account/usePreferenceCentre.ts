import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { useAppNavigation } from '../../shell/routes';
import { forCustomer } from './customer';

/** Opens the page where customers choose which messages they get. It knows them by their person id alone. */
export function usePreferenceCentre() {
  const navigation = useAppNavigation();
  return forCustomer(async () => {
    await getCustomerDetails(); // right after a sign-in the profile may still be on its way
    const id = await Utility.getSecureValue(dBConstants.PersonID);
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.PreferenceCenterUrl, personID: id ? `${id}` : undefined },
    });
  });
}
