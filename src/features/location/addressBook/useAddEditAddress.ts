import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { sameSignIn } from '../../../core/signIn';
import { Utility } from '../../../core/Utility';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { askYesNo } from '../../../shell/widgets/ConfirmCard';
import {
  type AddressChangeAnswer,
  type AddressChangeRequest,
  changeAddress,
  changeRequest,
  isMade,
  withOwnName,
} from '../addresses';
import { locationTexts } from '../texts';
import { useAddressForm } from '../useAddressForm';

/** What the address book says after each change. */
const notices = {
  add: locationTexts.AddressAdded,
  update: locationTexts.AddressUpdated,
  delete: locationTexts.AddressDeleted,
};

function refusalOf(answer: ServiceAnswer<AddressChangeAnswer>): string {
  if (answer.fetch_status === 'Fail') return errorConstants.CLPEError;
  if (answer.code === '06') return errorConstants.PleaseProvideAValidPostalCode;
  return answer.message || errorConstants.CLPEError;
}

/** The form of one address, and what becomes of it. */
export function useAddEditAddress({ route, navigation }: PageProps<'AddEditAddressPage'>) {
  const given = route.params?.mockData;
  const saved = given && Object.keys(given).length > 0 ? given : undefined;
  const form = useAddressForm(saved, 'nickname');
  const { start, feedback } = useAction();

  const send = (request: AddressChangeRequest) =>
    start(async () => {
      const isSame = await sameSignIn();
      const answer = await changeAddress(request);
      if (!isMade(answer)) return refusalOf(answer);
      if (!(await isSame())) return undefined; // the next customer would read of it
      await Utility.setValue(dBConstants.AddressUpdate, notices[request.action]);
      navigation.goBack();
    });

  return {
    form,
    /** The address as it was; none for a new one. */
    saved,
    onSubmit: () => {
      if (!form.validate()) return;
      send(changeRequest(saved ? 'update' : 'add', withOwnName({ ...form.values, pk: saved?.pk }, saved)));
    },
    remove: async () => {
      const isSure = await askYesNo({
        picture: imageConstants.ErrorDark,
        title: appConstants.AreYouSure,
        text: `This will delete “${saved?.type || saved?.line1}” from your saved addresses.`,
        yes: locationTexts.YesDelete,
        no: appConstants.NoGoBack,
      });
      if (isSure) send({ action: 'delete', pk: saved?.pk ?? '' });
    },
    feedback,
  };
}
