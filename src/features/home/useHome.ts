import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { BASE_URL } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { delay } from '../../core/delay';
import { isSignedIn } from '../../core/signIn';
import { TrackError } from '../../core/trackError';
import { Utility } from '../../core/Utility';
import { ClearCampaignData } from '../content/campaigns';
import { getScripts } from '../pharmacy/patientRecords';
import { findActions, type RecommendedAction } from './recommendedActions';

/** What is stored of the customer whom the page greets. */
type Visitor = { firstName: string; fullname: string; profileImage?: string };

/**
 * How far the look at the customer's details has got. "waiting" covers the app with the loader, "failed" with the error
 * screen; a guest has come by a link from outside and has no details.
 */
type Details = 'unread' | 'waiting' | 'known' | 'failed' | 'guest';

/** What the home tab knows of its customer; read again whenever the tab gains focus. */
export function useHome() {
  const [isNewUser, setIsNewUser] = useState(false);
  const [visitor, setVisitor] = useState<Visitor>(); // none until the phone's storage has answered
  const [details, setDetails] = useState<Details>('unread');
  const { actions, refreshActions } = useRecommendedActions();

  const lookAtCustomer = useCallback(async () => {
    const isKnown = await getUserDetails(setDetails);
    if (isKnown) setVisitor(await readVisitor());
    getScripts(); // the pharmacy's pages will find them
    await refreshActions();
  }, [refreshActions]);

  const visit = useCallback(async () => {
    const [isNew, read] = await Promise.all([Utility.getJsonValue<boolean>(dBConstants.IsNewUser), readVisitor()]);
    setVisitor(read);
    if (isNew === true) {
      setIsNewUser(true);
      Utility.setValue(dBConstants.IsNewUser, false);
    }
    if (await isSignedIn()) await lookAtCustomer();
    else setDetails('guest');
  }, [lookAtCustomer]);

  useFocusEffect(
    useCallback(() => {
      visit().catch(TrackError);
    }, [visit]),
  );

  useEffect(() => ClearCampaignData, []);

  const retry = async () => {
    setDetails('unread');
    await delay(500); // the error screen goes first
    await lookAtCustomer();
  };

  return { isNewUser, visitor, details, actions, refreshActions, retry: () => retry().catch(TrackError) };
}

async function readVisitor(): Promise<Visitor> {
  const [firstName, lastName, picture] = await Promise.all([
    Utility.getSecureValue<string>(dBConstants.FirstName),
    Utility.getSecureValue<string>(dBConstants.LastName),
    Utility.getValue<string>(dBConstants.ProfilePicture),
  ]);
  return {
    firstName: firstName?.trim() ?? '',
    fullname: `${firstName?.trim() ?? ''} ${lastName?.trim() ?? ''}`,
    profileImage: picture ? `${BASE_URL}${picture}` : undefined,
  };
}

/** Sees to it that the customer's profile is stored; only the first time after a sign-in does that take a while. */
async function getUserDetails(show: (details: Details) => void): Promise<boolean> {
  let isKnown = false;
  try {
    if ((await Utility.getJsonValue<boolean>(dBConstants.CanShowLoad)) !== false) {
      show('waiting');
      await delay(500);
    }
    isKnown = await getCustomerDetails();
  } catch (error) {
    TrackError(error);
  }
  if (!isKnown) {
    show('unread');
    await delay(500); // the loader goes first
  }
  show(isKnown ? 'known' : 'failed');
  return isKnown;
}

function useRecommendedActions() {
  const [actions, setActions] = useState<RecommendedAction[]>([]);
  const latest = useRef(0);

  const refreshActions = useCallback(async () => {
    latest.current += 1;
    const run = latest.current;
    try {
      const found = await findActions();
      // An earlier run may still know a row that was dismissed meanwhile.
      if (run === latest.current) setActions(found);
    } catch (error) {
      TrackError(error);
    }
  }, []);

  return { actions, refreshActions };
}
