import { onlyShown } from '../../core/onlyShown';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { recordsIn } from '../../core/records';
import { getService, postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { isRight, useForm } from '../../shell/forms/useForm';
import { useAction } from '../../shell/useAction';
import { leaveReviewNotice } from './reviewNotice';
import { productTexts } from './texts';

/** A face to choose for one's review: `code` names it, `downloadUrl` is the path of its picture. */
type AvatarEntry = { code?: string; downloadUrl?: string };
type AvatarsAnswer = { avatarList?: AvatarEntry[] };

/** Who writes, as the profile has it, and the faces to choose from. */
export type Reviewer = { name: string; email: string; avatars: AvatarEntry[] };

/** Stand there when the faces can't be had. */
const placeholders = Array.from({ length: 7 }, (): AvatarEntry => ({}));

/** Nothing when the profile can't be had: the review goes out under its name. */
export async function loadReviewer(): Promise<Reviewer | undefined> {
  if (!(await getCustomerDetails())) return undefined; // a link may be faster than the profile
  const kept = (key: 'FirstName' | 'LastName' | 'UserEmail') => Utility.getSecureValue<string>(dBConstants[key]);
  const names = [await kept('FirstName'), await kept('LastName')];
  const email = await kept('UserEmail');
  return {
    name: names.every((name) => name?.trim()) ? names.join(' ') : '',
    email: email?.trim() ?? '',
    avatars: (await askForAvatars()) ?? (await askForAvatars()) ?? placeholders,
  };
}

async function askForAvatars() {
  const answer = await onlyShown(getService.serviceCall<AvatarsAnswer>(apiConstants.AvatarUrl, {}, true));
  return answer.fetch_status !== 'Fail' && answer.avatarList ? recordsIn(answer.avatarList) : undefined;
}

type ReviewForm = { title: string; description: string; rating: string; name: string; email: string };

const rules = {
  title: (title: string) => title.trim() !== '' || productTexts.GiveTitle,
  description: (description: string) => description.trim() !== '' || productTexts.GiveDescription,
  rating: (rating: string) => rating !== '' || productTexts.GiveRating,
  name: (name: string) =>
    appConstants.RegexName.test(name) || (name ? productTexts.NameHasSigns : productTexts.GiveName),
  email: (email: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) || productTexts.GiveEmail,
};

/** A review while it is written, and its way to the shop. */
export function useReview(sku: string, { name, email }: Reviewer) {
  const navigation = useNavigation();
  const form = useForm<ReviewForm>({ title: '', description: '', rating: '', name, email }, rules);
  const [avatar, setAvatar] = useState('emoji-2.svg');
  const { start, feedback } = useAction();
  const { values } = form;

  const send = async () => {
    const review = {
      headline: values.title.trim(),
      comment: values.description.trim(),
      rating: values.rating,
      alias: values.name.trim(),
      avatar,
      principal: { displayUid: values.email, customerId: '' },
    };
    const path = `${apiConstants.ProductsReviewUrl}${encodeURIComponent(sku)}/reviews`;
    const isSame = await sameSignIn();
    const answer = await postService.serviceCall<{ code?: string }>(path, review, true);
    if (!(await isSame())) return;
    if (answer.fetch_status === 'Fail' || answer.code !== '00') return errorConstants.PleaseTryAgainComeBackLater;
    await leaveReviewNotice();
    navigation.goBack();
  };

  return {
    form,
    avatar,
    setAvatar,
    isComplete: (Object.keys(rules) as (keyof ReviewForm)[]).every((field) => isRight(field, values, rules)),
    /** Sends a complete review; else says what is missing. */
    submit: () => form.validate() && start(send),
    feedback,
  };
}
