import type { RawMessage } from '../platform/marketing';
import { isRecord, recordsIn } from './records';

/** Where the link of a message leads, by its kind. A message may hold the kind as a number or as its text. */
export const urlType = {
  1: 'perkline',
  2: 'product',
  3: 'perkline',
  4: 'shop',
  5: 'pharmacy',
  6: 'shop',
  7: 'stores',
  8: 'pharmacy',
  9: 'web page',
  10: 'order',
} as const;

export type LinkTarget = (typeof urlType)[keyof typeof urlType];

/** A message of the marketing inbox, with what its own keys say. */
export type InboxMessage = Pick<RawMessage, 'id' | 'keys' | 'messageHash' | 'sendDateUtc' | 'subject' | 'title'> & {
  alert: string;
  read: boolean;
  url: string;
  category: string;
  /** The link kind; 0 when the message has no link. */
  urlType: number | string;
  /** Empty where the message names none, like the order. */
  sku: string;
  orderNumber: string;
};

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

export function inboxMessage({ id, keys, messageHash, sendDateUtc, subject, title, ...raw }: RawMessage): InboxMessage {
  const own = ownKeys(keys);
  const category = textOf(own.Category);
  const kind = textOf(own.UrlType);
  // An iPhone's message keeps what it was sent with; other phones know only some of it.
  const isKept = Array.isArray(keys);
  return {
    ...{ id, keys, messageHash, sendDateUtc, subject, title },
    alert: textOf(raw.alert),
    read: raw.read === true || raw.read === 1,
    url: textOf(raw.url),
    category: (isKept && category) || /^(Perkline|Pharmacy)$/.test(category) ? category : 'General',
    urlType: isKept ? kind || 0 : /^([1-9]|10)$/.test(kind) ? Number(kind) : 0,
    sku: textOf(own.sku),
    orderNumber: textOf(own.orderNumber),
  };
}

/** A message's own keys are a record on Android, a list on the iPhone, and "N" where there are none. */
function ownKeys(keys: unknown): Record<string, unknown> {
  if (Array.isArray(keys)) return Object.fromEntries(recordsIn(keys).map(({ key, value }) => [key, value]));
  return isRecord(keys) ? keys : {};
}

/** Nothing for a message without a link, and for a kind that nobody knows. */
export const linkTargetOf = ({ urlType: kind }: InboxMessage): LinkTarget | undefined =>
  Object.hasOwn(urlType, kind) ? urlType[kind as keyof typeof urlType] : undefined;
