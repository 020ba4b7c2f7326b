import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { groupCellNumber, inCellGroups, isCellNumber } from '../../shell/forms/cellNumber';
import { emailPattern } from '../../shell/forms/email';
import { useForm } from '../../shell/forms/useForm';
import type { PageProps } from '../../shell/routes';
import { useAction } from '../../shell/useAction';
import { askYesNo } from '../../shell/widgets/ConfirmCard';
import { sendContactPin } from '../auth/contactPin';
import { renewDeviceToken } from '../auth/deviceToken';
import { openOtpPage } from '../auth/openOtpPage';

/** A new address ends the sign-in: true when the customer wants that. */
const askToSignInAgain = () =>
  askYesNo({
    picture: imageConstants.ErrorBlue,
    title: appConstants.AreYouSure,
    text: appConstants.YouWillNeedToSignInAgainAfterYouChangeYourEmailAddress,
    yes: appConstants.YesIamSure,
    no: appConstants.NoReturnToMenu,
  });

const rules = {
  email: { contact: (text: string) => emailPattern.test(text) || errorConstants.InvaliEmailAddress },
  number: { contact: (text: string) => isCellNumber(text) || errorConstants.InvalidCellNumber },
};

/** A new address or number, until the PIN page takes over. */
export function useContactEntry({ route, navigation }: PageProps<'EnterNewDetailsPage'>) {
  const { label, value = '' } = route.params.parameter;
  const isEmail = label === appConstants.EditEmailAddress;
  const { start, feedback } = useAction();
  const form = useForm({ contact: isEmail ? value : inCellGroups(value) }, isEmail ? rules.email : rules.number);
  const { emitValue, ...field } = form.field('contact', label);

  const sendPin = async () => {
    const { accessToken: token, message } = await renewDeviceToken();
    if (!token) return message;
    const changeUserDetails = { label, value: form.values.contact.replace(/\s/g, '') };
    const tokens = { token, access_token: token };
    const refusal = await sendContactPin(changeUserDetails, tokens);
    if (refusal) return refusal;
    openOtpPage(navigation, { changeUserDetails, ...tokens });
  };

  return {
    label,
    isEmail,
    field: { ...field, emitValue: (text: string) => emitValue(isEmail ? text : groupCellNumber(text)) },
    isChanged: form.isChanged,
    feedback,
    async submit() {
      if (!form.isChanged || !form.validate()) return;
      if (!isEmail || (await askToSignInAgain())) start(sendPin);
    },
  };
}
