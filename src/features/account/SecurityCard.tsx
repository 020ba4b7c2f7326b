import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { useAppNavigation } from '../../shell/routes';
import { MenuCard } from '../../shell/widgets/MenuCard';
import { forCustomer } from './customer';

/** The way to a new password, in both menus of the account. */
export function SecurityCard() {
  const navigation = useAppNavigation();
  return (
    <MenuCard
      heading={appConstants.Security}
      entries={[
        {
          name: appConstants.ChangePassword,
          picture: imageConstants.LockSVG,
          onPress: forCustomer(() => navigation.navigate(pageConstants.ChangePasswordPage)),
        },
      ]}
    />
  );
}
