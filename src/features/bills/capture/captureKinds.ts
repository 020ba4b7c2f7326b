import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';

/** What can be paid for by its number, and how the number's field is called, judged and sent. */
export const captureKinds = {
  bill: {
    label: appConstants.EasyPayNumber,
    pattern: appConstants.RegexInput,
    missing: errorConstants.PleaseProvideYourEasyPayNumber,
    wrong: errorConstants.PleaseProvideValidEasyPayNumber,
    field: 'easypayNumber',
    /** What the back end says of a right number, to the letter. */
    success: 'Successful',
  },
  fine: {
    label: appConstants.EasyPayOrFineNoticeNumber,
    pattern: appConstants.RegexTrafficFineNumberInput,
    missing: errorConstants.PleaseProvideYourEasyPayOrFineNoticeNumber,
    wrong: errorConstants.PleaseProvideValidEasyPayOrFineNoticeNumber,
    field: 'noticeNumber',
    success: 'Successful',
  },
  dstv: {
    label: appConstants.IDSmartCardOrCustomerNumber,
    pattern: appConstants.RegexDStvNumberInput,
    missing: errorConstants.PleaseProvideYourIDSmartCardOrCustomerNumber,
    wrong: errorConstants.PleaseProvideValidIDSmartCardOrCustomerNumber,
    field: 'customerNumber',
    success: 'Request successfully processed.',
  },
  meter: {
    label: appConstants.MeterNumber,
    pattern: appConstants.RegexMeterInput,
    missing: errorConstants.PleaseProvideYourMeterNumber,
    wrong: errorConstants.PleaseProvideValidMeterNumber,
    field: 'meterNumber',
    success: 'Request successfully processed',
  },
} as const;

export type CaptureKind = keyof typeof captureKinds;

/** The rule of the field. */
export const numberRule = (kind: CaptureKind) => (number: string) => {
  const { pattern, missing, wrong } = captureKinds[kind];
  return pattern.test(number) || (number ? wrong : missing);
};
