import { textOf } from '../../../core/records';
import { useState } from 'react';
import { pageConstants } from '../../../core/pageConstants';
import type { PatientProfile } from '../../../core/patientRecords';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { useReading } from '../../../shell/useReading';
import { readShoppingMode } from '../../location/shoppingMode';
import { mayHavePharmacy } from '../../location/storeFacts';
import { type Store, storeService } from '../../location/stores';
import { hasMedicalAid, noMedicalAid } from '../medicalAid';
import { collectionStore, dependant, mainMember } from '../otcOrder';
import { choosePharmacy } from './choosePharmacy';
import { chooseRecipient, type Recipient } from './chooseRecipient';

/** Where the patient collects, as far as anybody knows: where all orders go, else the pharmacy on file. */
async function usualPharmacy({ patient }: PatientProfile): Promise<Store | undefined> {
  const mode = await readShoppingMode();
  const collectsThere = mode?.code === '1' && mayHavePharmacy(mode.data);
  const code = textOf(collectsThere ? mode.data.name : patient?.patientDetails?.preferredPharmacy);
  if (!code) return undefined;
  const answer = await storeService.byCode(code);
  return answer.fetch_status !== 'Fail' && answer.name ? answer : undefined;
}

/** For whom a patient orders medicine from the shelf, and where it is collected. */
export function useReturningOrder({ route, navigation }: PageProps<'ReturningUserOTCPage'>) {
  const { request, patientDetails: profile } = route.params;
  const { start, feedback } = useAction();
  const [recipient, setRecipient] = useState<Recipient>({});
  const [chosen, setChosen] = useState<Store>();
  const usual = useReading('pharmacy', () => usualPharmacy(profile));
  const pharmacy = chosen ?? usual.value;

  const person = recipient.dependant
    ? dependant(recipient.dependant)
    : mainMember(profile.patient ?? {}, recipient.self);

  const editRecipient = async () => {
    const answer = await chooseRecipient(profile, recipient);
    if (answer) setRecipient(answer);
  };
  const editPharmacy = async (isMissed = false) => {
    const store = await choosePharmacy(pharmacy, isMissed);
    if (store) setChosen(store);
  };

  const confirm = async () => {
    const store = pharmacy ?? (await usualPharmacy(profile)); // the look at it may still be under way
    if (!store) {
      editPharmacy(true);
      return undefined;
    }
    const order = { ...request, ...person, ...collectionStore(store) };
    const { medicalAid: aid = noMedicalAid } = person;
    navigation.navigate(
      pageConstants.CheckoutNavigator,
      hasMedicalAid(aid)
        ? { screen: pageConstants.ExistingMedicalAidPage, params: { request: order, aid } }
        : { screen: pageConstants.ClaimFromMedicalAid, params: { request: order } },
    );
    return undefined;
  };

  return {
    name: [person.firstName, person.lastName].filter(Boolean).join(' '),
    editRecipient,
    pharmacy,
    isReading: usual.isReading,
    editPharmacy: () => editPharmacy(),
    confirm: () => start(confirm),
    feedback,
  };
}
