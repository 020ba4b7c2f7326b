import { type InboxMessage, inboxMessage, linkTargetOf } from '../../core/inboxMessage';
import { marketingInbox } from '../../core/marketingInbox';
import { TrackError } from '../../platform/trackError';

/** The unread messages that tell of a product which can be bought again, in the order of the inbox. */
export async function allMessages(): Promise<InboxMessage[]> {
  try {
    await marketingInbox.refreshMessages();
    const messages = (await marketingInbox.getInboxMessage()).map(inboxMessage);
    return messages.filter((message) => !message.read && linkTargetOf(message) === 'product');
  } catch (error) {
    TrackError(error);
    return [];
  }
}
