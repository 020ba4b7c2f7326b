import { useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { recordsIn } from '../../../core/records';
import { Utility } from '../../../core/Utility';
import type { Outcome } from '../../../shell/useAction';
import { useReading } from '../../../shell/useReading';
import { fetchSavedAddresses } from '../addresses';
import type { AddressDetails } from '../places';

/** The address book, read at each visit, and what there is to say about it: how the last change ended, or a failure. */
export function useSavedAddresses() {
  const [notice, setNotice] = useState<Outcome>();

  const { value, isReading, retry } = useReading<AddressDetails[]>('saved addresses', async () => {
    setNotice(undefined);
    const answer = await fetchSavedAddresses();
    const change = await Utility.getValue<string>(dBConstants.AddressUpdate);
    if (change) {
      setNotice({ message: change, isGood: true });
      Utility.setValue(dBConstants.AddressUpdate, '');
    }
    if (answer.fetch_status === 'Fail' || answer.errors) {
      setNotice({ message: errorConstants.PleaseTryAgain });
      return undefined;
    }
    if (answer.result?.code !== '0') return [];
    Utility.clearSingleValue(dBConstants.RecommendedActionsData); // the home tab may have asked for an address
    return recordsIn(answer.addresses);
  });

  return {
    addresses: value,
    isReading,
    retry,
    feedback: {
      message: '',
      ...(value && notice), // else the page itself says so
      isLoading: isReading,
      onDismiss: () => setNotice(undefined),
    },
  };
}
