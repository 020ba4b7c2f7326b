import { Platform } from 'react-native';
import { askOutside, report, tellOutside } from './outside';

/** A message as the marketing service holds it. */
export type RawMessage = {
  id: string;
  alert?: string;
  subject?: string;
  title?: string;
  url?: string;
  read?: boolean | number;
  messageHash?: string;
  /** The phone's local time; missing in some messages. */
  sendDateUtc?: string | null;
  /** The message's own keys: a record on Android, a list on the iPhone, "N" when there are none. */
  keys?: Record<string, string> | { key: string; value: string }[] | 'N' | null;
};

let contact = '';

export const marketing = {
  /** Whose messages the inbox holds from now on. */
  setContactKey(key: string) {
    contact = key;
    report('marketing', 'setContactKey', { contactKey: key });
  },

  contactKey: () => contact,

  async messages(): Promise<RawMessage[]> {
    if (!contact) return [];
    const platform = Platform.OS === 'ios' ? 'ios' : 'android';
    const query = `contact=${encodeURIComponent(contact)}&platform=${platform}`;
    const messages = (await askOutside<RawMessage[]>(`/inbox?${query}`)) ?? [];
    if (!Array.isArray(messages)) throw new TypeError('The inbox holds no list');
    return messages;
  },

  /** Marks one message as read, or without an id all of them. */
  async markRead(id?: string) {
    if (contact) await tellOutside('/inbox/read', id === undefined ? { contact, all: true } : { contact, id });
  },
};
