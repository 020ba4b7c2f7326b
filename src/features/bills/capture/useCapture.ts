import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { onlyShown } from '../../../core/onlyShown';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { sameSignIn } from '../../../core/signIn';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { useAction } from '../../../shell/useAction';
import { useReading } from '../../../shell/useReading';
import type { BillPayServiceDetails, CaptureParameter, UtilityDetails } from '../billRecords';
import { type CaptureKind, captureKinds } from './captureKinds';
import { verifyNumber } from './verifyNumber';

/** The props that a form makes for the field of the number. */
type NumberField = {
  defaultValue: string;
  hasError: boolean;
  errorMessage: string;
  emitText: (number: string) => void;
};

/** A number that can be paid for, and whether its customer still waits for it on the same page. */
type Verified = { details: UtilityDetails; isHere: () => Promise<boolean> };

function failureOf(answer: ServiceAnswer<BillPayServiceDetails>, kind: CaptureKind) {
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  const { ConnectionError, ErrorInAccessingData } = errorConstants;
  return kind === 'dstv' && answer.code === 'Exception' ? ConnectionError : ErrorInAccessingData;
}

/** What all screens do on which the number of a bill, fine, account or meter is captured. */
export function useCapture(kind: CaptureKind, parameter: CaptureParameter) {
  const navigation = useAppNavigation();
  const { start, say, feedback } = useAction();
  /** A number that is the only field of its page, and is merely missing, keeps its blue outline. */
  const isAlone = kind === 'bill' || kind === 'dstv';
  /** The back end knows no such number. */
  const [isRefused, setIsRefused] = useState(false);

  const [attempt, setAttempt] = useState(0);
  const tryAgain = () => {
    say();
    setAttempt(attempt + 1);
  };

  const readTexts = async () => {
    const body = { ...parameter, amountToPay: null };
    const answer = await onlyShown(
      postService.serviceCall<BillPayServiceDetails>(apiConstants.FetchBillPayment, body, true),
    );
    const isRead = answer.fetch_status !== 'Fail' && answer.code === 'Success';
    say(
      isRead
        ? undefined
        : { message: failureOf(answer, kind), extraFunction: appConstants.Retry, onExtraFunction: tryAgain },
    );
    return isRead ? answer : undefined;
  };
  const { value: texts, isReading } = useReading('texts', readTexts, { again: [attempt] });

  /** Has the back end verify a number, and goes on with a right one: at most one at a time, and only from this page. */
  const verify = (number: string, goOn: (verified: Verified) => unknown, begin?: () => void) =>
    start(async () => {
      begin?.();
      setIsRefused(false);
      const isSame = await sameSignIn();
      const isHere = async () => navigation.isFocused() && (await isSame());
      const { details, message } = await verifyNumber(kind, parameter.serviceType, number);
      if (!(await isHere())) return undefined;
      if (details) await goOn({ details, isHere });
      else setIsRefused(!message);
      return message;
    }, errorConstants.ConnectionError);

  return {
    texts,
    /** Nothing to show yet, not even that the texts cannot be had. */
    isOpening: isReading && !texts,
    verify,
    say,
    /** Makes the number's field tell also what the back end says of it. */
    numberField: <Field extends NumberField>(field: Field) => ({
      ...field,
      height: heightPx(52),
      hasError: isRefused || (field.hasError && !field.defaultValue && isAlone ? 'missing' : field.hasError),
      errorMessage: isRefused ? captureKinds[kind].wrong : field.errorMessage,
      emitText: (number: string) => {
        setIsRefused(false);
        field.emitText(number);
      },
    }),
    feedback: { ...feedback, isLoading: feedback.isLoading || isReading },
  };
}

export type Capture = ReturnType<typeof useCapture>;
