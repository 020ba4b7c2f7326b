import { apiConstants } from '../../core/apiConstants';
import { withoutNulls } from '../../core/onlyShown';
import { parseJson } from '../../core/parseJson';
import { isRecord } from '../../core/records';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { keepTenders } from './tenders';

export type EBucksAccount = { accountNumber: string; accountName?: string; accountBalence?: number | string };

export type EBucksAnswer = {
  eBucksAccountDetails?: EBucksAccount[];
  eBucksData?: { eBucksSessionKey?: string; responseMessage?: string; otpMobileNumber?: string };
};

/** The values of an eBucks request, which travel in its address. */
export const queryOf = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** What the back end says of eBucks; undefined when no answer came. */
export async function askEBucks(path: string): Promise<string | undefined> {
  const answer: unknown = await postService.serviceCall<object>(path, {}, true);
  return typeof answer === 'string' ? answer : undefined;
}

/** The same, for the answers that are a JSON text inside a JSON text. */
export async function askEBucksRecord(path: string): Promise<EBucksAnswer | undefined> {
  const text = await askEBucks(path);
  const answer = text === undefined ? undefined : parseJson<EBucksAnswer | null>(text);
  return isRecord(answer) ? withoutNulls(answer) : undefined;
}

/** Whether a sentence of the back end holds the word that tells of success; "unsuccessful" and "not successful" don't. */
export const tellsOf = (word: 'success' | 'successful', sentence = '') =>
  sentence.replace(/(un|not )success/gi, '').includes(word);

/** Takes the eBucks off the basket again, and gives whether the back end did; undefined when no answer came. */
export async function cancelEBucks(): Promise<boolean | undefined> {
  const isSame = await sameSignIn();
  const answer = await askEBucksRecord(apiConstants.EbucksCancel);
  if (!answer || !(await isSame())) return undefined;
  const isCancelled = tellsOf('success', answer.eBucksData?.responseMessage?.toLowerCase());
  if (isCancelled) await keepTenders({ eBucks: '0' });
  return isCancelled;
}
