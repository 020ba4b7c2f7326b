import { useEffect, useEffectEvent, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { useBackKey } from '../../../platform/backKey';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { askYesNo } from '../../../shell/widgets/ConfirmCard';
import { tellRegisteredForScripts } from '../../pharmacy/profileNotices';
import type { EditProfileParams } from '../routes';
import { accountTexts } from '../texts';
import { useMedicalDetails } from './useMedicalDetails';
import { usePersonalDetails } from './usePersonalDetails';

const { PersonalDetails, MedicalDetails } = appConstants;

/** Whether to save what was changed; undefined when the customer goes on editing. */
const askToSave = () =>
  askYesNo({
    picture: imageConstants.ErrorDark,
    title: appConstants.SaveTitle,
    text: appConstants.SaveDescription,
    yes: appConstants.YesSave,
    no: appConstants.DontSave,
  });

/** One profile on two tabs. Each keeps its own changes, until they are saved or the customer gives them up. */
export function useEditProfile({ route, navigation }: PageProps<'EditProfilePage'>) {
  const { parameter, store, dependant } = route.params ?? {};
  const [tab, setTab] = useState<string>(route.params?.isMedical ? MedicalDetails : PersonalDetails);
  const isMedical = tab === MedicalDetails;
  const { start, say, feedback } = useAction();
  const { PrimaryDarkColor: bgColor } = usePalette();
  const personal = usePersonalDetails(parameter);
  const medical = useMedicalDetails({
    isOpen: isMedical,
    typed: personal.form.values,
    store,
    dependant,
    onNotice: (message) => say({ message, bgColor }),
  });

  const { params } = route;
  /** What other pages bring back counts once: this one shows again after other visits. */
  const takeReturn = useEffectEvent(({ parameter: changed, ...brought }: EditProfileParams) => {
    if (changed?.toastVisible) {
      say({ message: changed.label ? changed.label + accountTexts.Changed : accountTexts.DetailsChanged, bgColor });
    }
    if (brought.store || brought.dependant) setTab(MedicalDetails); // where they wait to be saved
    if (changed || brought.store || brought.dependant) {
      navigation.setParams({ parameter: undefined, store: undefined, dependant: undefined });
    }
  });
  useEffect(() => {
    if (params) takeReturn(params);
  }, [params]);

  const savePersonal = async () => {
    const refusal = await personal.save();
    return refusal ?? { message: errorConstants.ProfileUpdatedSuccessfully, bgColor };
  };

  const saveMedical = async () => {
    const { refusal, hasSavedOwn, hasAdded, isNewPatient } = await medical.save();
    const thanks = isNewPatient && tellRegisteredForScripts();
    if (refusal) {
      if (!thanks) return refusal;
      thanks.then(() => say(refusal)); // under that window it would pass unread
      return undefined;
    }
    if (hasSavedOwn) setTab(PersonalDetails);
    const news = [
      hasSavedOwn && errorConstants.ProfileUpdatedSuccessfully,
      hasAdded && errorConstants.DependantProfileUpdatedSuccessfully,
    ];
    return { message: news.filter(Boolean).join('. '), bgColor };
  };

  const save = () => {
    if (isMedical) {
      if (medical.check()) start(saveMedical);
    } else if (personal.form.validate()) {
      if (personal.form.isChanged) start(savePersonal);
      else navigation.goBack();
    }
  };

  /** Leaves what shows, once the customer has said what becomes of the changes. */
  const leave = async (goOn: () => void) => {
    if (feedback.isLoading) return;
    if (isMedical ? medical.isChanged : personal.form.isChanged) {
      if (!isMedical && !personal.form.validate()) return;
      const wantsToSave = await askToSave();
      if (wantsToSave) return save();
      if (wantsToSave === undefined) return;
      if (isMedical) medical.discard();
    }
    goOn();
  };
  const openPersonal = () => setTab(PersonalDetails);
  const goBack = () => {
    leave(isMedical ? openPersonal : navigation.goBack);
    return true;
  };
  useBackKey(goBack);

  return {
    tab,
    chooseTab(chosen: string) {
      if (chosen === tab) return;
      if (isMedical) leave(openPersonal);
      else setTab(MedicalDetails);
    },
    isMedical,
    personal,
    medical,
    save,
    goBack,
    feedback,
  };
}
