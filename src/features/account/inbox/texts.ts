/** Texts that only the inbox shows. */
export const inboxTexts = {
  Unread: 'Unread',
  NoNotificationsNote: 'News about your orders, your medicine and your Perkline card will stand here.',
  SignInForNotifications: 'Sign in to see your notifications',
  SignInForNotificationsNote: 'They belong to your Halwen account.',

  TypeOfNotification: 'Type of notification',
  AllNotifications: 'All notifications',
  Pharmacy: 'Pharmacy',
  Perkline: 'Perkline',
  General: 'General',
  Promotions: 'Promotions',

  Received: 'Received',
  AllTime: 'All time',
  Today: 'Today',
  Yesterday: 'Yesterday',
  Last7Days: 'Last 7 days',
  Last14Days: 'Last 14 days',
  ThisMonth: 'This month',

  // Behind a number
  MinutesAgo: '  minutes ago',
  MinuteAgo: '  minute ago',
  HoursAgo: ' hours ago',
  HourAgo: ' hour ago',
  DaysAgo: ' days ago',
  JustNow: 'Just Now',
  LongAgo: '+30 days ago',
} as const;
