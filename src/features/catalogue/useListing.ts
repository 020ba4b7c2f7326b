import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { eventListener } from '../../core/eventListener';
import { type TileProduct, tilesOf } from '../../core/tileProduct';
import { logEvent } from '../../platform/analytics';
import { listedProduct } from './listedProducts';
import { loadListing, nextPage, type PlpData } from './listing';
import type { CategoryListingParams } from './routes';

/** A listing query with all that the page says of it. */
export type Question = {
  query: string;
  /** The query without the customer's choices. */
  start: string;
  title?: string;
  promotionText?: string;
};

/** Products together with the question that they answer: neither changes without the other. */
type Shown = Question & {
  /** Tells one list from the next. */
  id: number;
  products: TileProduct[];
  totalCount?: number;
  answer: PlpData;
};

/** What a listing page shows. The last thing asked for counts: the answer to anything before it is dropped. */
export function useListing(params: CategoryListingParams | undefined) {
  const [shown, setShown] = useState<Shown>();
  const [asked, setAsked] = useState<Question>();
  /** Nothing shows, or the end of the list, for want of an answer. */
  const [hasFailed, setHasFailed] = useState(false);
  const [message, setMessage] = useState('');
  const latest = useRef(0);
  /** The next page that was asked for already. */
  const askedPage = useRef('');

  /** Whatever was asked for before is dropped from now on. */
  const begin = () => {
    askedPage.current = '';
    setHasFailed(false);
    setMessage('');
    return ++latest.current;
  };

  const show = (question: Question, answer: PlpData) => {
    const id = begin();
    const { totalCount } = answer.pageData;
    setAsked(undefined);
    setShown({ ...question, id, products: withMore([], answer), totalCount, answer });
  };

  const load = async (question: Question) => {
    const own = begin();
    setAsked(question);
    const answer = await loadListing(question.query);
    if (own !== latest.current) return;
    if (answer) return show(question, answer);
    setAsked(undefined);
    if (shown) setMessage(errorConstants.PleaseTryAgain);
    else setHasFailed(true);
  };

  const next = shown && nextPage(shown.query, shown.totalCount);
  const loadMore = async () => {
    const own = latest.current;
    if (!next || asked || askedPage.current === next) return;
    askedPage.current = next;
    setHasFailed(false);
    setMessage('');
    const answer = await loadListing(next);
    if (own !== latest.current) return;
    if (!answer) {
      askedPage.current = '';
      setHasFailed(true);
      return setMessage(errorConstants.PleaseTryAgain);
    }
    // An empty page is the last one, whatever the count says.
    const totalCount = answer.products.length ? answer.pageData.totalCount : 0;
    // The list goes on moving while its new tiles are made.
    startTransition(() => setShown({ ...shown, query: next, totalCount, products: withMore(shown.products, answer) }));
  };

  const open = () => {
    const { linkURL = '', title, promotionText } = params ?? {};
    load({ query: linkURL, start: linkURL, title, promotionText });
  };
  const opened = useEffectEvent(() => {
    eventListener.viewCategory(params?.trackTitle || 'Halwen');
    logEvent('view_item_list', { item_list_name: params?.trackTitle || appConstants.Promotions });
    open();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may open the page again with other parameters
  useEffect(() => opened(), [params]);

  return {
    shown,
    /** What is on its way. */
    asked,
    hasFailed,
    message,
    hideMessage: () => setMessage(''),
    retry: open,
    load,
    /** Shows an answer that is there already. */
    show,
    hasMore: !!next,
    loadMore,
  };
}

/** Between two pages the back end may have moved a product, which would then stand there twice. */
function withMore(products: TileProduct[], answer: PlpData) {
  const all = [...products, ...tilesOf(answer.products, listedProduct)];
  return [...new Map(all.map((product) => [product.id, product])).values()];
}
