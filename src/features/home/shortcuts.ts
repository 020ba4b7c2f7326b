import { apiConstants, hostAddress } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';

/** A way from the home tab into another part of the app. `text1` is its label, and tells it from the others. */
export type ShortcutEntry = {
  id: number;
  /** Shown on the card. */
  selected: boolean;
  options: PictureSource;
  text1: string;
  /** The stack, and the screen inside it. */
  pageNavigator: string;
  redirectPage: string;
  params?: object;
  /** A handle for moving the entry; kept with it, though nothing shows it. */
  Reorder: PictureSource;
  Reorder2: PictureSource;
};

/** The card has room for so many. */
export const mostShortcuts = 4;

const entries: Omit<ShortcutEntry, 'id' | 'selected' | 'Reorder' | 'Reorder2'>[] = [
  {
    text1: 'My Bookings',
    options: imageConstants.MyBookings,
    pageNavigator: pageConstants.WebviewNavigator,
    redirectPage: pageConstants.WebviewPage,
    params: { url: hostAddress(apiConstants.ClinicBookingUrl) },
  },
  {
    text1: 'My Scripts',
    options: imageConstants.ScriptsIcon,
    pageNavigator: pageConstants.PharmacyNavigator,
    redirectPage: pageConstants.YourScriptsPage,
    params: { isRepeat: true, completeMedProfile: true },
  },
  {
    text1: 'My Lists',
    options: imageConstants.ShoppingList,
    pageNavigator: pageConstants.ShoppingNavigator,
    redirectPage: pageConstants.MyListPage,
  },
  {
    text1: 'My Orders',
    options: imageConstants.MyOrders,
    pageNavigator: pageConstants.ShoppingNavigator,
    redirectPage: pageConstants.MyOrderPage,
  },
  {
    text1: 'Bills & Prepaid',
    options: imageConstants.CashPaymentBillShortcut,
    pageNavigator: pageConstants.BillsAndPrepaidNavigator,
    redirectPage: pageConstants.BillsAndPrepaidPage,
  },
  {
    text1: 'Digital Vouchers',
    options: imageConstants.GiftBox,
    pageNavigator: pageConstants.ShoppingNavigator,
    redirectPage: pageConstants.CreateVoucherPage,
  },
  {
    text1: 'Find a Pharmacy',
    options: imageConstants.StoreFront,
    pageNavigator: pageConstants.AccountNavigator,
    redirectPage: pageConstants.StoreLocatorPage,
  },
  {
    text1: 'Order over-the counter',
    options: imageConstants.Counter,
    pageNavigator: pageConstants.ShoppingNavigator,
    redirectPage: pageConstants.CategoryLandingPage,
    params: { code: 'est/v2/halwen/cms/page/shop/healthcategoryotclan/OH20223?q=&count=1000&source=halwenApp' },
  },
  {
    text1: 'Help & Support',
    options: imageConstants.Help,
    pageNavigator: pageConstants.AccountNavigator,
    redirectPage: pageConstants.HelpCenterPage,
  },
];

/** All shortcuts that there are, as somebody finds them who has chosen none yet. */
export const shortcutTable: ShortcutEntry[] = entries.map((entry, id) => ({
  id,
  selected: id < mostShortcuts,
  ...entry,
  Reorder: imageConstants.Reorder,
  Reorder2: imageConstants.Reorder,
}));

/** All shortcuts: first the chosen ones in the order of the card, then the others. */
export async function loadShortcuts(): Promise<ShortcutEntry[]> {
  try {
    const stored = await Utility.getJsonValue<ShortcutEntry[]>(dBConstants.ShortcutData);
    if (stored) {
      const others = shortcutTable.filter(({ text1 }) => !stored.some((entry) => entry.text1 === text1));
      return [...stored.map(withPicture), ...others.map((entry) => ({ ...entry, selected: false }))];
    }
  } catch (error) {
    TrackError(error);
  }
  editShortCut(shortcutTable);
  return shortcutTable;
}

/** A stored picture belongs to the version of the app that stored it. */
function withPicture(stored: ShortcutEntry): ShortcutEntry {
  const known = shortcutTable.find(({ text1 }) => text1 === stored.text1);
  return known ? { ...stored, options: known.options } : stored;
}

/** Keeps the choice. It belongs to the phone: whoever signs in next finds the same. */
export const editShortCut = (shortcuts: ShortcutEntry[]) =>
  Utility.setJsonValue(
    dBConstants.ShortcutData,
    shortcuts.filter(({ selected }) => selected),
  );
