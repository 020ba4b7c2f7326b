/** Texts that only the product's page, its reviews and what stands in for a sold-out product show. */
export const productTexts = {
  /** Stands before a number of days. */
  GetItIn: 'Get it in ',
  /** Stands behind it; a single day does without the last letter. */
  WorkingDays: ' working days',
  SeePromotions: 'See promotions',
  EnlargePicture: 'Enlarge picture',
  Share: 'Share',
  LinkCopied: 'Link copied.',

  SoldOutOnline: 'This product is sold out online.',
  NotifyMe: 'Notify me',
  NotifyMeWhenAvailable: 'Notify me when available',
  /** The customer's e-mail address stands between the first two, where it is known. */
  WeWillSend: "We'll send you an app notification and an email",
  To: ' to ',
  WhenItIsBack: ' to notify you when the product is back in stock.',

  MoreOptions: 'More options',
  ProductIsSoldOut: 'Product is sold out online',
  FindInStore: 'Find in store',
  NotifyMeOnline: 'Notify me when available online',

  ReviewAdded: 'Review Added.',
  GiveTitle: 'Please give your review a title',
  GiveDescription: 'Please tell what you think of the product',
  GiveRating: 'Please choose a rating',
  NameHasSigns: 'Reviews can only carry names of letters and spaces',
  GiveName: 'Please add your name to your profile',
  GiveEmail: 'Please add your email address to your profile',
  Avatar: 'Avatar',
};
