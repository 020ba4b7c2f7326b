import { getCustomerDetails } from '../../../core/customerProfile';
import { type InboxMessage, inboxMessage } from '../../../core/inboxMessage';
import { marketingInbox } from '../../../core/marketingInbox';
import { recordsIn } from '../../../core/records';
import { isSignedIn } from '../../../core/signIn';
import { TrackError } from '../../../platform/trackError';
import { calculateDates, isWithin, strToDate } from './messageTimes';
import { inboxTexts } from './texts';

export type DatedMessage = InboxMessage & { msgDateTime: ReturnType<typeof calculateDates> };

/** The messages under one heading, the newest first. */
export type InboxSection = { title: string; data: DatedMessage[] };

/** The inbox as it stands now. */
export async function allMessages(): Promise<InboxSection[] | 'no customer' | 'no answer'> {
  try {
    if (!(await isSignedIn())) return 'no customer';
    // A link may have opened the page before anybody told the inbox whose it is.
    if (!(await getCustomerDetails())) return 'no answer';
    const messages = recordsIn(await marketingInbox.getInboxMessage()).map(inboxMessage);
    return sortInboxModel(
      messages.map((message) => ({ ...message, msgDateTime: calculateDates(message.sendDateUtc) })),
    );
  } catch (error) {
    TrackError(error);
    return 'no answer';
  }
}

export function sortInboxModel(messages: DatedMessage[]): InboxSection[] {
  const sentAt = ({ sendDateUtc }: DatedMessage) => strToDate(sendDateUtc)?.getTime() ?? 0;
  const sections = new Map<string, DatedMessage[]>();
  for (const message of [...messages].sort((one, other) => sentAt(other) - sentAt(one))) {
    const { dateHeading } = message.msgDateTime;
    sections.set(dateHeading, [...(sections.get(dateHeading) ?? []), message]);
  }
  return Array.from(sections, ([title, data]) => ({ title, data }));
}

export const typeChoices = [
  inboxTexts.AllNotifications,
  inboxTexts.Pharmacy,
  inboxTexts.Perkline,
  inboxTexts.General,
  inboxTexts.Promotions,
];

const narrowed = (sections: InboxSection[], isKept: (message: DatedMessage) => boolean) =>
  sections.map(({ title, data }) => ({ title, data: data.filter(isKept) }));

/** Headings stay, whatever is left under them. */
export const typeFilterFunc = (sections: InboxSection[], choice: string) =>
  narrowed(sections, ({ category }) => choice === inboxTexts.AllNotifications || category === choice);

export const timeFilterFunc = (sections: InboxSection[], choice: string) =>
  narrowed(sections, ({ sendDateUtc }) => isWithin(choice, sendDateUtc));
