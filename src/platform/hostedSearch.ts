import { settings } from './settings';
import { withTimeout } from './withTimeout';

/** A question to one index, in the published HTTP form of the search service. */
export type IndexQuestion = {
  indexName: string;
  query: string;
  /** Counted from 0. */
  page?: number;
  hitsPerPage: number;
  /** The attributes whose values are to be counted. */
  facets?: string[];
  /** "brandName:Novara": one entry of each list must hold. */
  facetFilters?: string[][];
};

/** The fields that the app reads. */
export type IndexAnswer<Hit> = {
  hits: Hit[];
  nbPages: number;
  /** How many products have each value of an attribute. */
  facets?: Record<string, Record<string, number>>;
  /** The order that the index itself gives to the values of an attribute. */
  renderingContent?: { facetOrdering?: { values?: Record<string, { order?: string[] }> } };
};

const patience = 10_000;

/** Asks the search service, which has an answer for each question; fails when it can't be had. */
export async function askIndices<Hit>(requests: IndexQuestion[]): Promise<IndexAnswer<Hit>[]> {
  const headers = {
    'Content-Type': 'application/json',
    'X-Algolia-Application-Id': settings.searchAppId,
    'X-Algolia-API-Key': settings.searchKey,
  };
  return withTimeout(patience, async (signal) => {
    const request = { method: 'POST', headers, body: JSON.stringify({ requests }), signal };
    const response = await fetch(`${settings.searchService}/1/indexes/*/queries`, request);
    if (!response.ok) throw new Error(`The search service refused a question (${response.status})`);
    const { results } = await response.json();
    if (!requests.every((_, place) => results?.[place]?.hits)) throw new Error('The search left a question open');
    return results;
  });
}
