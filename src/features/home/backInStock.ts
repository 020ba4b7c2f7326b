import { marketingInbox } from '../../core/marketingInbox';
import type { RawMessage } from '../../platform/marketing';
import { TrackError } from '../../platform/trackError';

/** A message of the marketing inbox, with the product that it tells of. */
export type BackInStockMessage = Pick<RawMessage, 'alert' | 'id' | 'keys' | 'messageHash' | 'subject' | 'title'> & {
  read: boolean;
  /** The link kind, 0 to 10; 2 leads to a product. */
  urlType: number;
  sku: string;
};

/** The unread messages that tell of a product which can be bought again, in the order of the inbox. */
export async function allMessages(): Promise<BackInStockMessage[]> {
  try {
    await marketingInbox.refreshMessages();
    const messages = (await marketingInbox.getInboxMessage()).map(described);
    return messages.filter(({ read, urlType }) => !read && urlType === 2);
  } catch (error) {
    TrackError(error);
    return [];
  }
}

function described({ alert, id, keys, messageHash, read, subject, title }: RawMessage): BackInStockMessage {
  const { UrlType = '', sku = '' } = ownKeys(keys);
  const urlType = /^([1-9]|10)$/.test(UrlType) ? Number(UrlType) : 0;
  return { alert, id, keys, messageHash, read: read === true || read === 1, subject, title, urlType, sku };
}

/** A message's own keys are a record on Android, a list on the iPhone, and "N" where there are none. */
function ownKeys(keys: RawMessage['keys']): { [name: string]: string | undefined } {
  if (Array.isArray(keys)) return Object.fromEntries(keys.map(({ key, value }) => [key, value]));
  return keys && keys !== 'N' ? keys : {};
}
