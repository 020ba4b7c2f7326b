import { useEffect } from 'react';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { renewProfile, updateProfile } from '../../core/updateProfile';
import { Utility } from '../../core/Utility';
import type { PageProps } from '../../shell/routes';
import { useAction } from '../../shell/useAction';
import { pickPhoto } from '../../shell/widgets/pickPhoto';
import { forCustomer, useCustomer } from './customer';
import { accountTexts } from './texts';

/** How the home tab is told that there is something new to advise. */
const renewAdvice = () => Utility.clearSingleValue(dBConstants.RecommendedActionsData);

export function useProfilePhoto({ route }: PageProps<'ProfilePicPage'>) {
  const { profilePic = '', profileName = '' } = route.params?.parameter ?? {};
  const { start, feedback } = useAction();
  const { value: customer, retry: readAgain } = useCustomer();
  const photo = customer?.photo ?? profilePic;

  useEffect(() => {
    renewAdvice();
  }, []);

  const save = (picture: string) =>
    start(async () => {
      const isRemoved = picture === 'remove';
      const refusal = await updateProfile({ profilePic: picture });
      if (refusal) return refusal;
      await renewAdvice();
      if (isRemoved) await Utility.clearSingleValue(dBConstants.ProfilePicture); // the new profile may not be had now
      await renewProfile();
      readAgain();
      return { message: isRemoved ? accountTexts.PhotoRemoved : accountTexts.PhotoUpdated, isGood: true };
    });

  const edit = forCustomer(async () => {
    const picture = await pickPhoto({
      heading: photo ? appConstants.EditPhoto : appConstants.AddPhoto,
      labels: { take: appConstants.Takephoto, choose: appConstants.ChooseAPhoto },
      others: [
        ...(photo ? [{ label: appConstants.RemovePhoto, isRed: true, onPress: () => save('remove') }] : []),
        { label: appConstants.CancelText },
      ],
      maxWidth: 330,
      maxHeight: 330,
      isSquare: true,
    });
    if (picture) save(picture);
  });

  const name = customer ? `${customer.firstName} ${customer.lastName}`.trim() : profileName;
  return { photo, name, edit, feedback };
}
