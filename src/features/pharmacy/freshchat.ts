import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants, type StorageKey } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { isSignedIn, sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { chat } from '../../platform/chat';
import { settings } from '../../platform/settings';
import { TrackError } from '../../platform/trackError';
import { showConversation } from './help/ChatPanel';

/** Prepares the pharmacists' chat, once at the start of the app. */
export async function freshchatInit(): Promise<void> {
  try {
    chat.init({
      appId: settings.chatAppId,
      appKey: settings.chatAppKey,
      domain: settings.chatDomain,
      teamMemberInfoVisible: true,
      cameraCaptureEnabled: true,
      gallerySelectionEnabled: true,
      responseExpectationEnabled: true,
      showNotificationBanner: true,
      notificationSoundEnabled: true,
      themeName: 'FreshChatThemeFile.plist',
    });
  } catch (error) {
    TrackError(error);
  }
}

/**
 * Opens the chat with the pharmacists for whoever is signed in, or for a guest without a name. Gives what there is to
 * say when it can't: a conversation must not be filed under the wrong customer.
 */
export async function FreshChat(): Promise<string | undefined> {
  try {
    const isSame = await sameSignIn();
    const isCustomer = await isSignedIn();
    // The phone may still hold the names of the customer before.
    if (isCustomer && !(await getCustomerDetails())) return errorConstants.TryAgain;
    const facts = isCustomer ? await readFacts() : {};
    if (!(await isSame())) return;
    await introduce(facts);
    if (await isSame()) showConversation({ tags: ['pharmacy_chat'], filteredViewTitle: 'Pharmacy' });
  } catch (error) {
    TrackError(error);
    return errorConstants.TryAgain;
  }
}

const told = [
  'FirstName',
  'LastName',
  'UserEmail',
  'MobileNumber',
  'OstrandId',
  'DOB',
  'IDNumber',
  'Gender',
  'PerklineNumber',
] as const satisfies StorageKey[];

type Facts = { [Key in (typeof told)[number]]?: string };

async function readFacts(): Promise<Facts> {
  const values = await Promise.all(told.map((key) => Utility.getSecureValue(dBConstants[key])));
  return Object.fromEntries(told.map((key, index) => [key, values[index] === null ? undefined : `${values[index]}`]));
}

async function introduce({ FirstName, LastName, UserEmail = '', MobileNumber, ...facts }: Facts) {
  if (UserEmail !== (await chat.externalId())) await chat.resetUser();
  const email = UserEmail || undefined;
  chat.setUser({ firstName: FirstName, lastName: LastName, email, phoneCountryCode: '+27', phone: MobileNumber });
  if (email) await chat.identifyUser(email);
  chat.setUserProperties({
    OstrandId: facts.OstrandId ?? '',
    DateOfBirth: facts.DOB ?? '',
    SAID: facts.IDNumber ?? '',
    Gender: facts.Gender ?? '',
    Perkline: facts.PerklineNumber ?? '',
  });
}
