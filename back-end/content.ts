/*
 * Answers content pages from one map, built once from the seed lists; where two pages share a
 * code, the later one wins. Each answer is a copy in which the origin of the request's own address
 * has been filled in, so the seeds stay unchanged.
 */
import { appBase, type BackEnd, Refusal, shopBase } from './backEnd';
import { departmentPages } from './seeds/departmentPages';
import { homePages } from './seeds/homePages';
import type { Page } from './seeds/pageParts';
import { misnamedPages, perklinePages } from './seeds/perklinePages';
import { shopPages, winterPromotions } from './seeds/shopPages';

const pagesBase = `${appBase}/cms/page/`;

/** The pages that the shop's editors lay out. */
export const contentPages = new Map(
  [...homePages, ...shopPages, ...departmentPages, ...perklinePages].map((page) => [page.code, page]),
);

/** Links to this server's own web pages are written with "{origin}" in their place. */
const answerOf = (page: Page, address: string) =>
  JSON.parse(JSON.stringify(page).replaceAll('{origin}', new URL(address).origin)) as Page;

export function content({ routes }: BackEnd) {
  routes.get(`${pagesBase}*`, (context) => {
    // Codes may contain slashes, as in "perkline/babyclub/welcome", so everything after the base
    // is the code.
    const path = context.req.path.slice(pagesBase.length);
    const page = contentPages.get(path);
    if (!page) throw new Refusal(404, 'CMSItemNotFoundError', `There is no page "${path}"`);
    return context.json({ ...answerOf(page, context.req.url), code: misnamedPages[path] ?? page.code });
  });

  routes.get(`${shopBase}/promotions/page/winter`, (context) =>
    context.json(answerOf(winterPromotions, context.req.url)),
  );
}
