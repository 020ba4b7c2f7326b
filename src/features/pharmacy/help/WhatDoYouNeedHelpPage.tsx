import { useEffect } from 'react';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FreshChat } from '../freshchat';
import { QuestionPage } from '../otc/StepPage';
import { PlainHeader } from './PlainHeader';
import { getScripts } from '../../../core/patientRecords';
import { openStoreFinder, openWebPage } from './webPages';

const places = [
  { name: appConstants.FindAPharmacy, picture: imageConstants.PinGreen, open: openStoreFinder },
  { name: appConstants.Clinic, picture: imageConstants.ClinicGreen, open: openWebPage('clinicBooking') },
  {
    name: appConstants.RepeatPrescriptionServices,
    picture: imageConstants.RPSGreen,
    open: openWebPage('repeatReminders'),
  },
  { name: appConstants.HelpAndSupport, picture: imageConstants.HelpAndSupport, open: openWebPage('pharmacyHelp') },
  { name: appConstants.ContactUs, picture: imageConstants.ContactUs, open: openWebPage('helpCentre') },
];

/** All ways to get help from the pharmacy; the first is a pharmacist. */
export function WhatDoYouNeedHelpPage({ navigation }: PageProps<'WhatDoYouNeedHelpPage'>) {
  const { start, feedback } = useAction();
  useEffect(() => {
    getScripts(); // the pages of the prescriptions will find them
  }, []);

  return (
    <>
      <QuestionPage header={<PlainHeader />} title={appConstants.WhatDoyouneedHelp}>
        <AnswerTile picture={imageConstants.ChatToPharmacist} onPress={() => start(FreshChat)}>
          {appConstants.ChatToPharmacist}
        </AnswerTile>
        {places.map(({ name, picture, open }) => (
          <AnswerTile key={name} picture={picture} onPress={() => open(navigation)}>
            {name}
          </AnswerTile>
        ))}
      </QuestionPage>
      <Feedback {...feedback} />
    </>
  );
}
