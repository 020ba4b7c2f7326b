import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { BASE_URL } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { marketingInbox } from '../../core/marketingInbox';
import { isSignedIn } from '../../core/signIn';
import { TrackError } from '../../platform/trackError';
import { Utility } from '../../core/Utility';
import { afterFrame } from '../../platform/afterFrame';
import { readCarts, unreadCarts } from '../cartState';
import type { AppState } from '../../core/store';

type HeaderDataOptions = {
  cart?: boolean;
  profilePic?: boolean;
  profileImage?: string;
  /** Changes of these two only ask for everything anew. */
  countChanged?: unknown;
  fullname?: string;
};

/** What the header shows of the customer's cart, picture and inbox; read whenever its screen gains focus. */
export function useHeaderData({ cart, profilePic, profileImage, countChanged, fullname }: HeaderDataOptions) {
  const [carts, setCarts] = useState(unreadCarts);
  const [avatar, setAvatar] = useState<{ source?: string; name: string }>({ name: '' });
  const [hasUnread, setHasUnread] = useState(false);

  const isFocused = useIsFocused();
  const cartChange = useSelector((state: AppState) => cart && state.cartItem);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the last three only ask for another run
  useEffect(() => {
    if (!isFocused) return;
    let isLatest = true; // the answer of an earlier run must not replace that of a later one
    const show =
      <T>(set: (value: T) => void) =>
      (value: T) => {
        if (isLatest) set(value);
      };
    const addCarts = (read: Partial<typeof carts>) => setCarts((shown) => ({ ...shown, ...read }));
    afterFrame().then(() => {
      if (!isLatest) return;
      if (cart) readCarts({ onlyFound: true }).then(show(addCarts), TrackError);
      if (!profilePic) return;
      readAvatar(profileImage).then(show(setAvatar), TrackError);
      countUnread().then((count) => show(setHasUnread)(count > 0), TrackError);
    });
    return () => {
      isLatest = false;
    };
  }, [isFocused, cart, profilePic, profileImage, cartChange, countChanged, fullname]);

  return { ...carts, avatar, hasUnread };
}

async function readAvatar(profileImage?: string) {
  if (!(await isSignedIn())) return { name: '' };
  const picture = await Utility.getValue(dBConstants.ProfilePicture);
  const firstName = await Utility.getSecureValue(dBConstants.FirstName);
  const lastName = await Utility.getSecureValue(dBConstants.LastName);
  return {
    source: picture ? `${BASE_URL}${picture}` : profileImage,
    name: `${String(firstName ?? '').trim()} ${String(lastName ?? '').trim()}`,
  };
}

async function countUnread(): Promise<number> {
  return (await isSignedIn()) ? marketingInbox.getUnreadMessageCount() : 0;
}
