import type { NavigatorScreenParams } from '@react-navigation/native';
import { settings } from '../platform/settings';
import type { Routes } from '../shell/routes';

/** Where a link leads, as parameters of `DrawerNavigator`. */
export type LinkTarget = Extract<NonNullable<Routes['DrawerNavigator']>, { screen: string }>;

const tab = (
  params: Extract<NavigatorScreenParams<Pick<Routes, 'Shop' | 'Perkline' | 'Pharmacy' | 'Cart'>>, { screen: string }>,
): LinkTarget => ({
  screen: 'BottomTab',
  params,
});

/**
 * What a link hands to a screen ends in the address of a request that carries the customer's token. So a code stays one
 * segment of that address, whatever it holds, and a listing query can't leave the listing service.
 */
const oneSegment = (value: string) => (/^\.+$/.test(value) ? '' : encodeURIComponent(value));
const listingQuery = (value: string) => (/^\w+(\?[^#]*)?$/.test(value) ? value : '');

type Pattern = { path: RegExp; check?: (value: string) => string; target: (value: string) => LinkTarget };

const patterns: Pattern[] = [
  {
    path: /^linkURL\/([^/]+)$/,
    check: listingQuery,
    target: (linkURL) => tab({ screen: 'Shop', params: { screen: 'CategoryListingPage', params: { linkURL } } }),
  },
  {
    path: /^code\/([^/]+)$/,
    target: (code) => tab({ screen: 'Shop', params: { screen: 'CategoryLandingPage', params: { code } } }),
  },
  { path: /^Perkline$/, target: () => tab({ screen: 'Perkline' }) },
  { path: /^Pharmacy$/, target: () => tab({ screen: 'Pharmacy' }) },
  { path: /^Cart$/, target: () => tab({ screen: 'Cart' }) },
  {
    path: /^(?:.+\/)?p\/([^/]+)$/, // the app's own "Share" puts nothing in front
    check: oneSegment,
    target: (productCode) => ({
      screen: 'ShoppingNavigator',
      params: { screen: 'ProductDetailsPage', params: { productCode } },
    }),
  },
  {
    path: /^.+\/order\/([^/]+)$/,
    check: oneSegment,
    target: (orderNumber) => ({
      screen: 'ShoppingNavigator',
      params: { screen: 'OrderDetailsPage', params: { orderNumber } },
    }),
  },
  {
    path: /^NotificationPage$/,
    target: () => ({ screen: 'AccountNavigator', params: { screen: 'NotificationPage' } }),
  },
];

const domain = settings.linkDomain.replaceAll('.', '\\.');
const accepted = new RegExp(`^(?:halwenapp://|https?://${domain}/|https://[\\w.-]+\\.${domain}/)([^?#]*)`, 'i');

/** No link of ours is this long, and the patterns take their time over one that is. */
const longest = 2000;

/** The screen that a link from outside opens; nothing for an address that isn't one of the app's links. */
export function linkTarget(link: string): LinkTarget | undefined {
  if (link.length > longest) return undefined;
  const path = accepted.exec(link)?.[1].replace(/^\/+|\/+$/g, '');
  if (!path) return undefined;
  for (const { path: pattern, check = String, target } of patterns) {
    const match = pattern.exec(path);
    if (!match) continue;
    const [, segment] = match;
    if (segment === undefined) return target('');
    const value = check(decoded(segment));
    return value ? target(value) : undefined;
  }
  return undefined;
}

function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return ''; // half an escape: no text at all
  }
}
