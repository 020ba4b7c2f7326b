import { useEffect, useRef, useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { recordsIn } from '../../../core/records';
import { sameSignIn } from '../../../core/signIn';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { useAppNavigation } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { type ChildForm, type ChildValues, newChild, valuesOf } from './childForm';
import { type BabyClubChild, childrenForm, isSameChild, loadChildren, mostChildren, withChild } from './children';

/** `onFile` is the child as the back end gave it; none for one who is new. */
export type ChildCard = { id: number; onFile?: BabyClubChild; values: ChildValues };

let cards = 0;
const cardOf = (onFile?: BabyClubChild): ChildCard => ({
  id: ++cards,
  onFile,
  values: onFile ? valuesOf(onFile) : newChild,
});
const cardsOf = (children: BabyClubChild[]) => (children.length > 0 ? children.map(cardOf) : [cardOf()]);

/** What was typed, put over the list that there is: nobody on it gets lost, and who is new comes last. */
function merged(children: BabyClubChild[], typed: { onFile?: BabyClubChild; values: ChildValues }[]) {
  const open = typed.filter(({ onFile }) => onFile);
  const kept = children.map((child) => {
    const place = open.findIndex(({ onFile }) => onFile && isSameChild(onFile, child));
    return { ...child, ...(place < 0 ? valuesOf(child) : open.splice(place, 1)[0].values) };
  });
  const added = typed.filter(({ onFile }) => !onFile).map(({ values }) => values);
  return added.reduce<BabyClubChild[]>(withChild, kept);
}

/** The children with whom a member joins the club. `isMember`: to change a membership. */
export function useJoinForm(isMember: boolean) {
  const navigation = useAppNavigation();
  const { start, say, feedback } = useAction();
  const [children, setChildren] = useState<ChildCard[]>([]);
  const [change] = useState(childrenForm);
  const forms = useRef(new Map<number, ChildForm>());

  useEffect(() => {
    let isOpen = true;
    loadChildren()
      // Without an answer the form begins empty: the list is asked for again before anything is sent.
      .then((list) => isOpen && setChildren(cardsOf(list.fetch_status === 'Fail' ? [] : list.children)))
      .catch(TrackError);
    return () => {
      isOpen = false;
    };
  }, []);

  /** Marks what is wrong on all cards, and leads to the first of it. */
  const validate = () => {
    let isRight = true;
    for (const { id } of children) {
      if (forms.current.get(id)?.validate({ leads: isRight }) === false) isRight = false;
    }
    return isRight;
  };

  const add = () => {
    if (!validate()) return;
    if (children.length >= mostChildren) say(errorConstants.ExceedingBabyLimit);
    else setChildren([...children, cardOf()]);
  };

  const send = async () => {
    const typed = children.map(({ id, onFile, values }) => ({
      onFile,
      values: forms.current.get(id)?.values ?? values,
    }));
    const isSame = await sameSignIn();
    const hasNew = typed.some(({ onFile }) => !onFile);
    const outcome = await change((list) => {
      const wanted = merged(list, typed);
      return hasNew && wanted.length > mostChildren ? errorConstants.ExceedingBabyLimit : wanted;
    });
    if (!outcome) return;
    if ('refusal' in outcome) return outcome.refusal;

    // The profile tells whether the customer belongs to the club.
    await Utility.clearSecureValue(dBConstants.CurrentData);
    await getCustomerDetails();
    if (!(await isSame())) return;
    setChildren(cardsOf(outcome.list.children)); // for whoever comes back
    if (isMember) {
      navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.BabyClubHomePage });
      return;
    }
    const welcome = recordsIn(outcome.reply?.components)
      .filter(({ code, visible }) => code === 'babyclub-welcome' && visible !== false)
      .at(-1);
    const params = { title: welcome?.title, description: welcome?.description, media: welcome?.media?.url };
    navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.WelcomeBabyClubPage, params });
  };

  return {
    children,
    forms,
    add,
    join: () => {
      if (children.length > 0 && validate()) start(send, errorConstants.PleaseTryAgainComeBackLater);
    },
    feedback,
  };
}
