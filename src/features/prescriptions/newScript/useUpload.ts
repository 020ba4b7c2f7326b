import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { getPharmacyProfile, type PatientProfile } from '../../../core/patientRecords';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { profileMessage } from '../../pharmacy/pharmacyAnswers';

/** Shows the photo for a while, then leads on to whoever it is for; a customer who is no patient yet registers first. */
export function useUpload({ route, navigation }: PageProps<'UploadingScriptPage'>) {
  const { scriptImage, patientDetails } = route.params;
  const [progress] = useState(() => new Animated.Value(0));
  const [isOver, setIsOver] = useState(false);
  const isFocused = useIsFocused();
  const { start, feedback } = useAction();

  const leadOn = async () => {
    const profile: ServiceAnswer<PatientProfile> | null = patientDetails?.patient
      ? patientDetails
      : await getPharmacyProfile();
    if (!navigation.isFocused()) return;
    setIsOver(true);
    const hindrance = profileMessage(profile);
    if (!profile || profile.fetch_status === 'Fail' || hindrance) return hindrance;
    if (profile.patient) {
      navigation.navigate(pageConstants.WhoIsTheScriptForPage, { patientDetails: profile, scriptImage });
    } else if (profile.result?.code === '10') {
      navigation.navigate(pageConstants.CompleteYourMedicalProfilePage, { params: { scriptImage } });
    } else {
      return errorConstants.TryAgain; // a registration would replace the record that is there
    }
  };
  const goOn = () => start(leadOn);

  const end = useEffectEvent(() => {
    if (navigation.isFocused()) goOn();
  });
  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 96, duration: 5000, useNativeDriver: false });
    run.start(({ finished }) => finished && end());
    return () => run.stop();
  }, [progress]);

  return {
    progress,
    /** The page waits for the customer, who came back to it or may try again. */
    isWaiting: isOver && isFocused,
    feedback,
    goOn,
    cancel: () => navigation.navigate(pageConstants.OrderNewPrescription, { patientDetails }),
  };
}
