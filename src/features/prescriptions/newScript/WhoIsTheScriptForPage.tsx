import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { getPharmacyProfile, identified, type PatientMember } from '../../../core/patientRecords';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { useReading } from '../../../shell/useReading';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Loader } from '../../../shell/widgets/Loader';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { QuestionPage } from '../../pharmacy/otc/StepPage';
import { pharmacyTexts } from '../../pharmacy/texts';
import { prescriptionTexts } from '../texts';

const nameOf = ({ patientDetails: { firstName, lastName } = {} }: PatientMember) =>
  [firstName, lastName].filter(Boolean).join(' ');

async function readProfile() {
  const profile = await getPharmacyProfile();
  return profile?.fetch_status !== 'Fail' && profile?.patient ? profile : undefined;
}

/** Asks who a new prescription is for: the customer, or one of their children. */
export function WhoIsTheScriptForPage({ route, navigation }: PageProps<'WhoIsTheScriptForPage'>) {
  const given = { ...route.params?.params, ...route.params };
  const { patientDetails, scriptImage, medicalAidNewPatient, newPatient } = given;
  const { GrayWhite } = usePalette();
  const first = () => (patientDetails?.patient ? patientDetails : undefined);
  const { value: profile, isReading, retry } = useReading('patient', readProfile, { first });
  const { start, feedback } = useAction();
  const self = profile?.patient;

  const takeSelf = async () => {
    if (!self?.patientIdentifier?.ostrandId) return errorConstants.TryAgain;
    const registered = { medicalAidNewPatient, newPatient };
    navigation.navigate(pageConstants.YourMedicalInfoPage, {
      patient: self,
      scriptImage,
      isForSelf: true,
      ...(newPatient && registered),
    });
  };

  const takeDependant = async (dependant: PatientMember) => {
    const patient = await identified(dependant);
    if (!patient) return pharmacyTexts.DependantUnknown + errorConstants.TryAgain;
    navigation.navigate(pageConstants.YourMedicalInfoPage, { patient, scriptImage, isForSelf: false });
  };

  const header = (
    <Header
      back
      onBack={() => navigation.navigate(pageConstants.OrderNewPrescription, { patientDetails })}
      color={GrayWhite}
    >
      {' '}
    </Header>
  );

  return (
    <>
      <QuestionPage header={header} title={appConstants.WhoIsTheScriptFor}>
        {self ? (
          <>
            <AnswerTile letter={nameOf(self)[0]} onPress={() => start(takeSelf)}>
              {nameOf(self)}
            </AnswerTile>
            {profile.dependants?.map((dependant, index) => (
              <AnswerTile
                // biome-ignore lint/suspicious/noArrayIndexKey: two children may have one name and no number yet
                key={index}
                letter={nameOf(dependant)[0]}
                onPress={() => start(() => takeDependant(dependant))}
              >
                {nameOf(dependant)}
              </AnswerTile>
            ))}
            <AnswerTile
              picture={imageConstants.Adduser}
              onPress={() =>
                navigation.navigate(pageConstants.YourDependantMedicalProfilePage, { patientDetails: profile })
              }
            >
              {prescriptionTexts.AddADependant}
            </AnswerTile>
          </>
        ) : (
          !isReading && <PageFailure onPress={retry} />
        )}
      </QuestionPage>
      <Loader showLoader={isReading && !self} />
      <Feedback {...feedback} />
    </>
  );
}
