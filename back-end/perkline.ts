/*
 * Serves a member's deals, their unlocking, the products behind one deal, and the categories for
 * shopping preferences. Fetching and registering go through memberOf, which compares the card in
 * the request with the signed-in member, and both answer in the shape that promotionsOf builds.
 * The lock is one flag in the customer's deals, set free by registering and read by the next
 * fetch.
 */
import {
  type BackEnd,
  type Call,
  type Customer,
  fieldsOf,
  Refusal,
  shopBase,
  textOf,
  withWholeAddresses,
} from './backEnd';
import { dealProduct } from './catalogue';
import { mediaAddress } from './medias/medias';
import { preferences, seedDeals } from './seeds/deals';
import { productOf } from './seeds/products';

/**
 * Built once on loading, when there is no request to go by; the answers that carry it pass through
 * withWholeAddresses with their context.
 */
const picture = mediaAddress('banner', { width: 343, height: 345, theme: 'perkline' });

/** The deals as the member gets them. */
const promotionsOf = ({ deals }: Customer) => ({
  code: 'SUCCESS',
  promotionsList: deals?.promotions.map(({ products: _products, ...offer }) => offer) ?? [],
  promotionsToBeRegistered: !!deals?.promotions.length,
  dealsLocked: !!deals?.locked,
  newAppImageUrl: picture,
});

/** Deals, and what members like to shop for. */
export function perkline(backEnd: BackEnd) {
  const { routes } = backEnd;
  const promotions = `${shopBase}/promotions`;
  backEnd.onStart(() => backEnd.setRecords(seedDeals));

  /** Deals belong to one card: a request that names another than the signed-in member's is refused. */
  function memberOf(context: Call): Customer {
    const member = backEnd.customerOf(context);
    const { perklineID, emailID } = fieldsOf(context);
    // The card has to match exactly, the e-mail address in any case of letters. A profile without
    // an address matches nothing, as undefined never equals a text.
    if (perklineID !== member.card || textOf(emailID).toLowerCase() !== member.profile.emailAddress?.toLowerCase()) {
      throw new Refusal(400, 'ValidationError', 'This Perkline belongs to another member');
    }
    // Comes after the card check, so a wrong card is reported as such even if the member has no
    // deals.
    if (!member.deals) throw new Refusal(400, 'PromotionError', 'We could not find your deals');
    return member;
  }

  routes.post(`${promotions}/fetchAppPromotions`, (context) =>
    context.json(withWholeAddresses(context, promotionsOf(memberOf(context)))),
  );

  routes.post(`${promotions}/registerAllPromotions`, (context) => {
    const member = memberOf(context);
    const { promotionsList } = fieldsOf(context);
    const named = Array.isArray(promotionsList) ? promotionsList.map((entry) => textOf(entry?.promoCode)) : [];
    // One deal that isn't the member's refuses the whole request. The length is checked as well
    // because every() is true for an empty list.
    if (!named.length || !named.every((id) => member.deals?.promotions.some(({ promotionID }) => promotionID === id))) {
      throw new Refusal(400, 'PromotionError', 'These deals are not yours');
    }
    // The flag covers all deals together, so naming a single valid one unlocks the rest too.
    if (member.deals) member.deals.locked = false;
    return context.json(withWholeAddresses(context, { registerPromoList: [promotionsOf(member)] }));
  });

  routes.post(`${promotions}/getProductsForAppPromo`, (context) => {
    const id = textOf(fieldsOf(context).promotionId);
    const deal = backEnd.customerOf(context).deals?.promotions.find(({ promotionID }) => promotionID === id);
    if (!deal) throw new Refusal(400, 'PromotionError', 'This deal is over');
    // A code without a product is dropped: of three codes with one unknown, two products remain.
    const products = deal.products.flatMap((code) => productOf(code) ?? []);
    // With no products the length is 0, and spreading 0 adds nothing, so the answer is the code
    // alone.
    return context.json({ code: id, ...(products.length && { productList: products.map(dealProduct) }) });
  });

  routes.get(`${shopBase}/perklin/preference/categories`, (context) => {
    // The result isn't used, as the categories are the same for everybody; the call stays for the
    // requests that customerOf turns away.
    backEnd.customerOf(context);
    const { title, description, categories } = preferences;
    // The identifiers come from the position, starting at PC1, so moving a category gives it
    // another one.
    const categoryDetailsList = categories.map((name, place) => ({
      id: `PC${place + 1}`,
      title: name,
      imageUrl: mediaAddress('tile', { name }),
    }));
    return context.json(
      withWholeAddresses(context, {
        categories: { categoryDetailsList },
        pageData: { components: [{ code: 'perkline-preferences-heading', title, description }] },
      }),
    );
  });
}
