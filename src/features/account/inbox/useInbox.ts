import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { marketingInbox } from '../../../core/marketingInbox';
import { sameSignIn } from '../../../core/signIn';
import { TrackError } from '../../../platform/trackError';
import { allMessages, timeFilterFunc, typeFilterFunc } from './inboxSections';
import { inboxTexts } from './texts';

/**
 * The inbox under its two filters. It is read when the page opens and at each choice, not when the customer comes back
 * from a link: what was unread then still stands out.
 */
export function useInbox() {
  const [inbox, setInbox] = useState<Awaited<ReturnType<typeof allMessages>>>(); // none until the first answer
  const [type, setType] = useState<string>(inboxTexts.AllNotifications);
  const [time, setTime] = useState<string>(inboxTexts.AllTime);
  const [attempt, setAttempt] = useState(0);
  const readings = useRef(0);

  const read = async () => {
    const reading = ++readings.current;
    const answer = await allMessages();
    if (reading !== readings.current) return;
    setInbox((shown) => (answer === 'no answer' && Array.isArray(shown) ? shown : answer));
    return answer;
  };

  const open = useEffectEvent(async () => {
    const isSame = await sameSignIn();
    const answer = await read();
    // The next customer's messages are theirs to read.
    if (Array.isArray(answer) && answer.length && (await isSame())) await marketingInbox.markAllMessagesRead();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt only asks for another run
  useEffect(() => {
    open().catch(TrackError);
  }, [attempt]);

  const retry = () => {
    setInbox(undefined);
    setAttempt(attempt + 1);
  };
  const filterNotifications = (choice: string) => {
    setType(choice);
    read();
  };
  const timeNotificationsFilter = (choice: string) => {
    setTime(choice);
    read();
  };

  return {
    inbox: Array.isArray(inbox) ? timeFilterFunc(typeFilterFunc(inbox, type), time) : inbox,
    ...{ type, time, filterNotifications, timeNotificationsFilter, retry },
  };
}
