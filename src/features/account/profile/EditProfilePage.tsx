/*
 * Draws the profile as two tabs under one header. All state and decisions come from
 * useEditProfile: it chooses the tab, supplies the props of each tab, and handles save and back
 * for both, so the header needs no knowledge of which is open. Only the chosen tab is mounted,
 * which means that unsaved input has to live in the hook and not in a tab.
 */
import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { Feedback } from '../../../shell/widgets/Feedback';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { UnderlinedTabs } from '../../../shell/widgets/UnderlinedTabs';
import { MedicalDetailsPage } from '../../pharmacy/forms/MedicalDetailsPage';
import { PersonalDetailsTab } from './PersonalDetailsTab';
import { ProfileFailure } from './ProfileFailure';
import { useEditProfile } from './useEditProfile';

const { PersonalDetails, MedicalDetails, EditYourProfile } = appConstants;

/** The customer's own details: those of the account, and those that the pharmacy has of the family. */
export function EditProfilePage(props: PageProps<'EditProfilePage'>) {
  // Going back runs through the hook, which can stop it to ask about unsaved changes.
  const { tab, chooseTab, isMedical, personal, medical, save, goBack, feedback } = useEditProfile(props);
  const { GrayWhite, Green900 } = usePalette();
  return (
    <>
      <LongFormPage
        header={
          <>
            <Header back onBack={goBack} save onSave={save} color={GrayWhite}>
              {EditYourProfile}
            </Header>
            <UnderlinedTabs
              aria-label={EditYourProfile}
              tabs={[PersonalDetails, MedicalDetails]}
              chosen={tab}
              onChoose={chooseTab}
              color={isMedical ? Green900 : undefined}
            />
          </>
        }
        tab={tab}
      >
        {isMedical ? <MedicalTab {...medical} /> : <PersonalDetailsTab {...personal} />}
      </LongFormPage>
      <Feedback {...feedback} hideTime={3000} />
    </>
  );
}

/**
 * Splits off the two members that concern reading; the rest are the props of the form, which is
 * not drawn at all after a failure.
 */
const MedicalTab = ({ hasFailed, retry, ...details }: ReturnType<typeof useEditProfile>['medical']) =>
  hasFailed ? <ProfileFailure retry={retry} /> : <MedicalDetailsPage {...details} />;
