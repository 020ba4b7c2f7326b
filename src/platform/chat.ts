import { uuid } from './hashing';
import { askOutside, report, tellOutside } from './outside';
import { secureStore } from './secureStore';

type ChatConfiguration = {
  appId: string;
  appKey: string;
  domain: string;
  teamMemberInfoVisible: boolean;
  cameraCaptureEnabled: boolean;
  gallerySelectionEnabled: boolean;
  responseExpectationEnabled: boolean;
  showNotificationBanner: boolean;
  notificationSoundEnabled: boolean;
  themeName: string;
};

/** What isn't known of the customer is missing. */
export type ChatUser = {
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneCountryCode: string;
  phone?: string;
};

/** Only conversations with one of the tags show, under the title. */
export type ConversationOptions = { tags: string[]; filteredViewTitle: string };

export type ChatMessage = {
  id: string;
  text: string /** Who answered; missing on the customer's own. */;
  from?: string;
};

/**
 * Whom the service talks with. A conversation is found only by `id`, which no other phone knows, and which each customer
 * of this phone gets anew.
 */
type Talker = { id: string; externalId: string };

const place = 'chatUser';

async function keep(talker: Talker) {
  await secureStore.setItem(place, JSON.stringify(talker));
  return talker;
}

async function currentTalker(): Promise<Talker> {
  const kept = await secureStore.getItem(place);
  return kept ? JSON.parse(kept) : keep({ id: uuid(), externalId: '' });
}

const conversation = async () => `/chat/${(await currentTalker()).id}`;

/** The service through which customers talk with the pharmacists. It hears of every call. */
export const chat = {
  /** Called once, before anything else. */
  init(configuration: ChatConfiguration) {
    report('chat', 'init', configuration);
  },

  setUser(user: ChatUser) {
    report('chat', 'setUser', user);
  },

  /** Under which name the service knows the customer elsewhere; "" while nobody was identified. */
  externalId: async () => (await currentTalker()).externalId,

  async identifyUser(externalId: string) {
    report('chat', 'identifyUser', { externalId });
    await keep({ ...(await currentTalker()), externalId });
  },

  setUserProperties(properties: Record<string, string>) {
    report('chat', 'setUserProperties', properties);
  },

  showConversations(options: ConversationOptions) {
    report('chat', 'showConversations', options);
  },

  /** What was said so far, the oldest first. */
  messages: async () => (await askOutside<ChatMessage[]>(await conversation())) ?? [],

  /** A message that is sent again under the same `id` counts once. */
  say: async (message: Pick<ChatMessage, 'id' | 'text'>) => tellOutside(await conversation(), message),

  /** Forgets the customer, so that nobody else opens their conversation. */
  async resetUser() {
    report('chat', 'resetUser');
    await secureStore.removeItems([place]);
  },
};
