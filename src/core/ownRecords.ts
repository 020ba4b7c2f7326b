import { dBConstants, type StorageKey } from './dBConstants';
import { recordsIn } from './records';
import { Utility } from './Utility';

const hours = 24;

/**
 * What customers have begun and the app hasn't seen the end of, such as payments. It outlives the app and a sign-out, for
 * a day `since` it began. Each record stands with its customer: the next one of this phone has no part in it.
 */
export function ownRecords<T extends { since: number }>(key: StorageKey) {
  type Owned = T & { owner: string | null };

  const owner = () => Utility.getSecureValue<string>(dBConstants.UserEmail);
  const read = async () => {
    const dayAgo = Date.now() - hours * 3_600_000;
    return recordsIn(await Utility.getSecureJson<Owned[]>(key)).filter(({ since }) => since > dayAgo);
  };
  const write = (records: Owned[]) => Utility.setSecureJson(key, records, hours);

  const own = async () => {
    const email = await owner();
    return (await read()).filter((record) => record.owner === email);
  };
  return { owner, read, write, own };
}

/** Forgets what a customer has begun whose account has ended for certain. */
export const forgetRecordsOf = (email: string) =>
  Promise.all(
    [dBConstants.OpenPayments, dBConstants.OpenMedicineOrders].map(async (key) => {
      const { read, write } = ownRecords(key);
      const others = (await read()).filter(({ owner }) => owner !== email);
      await (others.length ? write(others) : Utility.clearSecureValue(key));
    }),
  );
