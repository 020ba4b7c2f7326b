import { marketing, type RawMessage } from '../platform/marketing';
import { onlyShown } from './onlyShown';

/** The messages last fetched, and whose they are. */
let held: { contact: string; messages: Promise<RawMessage[]>; isAsked: boolean } | undefined;

/** Messages are kept for one contact only: the next customer never sees them. */
function inbox() {
  const contact = marketing.contactKey();
  if (held?.contact === contact) return held.messages;
  const question = { contact, messages: onlyShown(marketing.messages()), isAsked: true };
  held = question;
  question.messages.then(
    () => {
      question.isAsked = false;
    },
    () => {
      if (held === question) held = undefined; // the next look asks again
    },
  );
  return question.messages;
}

/**
 * Marks messages as read, with the service and then in what was fetched; without an id all of them. The next customer
 * may have come before the service has answered.
 */
async function markRead(id?: string) {
  const contact = marketing.contactKey();
  await marketing.markRead(id);
  if (marketing.contactKey() !== contact) return;
  for (const message of await inbox()) if (id === undefined || message.id === id) message.read = true;
}

/** The inbox of the marketing service. Every operation may fail. */
export const marketingInbox = {
  getInboxMessage: () => inbox(),

  getMessageCount: async () => (await inbox()).length,

  getUnReadMessages: async () => (await inbox()).filter((message) => !message.read),

  getUnreadMessageCount: async () => (await marketingInbox.getUnReadMessages()).length,

  /** Fetches the messages again, unless somebody is just doing so. */
  async refreshMessages() {
    if (!held?.isAsked) held = undefined;
    await inbox();
  },

  setMessageRead: (id: string) => markRead(id),

  markAllMessagesRead: () => markRead(),
};
