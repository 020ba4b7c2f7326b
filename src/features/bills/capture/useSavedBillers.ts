import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { recordsIn } from '../../../core/records';
import { postService } from '../../../core/services';
import type { CaptureParameter, SavedBiller, UtilityDetails } from '../billRecords';
import { useCapture } from './useCapture';

/** What the back end keeps of a number: the other fields are null. */
type NewBiller = Record<string, string | null | undefined>;

/** Gives what went wrong. */
async function saveBiller({ email, serviceType }: CaptureParameter, biller: NewBiller): Promise<string | undefined> {
  const dataRequest = { utilityType: serviceType, noticeNumber: null, easypayNumber: null, ...biller };
  const body = { userEmail: email, dataRequest };
  const answer = await postService.serviceCall<{ code?: string }>(apiConstants.SaveBiller, body, true);
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  return answer.code === 'Success' ? undefined : errorConstants.ErrorInSavingMeter;
}

/** The back end may leave out either text. */
const asListed = ({ pk, billerDetails, billerCustomName }: SavedBiller, place: number) => ({
  place,
  pk,
  billerDetails: `${billerDetails ?? ''}`,
  billerCustomName: `${billerCustomName ?? ''}`,
});
export type ListedBiller = ReturnType<typeof asListed>;

/** Meters and television accounts: one of the saved ones is paid for, or a new one, which is saved first. */
export function useSavedBillers(kind: 'dstv' | 'meter', parameter: CaptureParameter) {
  const capture = useCapture(kind, parameter);
  const [isAdding, setIsAdding] = useState(false);
  const [chosen, setChosen] = useState<number | 'another'>();
  const list = capture.texts?.userSavedBillerDetailsList;

  const choose = ({ billerDetails, place }: ListedBiller, open: (details: UtilityDetails) => void) =>
    capture.verify(
      billerDetails,
      ({ details }) => open(details),
      () => setChosen(place),
    );

  const add = (
    number: string,
    biller: (details: UtilityDetails) => NewBiller,
    open: (details: UtilityDetails) => void,
  ) =>
    capture.verify(number, async ({ details, isHere }) => {
      if (kind === 'dstv') setIsAdding(false); // the list shows again, also when the account is not saved
      const failure = await saveBiller(parameter, biller(details));
      if (!(await isHere())) return;
      if (failure) return capture.say(failure);
      open(details);
      setIsAdding(false);
    });

  return {
    capture,
    /** To choose from; none while a new number is entered. An empty list still is one. */
    saved: list && !isAdding ? recordsIn(list).map(asListed) : undefined,
    /** What was chosen last: the place of a saved one, or the entry of another. */
    chosen,
    enterAnother: () => {
      setChosen('another');
      setIsAdding(true);
    },
    choose,
    add,
  };
}
