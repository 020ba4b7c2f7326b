import { isRecord, textOf } from './records';

/** What a service gives when no answer came. */
export type FetchFailResult = { status: false; fetch_status: 'Fail'; fetch_message: string };

/** What the back end itself has said. */
export type Answered<T> = T & { fetch_status?: undefined };

/** An answer of the back end, or the failure record: ask for `fetch_status` before anything else. */
export type ServiceAnswer<T> = Answered<T> | FetchFailResult;

export const fetchFail = (message: string): FetchFailResult => ({
  status: false,
  fetch_status: 'Fail',
  fetch_message: message,
});

/** What an answer itself says went wrong: its last error, or why no answer came. */
export function ownMessage(answer: { errors?: { message?: string }[]; fetch_message?: string }): string | undefined {
  return answer.errors?.at(-1)?.message || answer.fetch_message;
}

const unknownToken = 'InvalidTokenError';
const refusals = [unknownToken, 'ForbiddenError', 'AccessDeniedError'];

/** The back end has turned the request away, whatever it asked for. */
export const refusesToken = (answer: unknown) => isTurnedAway(answer, refusals);

/** It has turned the request away because it doesn't know its token, or no longer. */
export const knowsNoToken = (answer: unknown) => isTurnedAway(answer, [unknownToken]);

function isTurnedAway(answer: unknown, reasons: string[]): boolean {
  if (typeof answer !== 'object' || answer === null) return false;
  if (!('errors' in answer)) return 'error' in answer && answer.error === 'invalid_client';
  return Array.isArray(answer.errors) && answer.errors.some((entry) => reasons.includes(entry?.type));
}

/** Where the services say how a request went. */
const outcomes = ['errors', 'error_description', 'result'];

/** With these a service refuses. With any other, whatever stands before it may have answered in its place. */
const refusing = [400, 409, 422];

/**
 * Whether an answer of a failed status is one of our services. Whatever stands before them answers in JSON as well when
 * it can't reach them, perhaps with a code of its own, such as 14, "101504" or "TIMEOUT"; theirs look like "04".
 */
export function isFromService(answer: unknown, status: number): boolean {
  if (!isRecord(answer)) return false;
  if (isRecord(answer.status) || outcomes.some((member) => textOf(answer[member]))) return true;
  const code = textOf(answer.code);
  if (typeof answer.code === 'string' && /^\d{1,2}$/.test(code)) return true;
  // 54, "999", "DependantOver18"
  return refusing.includes(status) && code !== `${status}` && /^(\d{1,3}|[a-z]\w*)$/i.test(code);
}

const ofBrokenServer = new WeakSet<object>();

/** Notes the answer of a server that has failed: what it was asked for may be done all the same. */
export const noteServerError = (answer: object) => ofBrokenServer.add(answer);
export const isServerError = (answer: object) => ofBrokenServer.has(answer);

/**
 * Some answers also tell that nothing went wrong, by `null` or by an empty list beside all else: their readers take any
 * `errors` for a failure.
 */
export function withoutEmptyErrors<T>(answer: T): T {
  if (!isRecord(answer)) return answer;
  const members = Object.entries(answer);
  const isEmpty = (value: unknown) =>
    value === null || (members.length > 1 && Array.isArray(value) && value.length === 0);
  return Object.fromEntries(members.filter(([name, value]) => !(/^errors?$/.test(name) && isEmpty(value)))) as T;
}
