import { useEffect, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { getPharmacyProfile, getScripts, type PatientProfile } from '../../../core/patientRecords';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { useReading } from '../../../shell/useReading';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { HelpBubble } from '../../../shell/widgets/HelpBubble';
import { Loader } from '../../../shell/widgets/Loader';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { QuestionPage } from '../../pharmacy/otc/StepPage';
import { pleaseNote } from '../../pharmacy/pleaseNote';
import { tellValidationPending } from '../../pharmacy/profileNotices';

const readPatient = async () => {
  const [profile, scripts] = await Promise.all([getPharmacyProfile(), getScripts()]);
  return { profile, scripts };
};

/** What there is to say about the patient's record. Who has none is told nothing: they can register with an order. */
function noticeOf(profile?: ServiceAnswer<PatientProfile> | null): string {
  if (!profile) return '';
  if (profile.fetch_status === 'Fail') return profile.fetch_message;
  if (!profile.result?.message) return '';
  if (profile.result.code === '14') return errorConstants.PleaseTryAgainComeBackLater;
  return profile.patient?.result?.message ?? '';
}

/** Where prescribed medicine is ordered: by a new prescription, or as a repeat of one that the pharmacy has. */
export function MedicationTypePage({ navigation }: PageProps<'MedicationTypePage'>) {
  const { GrayWhite, PrimaryDarkColor } = usePalette();
  const { value, isReading } = useReading('patient', readPatient);
  const [dismissed, setDismissed] = useState<typeof value>();
  const { profile, scripts } = value ?? {};
  const known = profile?.fetch_status === 'Fail' ? undefined : (profile ?? undefined);
  const message = scripts?.fetch_status === 'Fail' ? scripts.fetch_message : noticeOf(profile);

  useEffect(() => {
    if (!isReading) pleaseNote();
  }, [isReading]);

  const orderRepeat = () => {
    if (known?.patient?.validated === false) return tellValidationPending();
    navigation.navigate(pageConstants.YourScriptsPage, {
      scriptData: scripts,
      screen: pageConstants.YourScriptsPage,
      isRepeatScript: true,
    });
  };

  return (
    <>
      <QuestionPage
        header={<Header back help helpPress={pleaseNote} color={GrayWhite} />}
        title={appConstants.WhatTypeOfMedicationDoYouNeed}
      >
        <AnswerTile
          size="large"
          picture={imageConstants.PrescriptionNew}
          onPress={() => navigation.navigate(pageConstants.OrderNewPrescription, { patientDetails: known })}
        >
          {appConstants.SubmitANewScript}
        </AnswerTile>
        {value && known?.result?.code !== '10' && (
          <AnswerTile size="large" picture={imageConstants.OtcIcon} onPress={orderRepeat}>
            {appConstants.OrderRepeatMedication}
          </AnswerTile>
        )}
      </QuestionPage>
      <HelpBubble onPress={() => navigation.navigate(pageConstants.WhatDoYouNeedHelpPage)}>
        {appConstants.NeedHelp}
      </HelpBubble>
      <ToastMessage
        visible={message.length > 1 && dismissed !== value}
        message={message}
        bgColor={PrimaryDarkColor}
        hideTime={10_000}
        actionText=" "
        onDismiss={() => setDismissed(value)}
      />
      <Loader showLoader={!value} />
    </>
  );
}
