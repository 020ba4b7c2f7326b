import { useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import { getPharmacyProfile, identified, isSamePerson, type PatientMember } from '../../../core/patientRecords';
import { useAction } from '../../../shell/useAction';
import { pharmacyTexts } from '../texts';

type Options = {
  /** The children that are known already, and the one who was chosen last. */
  dependants?: PatientMember[];
  chosen?: PatientMember;
  /** Hands the customer on, or gives what hinders it. */
  takeSelf: () => Promise<string | undefined>;
  takeDependant: (dependant: PatientMember) => void;
};

/** Who an order is for: the customer, or one of their children. */
export function useRecipient({ chosen: first, takeSelf, takeDependant, ...options }: Options) {
  const [isForOther, setIsForOther] = useState(!!first);
  const [dependants, setDependants] = useState(options.dependants ?? []);
  const [selected, setSelected] = useState(first);
  const { start, feedback } = useAction();

  const isChosen = (dependant: PatientMember) => !!selected && isSamePerson(dependant, selected);

  const goOn = async () => {
    if (!isForOther) return takeSelf();
    const chosen = dependants.find(isChosen); // as the latest answer has them
    if (!chosen) return pharmacyTexts.SelectDependant;
    const known = await identified(chosen);
    if (!known) return pharmacyTexts.DependantUnknown + errorConstants.TryAgain;
    takeDependant(known);
  };

  return {
    isForOther,
    setIsForOther,
    dependants,
    setDependants,
    isChosen,
    choose: setSelected,
    /** Gives the customer's record too; what is known stays when there is none. */
    async readDependants() {
      const profile = await getPharmacyProfile();
      if (!profile || profile.fetch_status === 'Fail' || !profile.patient) return undefined;
      setDependants(profile.dependants ?? []);
      return profile.patient;
    },
    onContinue: () => start(goOn),
    feedback,
  };
}
