import { pageConstants } from '../../core/pageConstants';
import type { useAppNavigation } from '../../shell/routes';
import type { OtpPageParameter } from './routes';

type Navigation = Pick<ReturnType<typeof useAppNavigation>, 'isFocused' | 'navigate'>;

/** Asks for the PIN that has just been sent, unless the customer has left the page meanwhile. */
export function openOtpPage(navigation: Navigation, parameter: OtpPageParameter) {
  if (!navigation.isFocused()) return;
  navigation.navigate(pageConstants.AuthNavigator, { screen: pageConstants.OtpPage, params: { parameter } });
}
