import { onlyShown } from '../../../core/onlyShown';
import { useRef, useState } from 'react';
import { Algolia_URL, apiConstants } from '../../../core/apiConstants';
import { type TileProduct, tilesOf } from '../../../core/tileProduct';
import { askIndices, type IndexAnswer, type IndexQuestion } from '../../../platform/hostedSearch';
import { TrackError } from '../../../platform/trackError';
import { foundProduct, type SearchHit } from '../searchHits';
import { type Chosen, filtersFor, type Offered, offeredBy, promotionTypes, SearchFacets, toggled } from './facets';

/** A product as a tile shows it, with what the list of rows reads besides. */
export type FoundProduct = TileProduct & { hit: SearchHit };

type Question = {
  text: string;
  /** Each index holds the same products in another order. */
  index: string;
  chosen: Chosen;
};

/** The outcome of a question. The two never change apart. */
type Found = {
  question: Question;
  /** Tells one list from the next; a later question has a higher one. */
  id: number;
  /** None when the service could not be reached. */
  products?: FoundProduct[];
  pages: { read: number; count: number };
  offered: Offered;
};

const nothingAsked: Question = { text: '', index: Algolia_URL + apiConstants.SearchIndex, chosen: {} };
const hitsPerPage = 20;
const attributes = [...SearchFacets, promotionTypes].map(({ attribute }) => attribute);

/** What the search page and its chips, sheets and results share: one question, and the latest answer. */
export function useProductSearch() {
  const [question, setQuestion] = useState(nothingAsked);
  const [found, setFound] = useState<Found>();
  /** The next page could not be had. */
  const [hasPageFailed, setHasPageFailed] = useState(false);
  const latest = useRef(0);
  const shown = useRef(0);
  const paging = useRef(0);

  const ask = async (next: Question) => {
    const id = ++latest.current;
    setQuestion(next);
    if (!next.text) {
      shown.current = id;
      return setFound(undefined);
    }
    const answers = await answersTo(questionsFor(next));
    // While letters follow one another, the answer to one of them may show before the last one's, but never after it.
    if (id < shown.current || (!answers && id < latest.current)) return;
    shown.current = id;
    setHasPageFailed(false);
    setFound((before) => ({
      question: next,
      id,
      products: answers && productsIn(answers[0], before?.products),
      pages: { read: 1, count: answers?.[0].nbPages ?? 0 },
      offered: answers ? offeredBy(answers) : (before?.offered ?? {}),
    }));
  };

  const loadMore = async () => {
    if (!found?.products || paging.current === found.id) return;
    const { id, products, pages } = found;
    paging.current = id;
    setHasPageFailed(false);
    const answers = await answersTo([{ ...pageOf(found.question), page: pages.read }]);
    if (paging.current === id) paging.current = 0;
    if (id !== shown.current) return;
    if (!answers) return setHasPageFailed(true);
    // Between two pages the index may have moved a product, which would then stand there twice.
    const all = new Map([...products, ...productsIn(answers[0])].map((product) => [product.id, product]));
    setFound({ ...found, products: [...all.values()], pages: { read: pages.read + 1, count: answers[0].nbPages } });
  };

  const hasMore = !!found && found.pages.read < found.pages.count;
  const isSameChoice = found?.question.index === question.index && found.question.chosen === question.chosen;
  return {
    ...question,
    /** Words may still be on their way, but products never show under another choice or order than theirs. */
    found: isSameChoice ? found : undefined,
    offered: found?.offered ?? {},
    more: hasMore && (hasPageFailed ? ('failed' as const) : true),
    loadMore,
    /** Without a text there are no filters to choose from, and none stays chosen. */
    seek: (typed: string) => {
      const text = typed.trim() && typed;
      if (text !== question.text) ask({ ...question, text, chosen: text ? question.chosen : nothingAsked.chosen });
    },
    sort: (index: string) => ask({ ...question, index }),
    toggle: (attribute: string, value: string) =>
      ask({ ...question, chosen: toggled(question.chosen, attribute, value) }),
    clear: () => ask({ ...question, chosen: {} }),
    /** Another choice of the same values: the failure gives way to what waits. */
    retry: () => ask({ ...question, chosen: { ...question.chosen } }),
  };
}

export type ProductSearch = ReturnType<typeof useProductSearch>;

const pageOf = ({ text, index, chosen }: Question): IndexQuestion => ({
  indexName: index,
  query: text,
  hitsPerPage,
  facetFilters: filtersFor(chosen),
});

/** A facet's own choice would hide its other values: those are asked for once more without it. */
const questionsFor = (question: Question): IndexQuestion[] => [
  { ...pageOf(question), facets: attributes },
  ...Object.keys(question.chosen)
    .filter((attribute) => question.chosen[attribute].length > 0)
    .map((attribute) => ({
      ...pageOf(question),
      hitsPerPage: 1,
      facets: [attribute],
      facetFilters: filtersFor(question.chosen, attribute),
    })),
];

async function answersTo(questions: IndexQuestion[]) {
  try {
    return await onlyShown(askIndices<SearchHit>(questions));
  } catch (error) {
    TrackError(error);
    return undefined;
  }
}

/** What the index hasn't changed since `before` stays the same record, so that its tile isn't drawn again. */
function productsIn({ hits }: IndexAnswer<SearchHit>, before?: FoundProduct[]) {
  const known = new Map(before?.map((product) => [product.id, product]));
  return tilesOf(hits, (hit): FoundProduct => {
    const same = known.get(hit.objectID);
    return same && same.hit.data_id === hit.data_id ? same : { ...foundProduct(hit), hit };
  });
}
