import { useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { recordsIn } from '../../../core/records';
import { Utility } from '../../../core/Utility';
import { useReading } from '../../../shell/useReading';
import { fetchSavedAddresses } from '../addresses';
import type { AddressDetails } from '../places';

type Notice = { text: string; isGood: boolean };

/** The address book, read at each visit, and what there is to say about it: how the last change ended, or a failure. */
export function useSavedAddresses() {
  const [notice, setNotice] = useState<Notice>();

  const { value, isReading, retry } = useReading<AddressDetails[]>('saved addresses', async () => {
    setNotice(undefined);
    const answer = await fetchSavedAddresses();
    const change = await Utility.getValue<string>(dBConstants.AddressUpdate);
    if (change) {
      setNotice({ text: change, isGood: true });
      Utility.setValue(dBConstants.AddressUpdate, '');
    }
    if (answer.fetch_status === 'Fail' || answer.errors) {
      setNotice({ text: errorConstants.PleaseTryAgain, isGood: false });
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
    notice: value ? notice : undefined, // else the page itself says so
    hideNotice: () => setNotice(undefined),
  };
}
