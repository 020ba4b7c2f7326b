import { useEffect, useRef, useState } from 'react';
import { getCustomerDetails } from '../../../core/customerProfile';
import { errorConstants } from '../../../core/errorConstants';
import { usePalette } from '../../../shell/colorThemes';
import { useReading } from '../../../shell/useReading';
import { openSheet } from '../../../shell/widgets/openSheet';
import { showToast } from '../../../shell/widgets/toast';
import { readMembership } from '../../loyalty/membership';
import { AddChildSheet } from './AddChildSheet';
import { type BabyClubChild, type ChildrenList, loadChildren, mostChildren } from './children';
import { EditChildSheet } from './EditChildSheet';

/** A new member's profile may not tell of the club yet. */
async function readClub() {
  const list = await loadChildren();
  await getCustomerDetails();
  const membership = await readMembership();
  return { list: list.fetch_status === 'Fail' ? undefined : list, isMember: membership?.BabyClub };
}

/** The member's children, and what can be done about them. They are missing while nobody knows them. */
export function useChildren() {
  const { Green900 } = usePalette();
  const { value, isReading, retry } = useReading('baby club', readClub);
  const [read, setRead] = useState<ChildrenList>();
  const [changed, setChanged] = useState<ChildrenList>();
  const isPregnancy = useRef(false);

  // A visit without an answer leaves what shows.
  if (value?.list && value.list !== read) setRead(value.list);
  const list = changed && changed.asOf > (read?.asOf ?? 0) ? changed : read;

  const isWaiting = value?.isMember === false;
  const thank = () => showToast({ message: errorConstants.ProcessRequest, bgColor: Green900, isOfPage: true });
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once after each reading
  useEffect(() => {
    if (isWaiting) thank();
  }, [value]);

  /** Without news the list is read again: a change may have been made although nobody heard of it. */
  const showNews = (news?: ChildrenList) => (news ? setChanged(news) : retry());

  const add = async () => {
    if (!value || !list) return;
    if (isWaiting) return thank();
    if (list.children.length >= mostChildren) return showToast({ message: errorConstants.ExceedingBabyLimit });
    const news = await openSheet<ChildrenList>((answer) => <AddChildSheet kind={isPregnancy} closeModal={answer} />);
    showNews(news);
  };

  const edit = async (child: BabyClubChild, place: number) => {
    const isOnly = list?.children.length === 1;
    const news = await openSheet<ChildrenList>((answer) => (
      <EditChildSheet child={child} place={place} isOnly={isOnly} closeModal={answer} />
    ));
    showNews(news);
  };

  return { children: list?.children, isReading, retry, add, edit };
}
