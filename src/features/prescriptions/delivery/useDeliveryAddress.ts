import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { postService } from '../../../core/services';
import { useReading } from '../../../shell/useReading';
import { type AddressValidationAnswer, deliveryVerdict } from '../../pharmacy/pharmacyAnswers';
import type { ScriptOrderParams } from '../../pharmacy/scriptOrder';

/** Where the patient lives, in one line; repeats go to the main member. */
function homeOf(order: ScriptOrderParams): string {
  const member = order.isRepeatScript ? order.scriptHistory?.patient?.patient : order.patient;
  const { line1, suburb, postalCode } = member?.patientDetails?.physicalAddress ?? {};
  return [line1, suburb, postalCode].filter((part) => part?.trim()).join(' ');
}

/**
 * The address that medicine is brought to, and whether it can be. That is asked at each visit while the customer wants
 * a delivery, and holds for the one address it was asked for.
 */
export function useDeliveryAddress(order: ScriptOrderParams, isWanted: boolean, say: (message: string) => void) {
  const [picked, setPicked] = useState<string>();
  const address = picked ?? homeOf(order);

  const check = useReading(
    address,
    async () => {
      if (!isWanted || !address) return undefined;
      say(''); // what the last check said
      const verdict = deliveryVerdict(
        await postService.serviceCall<AddressValidationAnswer>(apiConstants.AddressValidation, { address }, true),
      );
      if ('isPossible' in verdict) return verdict;
      say(verdict.message);
      return undefined;
    },
    { again: [isWanted] },
  );

  return {
    address,
    pick: setPicked,
    /** Missing as long as nobody knows. */
    isPossible: check.value?.isPossible,
    /** Who brings it. */
    pharmacy: check.value?.pharmacy,
    isChecking: isWanted && !!address && check.isReading,
    checkAgain: check.retry,
  };
}
