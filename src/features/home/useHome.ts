import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants, type StorageKey } from '../../core/dBConstants';
import { getScripts } from '../../core/patientRecords';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { afterFrame } from '../../platform/afterFrame';
import { delay } from '../../platform/delay';
import { TrackError } from '../../platform/trackError';
import { useReading } from '../../shell/useReading';
import { ClearCampaignData } from '../content/campaigns';
import { pictureAddress } from '../content/contentLinks';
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
  const { value: actions = [], retry: refreshActions } = useReading<RecommendedAction[]>(
    'recommended actions',
    async () => (details === 'known' || details === 'failed' ? findActions() : undefined),
    { again: [details] },
  );

  const lookAtCustomer = useCallback(async () => {
    if (await getUserDetails(setDetails)) setVisitor(await readVisitor());
    getScripts(); // the pharmacy's pages will find them
  }, []);

  const visit = useCallback(async () => {
    await afterFrame();
    const [isNew, read] = await Promise.all([storedFlag(dBConstants.IsNewUser), readVisitor()]);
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
      visit().catch((error) => {
        TrackError(error);
        setDetails((before) => (before === 'unread' ? 'failed' : before)); // the customer can try again
      });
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

/** A flag reads the same however it was written; anything else under its key counts as none. */
async function storedFlag(key: StorageKey): Promise<boolean | undefined> {
  const value = String(await Utility.getValue(key));
  return value === 'true' || value === 'false' ? value === 'true' : undefined;
}

const isText = (value: unknown): value is string | null => value === null || typeof value === 'string';

async function readVisitor(): Promise<Visitor> {
  const [firstName, lastName, picture] = await Promise.all([
    Utility.getSecureValue<unknown>(dBConstants.FirstName),
    Utility.getSecureValue<unknown>(dBConstants.LastName),
    Utility.getValue<unknown>(dBConstants.ProfilePicture),
  ]);
  if (!isText(firstName) || !isText(lastName) || !isText(picture)) {
    // Without the mark of a complete profile it is asked for again.
    await Utility.clearSecureValues([dBConstants.CurrentData, dBConstants.FirstName, dBConstants.LastName]);
    await Utility.clearSingleValue(dBConstants.ProfilePicture);
    return { firstName: '', fullname: '' };
  }
  return {
    firstName: firstName?.trim() ?? '',
    fullname: `${firstName?.trim() ?? ''} ${lastName?.trim() ?? ''}`,
    profileImage: picture ? pictureAddress({ url: picture }) : undefined,
  };
}

/** Sees to it that the customer's profile is stored; only the first time after a sign-in does that take a while. */
async function getUserDetails(show: (details: Details) => void): Promise<boolean> {
  let isKnown = false;
  try {
    if ((await storedFlag(dBConstants.CanShowLoad)) !== false) {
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
