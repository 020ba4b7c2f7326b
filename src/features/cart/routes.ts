/** The parameters of this area's screens: each reads its cart by itself. */
export type CartRoutes = Record<'CartLandingPage' | 'ShoppingCartPage' | 'OTCCartPage', undefined>;
