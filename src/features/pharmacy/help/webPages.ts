import { apiConstants, BASE_URL, hostAddress } from '../../../core/apiConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { useAppNavigation } from '../../../shell/routes';

/** The web pages behind the pharmacy's tiles. */
export const webPages = {
  clinicBooking: hostAddress(apiConstants.ClinicBookUrl),
  virtualDoctor: BASE_URL + apiConstants.VirtualDoctorUrl,
  repeatReminders: hostAddress(apiConstants.RepeatPrescrtionServicesUrl),
  pharmacyHelp: hostAddress(apiConstants.HelpAndSuppportUrl),
  helpCentre: hostAddress(apiConstants.ConstactUsUrl),
  help: BASE_URL + apiConstants.MoreMenuHelp,
};

type Navigation = Pick<ReturnType<typeof useAppNavigation>, 'navigate'>;

export const openWebPage = (page: keyof typeof webPages) => (to: Navigation) =>
  to.navigate(pageConstants.WebviewNavigator, { screen: pageConstants.WebviewPage, params: { url: webPages[page] } });

/** The store finder, to look around in. */
export const openStoreFinder = (to: Navigation) =>
  to.navigate(pageConstants.AccountNavigator, { screen: pageConstants.StoreLocatorPage });
