import { settings } from '../../core/settings';
import { TrackError } from '../../core/trackError';
import { chat } from '../../platform/chat';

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
