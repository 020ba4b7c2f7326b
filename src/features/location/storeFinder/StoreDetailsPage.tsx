import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import type { PageProps } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { mayHavePharmacy } from '../storeFacts';
import { locationTexts } from '../texts';
import { handBack } from './pharmacyChoice';
import { StoreDetails } from './StoreDetails';

/** A store of the store finder. A pharmacy flow gets it from here. */
export function StoreDetailsPage({ route: { params = {} }, navigation }: PageProps<'StoreDetailsPage'>) {
  const { storeDetails: store = {}, showButton } = params;
  const [isRefused, setIsRefused] = useState(false);
  const isPharmacy = mayHavePharmacy(store);

  const select = () => {
    if (isPharmacy) handBack(navigation, store, params);
    else setIsRefused(true);
  };
  return (
    <>
      <StoreDetails store={store} onClose={() => navigation.goBack()}>
        {showButton ? (
          <CustomButton width={widthPx(330)} isGrey={!isPharmacy} styles={{ alignSelf: 'center' }} onPress={select}>
            {appConstants.SelectPharmacy}
          </CustomButton>
        ) : undefined}
      </StoreDetails>
      <ToastMessage visible={isRefused} message={locationTexts.NoPharmacy} onDismiss={() => setIsRefused(false)} />
    </>
  );
}
