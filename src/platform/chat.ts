import { report } from './outside';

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

export const chat = {
  /** Called once, before anything else. */
  init(configuration: ChatConfiguration) {
    report('chat', 'init', configuration);
  },

  /** Forgets the customer, so that nobody else opens their conversation. */
  resetUser() {
    report('chat', 'resetUser');
  },
};
