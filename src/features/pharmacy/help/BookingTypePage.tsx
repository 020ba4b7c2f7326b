import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { PageProps } from '../../../shell/routes';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { HelpBubble } from '../../../shell/widgets/HelpBubble';
import { QuestionPage } from '../otc/StepPage';
import { PlainHeader } from './PlainHeader';
import { openWebPage } from './webPages';

/** Leads to the web pages where a nurse or a doctor is booked. */
export function BookingTypePage({ navigation }: PageProps<'BookingTypePage'>) {
  const openHelp = () =>
    navigation.navigate(pageConstants.PharmacyNavigator, { screen: pageConstants.WhatDoYouNeedHelpPage });
  return (
    <>
      <QuestionPage header={<PlainHeader />} title={appConstants.WhatTypeOfBooking}>
        <AnswerTile
          size="large"
          picture={imageConstants.ClinicBooking}
          onPress={() => openWebPage('clinicBooking')(navigation)}
        >
          {appConstants.ClinicBooking}
        </AnswerTile>
        <AnswerTile
          size="large"
          picture={imageConstants.VirtualDoctor}
          onPress={() => openWebPage('virtualDoctor')(navigation)}
        >
          {appConstants.VirtualDoctor}
        </AnswerTile>
      </QuestionPage>
      <HelpBubble onPress={openHelp}>{appConstants.NeedHelp}</HelpBubble>
    </>
  );
}
