import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { eventListener } from '../../core/eventListener';
import { logEvent } from '../../platform/analytics';
import { usePalette } from '../../shell/colorThemes';
import { showToast } from '../../shell/widgets/toast';
import { listedProduct } from './listedProducts';
import { loadListing, nextPage, type PlpData } from './listing';
import type { CategoryListingParams } from './routes';
import { type TileProduct, tilesOf } from './tileProduct';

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
export function useListing(params: CategoryListingParams = {}) {
  const [shown, setShown] = useState<Shown>();
  const [asked, setAsked] = useState<Question>();
  /** Nothing shows, or the end of the list, for want of an answer. */
  const [hasFailed, setHasFailed] = useState(false);
  const { Red900 } = usePalette();
  const latest = useRef(0);
  const paging = useRef(0);

  const show = (question: Question, answer: PlpData) => {
    const id = ++latest.current;
    const { totalCount } = answer.pageData;
    setAsked(undefined);
    setHasFailed(false);
    setShown({ ...question, id, products: withMore([], answer), totalCount, answer });
  };

  const tellFailure = () => showToast({ message: errorConstants.PleaseTryAgain, bgColor: Red900 });

  const load = async (question: Question) => {
    const own = ++latest.current;
    setAsked(question);
    setHasFailed(false);
    const answer = await loadListing(question.query);
    if (own !== latest.current) return;
    if (answer) return show(question, answer);
    setAsked(undefined);
    if (shown) tellFailure();
    else setHasFailed(true);
  };

  const next = shown && nextPage(shown.query, shown.totalCount);
  const loadMore = async () => {
    const own = latest.current;
    if (!next || asked || paging.current === own) return;
    paging.current = own;
    setHasFailed(false);
    const answer = await loadListing(next);
    if (own !== latest.current) return;
    paging.current = 0;
    if (!answer) {
      setHasFailed(true);
      return tellFailure();
    }
    // An empty page is the last one, whatever the count says.
    const totalCount = answer.products.length ? answer.pageData.totalCount : 0;
    // The list goes on moving while its new tiles are made.
    startTransition(() => setShown({ ...shown, query: next, totalCount, products: withMore(shown.products, answer) }));
  };

  const open = () => {
    const { linkURL = '', title, promotionText } = params;
    load({ query: linkURL, start: linkURL, title, promotionText });
  };
  const opened = useEffectEvent(() => {
    eventListener.viewCategory(params.trackTitle || 'Halwen');
    logEvent('view_item_list', { item_list_name: params.trackTitle || appConstants.Promotions });
    open();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may open the page again with other parameters
  useEffect(() => opened(), [params]);

  return {
    shown,
    /** What is on its way. */
    asked,
    hasFailed,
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
