import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { errorConstants } from '../../core/errorConstants';
import { navigationRef } from '../../core/navigationRef';
import { sameSignIn } from '../../core/signIn';
import { TrackError } from '../../platform/trackError';
import { FaultGuard } from '../FaultGuard';
import { Loader } from './Loader';
import { LeavingContext, leavingTime } from './SlidesOut';
import { showToast } from './toast';

/** A page, and what it showed. */
type Place = { key: string; params?: object };

type Sheet = { id: number; drawn: ReactNode; isLeaving: boolean; page?: Place; close: () => void };

let sheets: Sheet[] = [];
let opened = 0;
/** What runs under the loader, each with the question whether its customer is still signed in. */
const running = new Set<ReturnType<typeof sameSignIn>>();
const hosts = new Set<() => void>();

function change(next: Sheet[]) {
  sheets = next;
  for (const drawAgain of hosts) drawAgain();
}

function subscribe(host: () => void) {
  hosts.add(host);
  return () => hosts.delete(host);
}

/**
 * Opens a sheet, chooser or card over everything that shows, and waits for its answer; `undefined` when it was closed
 * without one, or when the app went on meanwhile: to another page, or to another product on the same one. Sheets may
 * open further sheets.
 *
 *     const store = await openSheet<Store>((answer) => <StorePicker near={suburb} onChosen={answer} />);
 *
 * What is drawn has no parent that would draw it again: state that changes belongs into it.
 */
export function openSheet<Answer>(draw: (answer: (value?: Answer) => void) => ReactNode): Promise<Answer | undefined> {
  return new Promise((resolve) => {
    const id = ++opened;
    const answer = (value?: Answer) => {
      if (!sheets.some((sheet) => sheet.id === id && !sheet.isLeaving)) return;
      change(sheets.map((sheet) => (sheet.id === id ? { ...sheet, isLeaving: true } : sheet)));
      setTimeout(() => change(sheets.filter((sheet) => sheet.id !== id)), leavingTime);
      resolve(value);
    };
    const page = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    change([...sheets, { id, drawn: draw(answer), isLeaving: false, page, close: () => answer() }]);
  });
}

/**
 * Covers the whole app with the loader while something runs, for widgets that have none of their own. Who is signed out
 * meanwhile doesn't wait for its end.
 */
export async function withLoader<Result>(work: () => Promise<Result>): Promise<Result> {
  const isSame = sameSignIn();
  running.add(isSame);
  change(sheets);
  try {
    return await work();
  } finally {
    running.delete(isSame);
    change(sheets);
  }
}

type AnyState = { index?: number; routes: (Partial<Place> & { state?: AnyState })[] };

/** Whether the page shows, or the one that holds what shows, and still shows the same. */
function isInFront(page: Place, state: AnyState | undefined): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return false;
  return route.key === page.key ? route.params === page.params : isInFront(page, route.state);
}

const closeLeft = () => {
  for (const { page, close } of sheets) {
    if (page && !isInFront(page, navigationRef.getRootState())) close();
  }
  for (const question of running) endLeft(question).catch(TrackError);
};

function closeFailed(close: () => void) {
  close();
  showToast({ message: errorConstants.SomethingWentWrong });
}

async function endLeft(question: ReturnType<typeof sameSignIn>) {
  const isSame = await question;
  if (!(await isSame()) && running.delete(question)) change(sheets);
}

/** Stands once in the app and draws what `openSheet` and `withLoader` ask for. */
export function SheetHost() {
  const open = useSyncExternalStore(subscribe, () => sheets);
  const isBusy = useSyncExternalStore(subscribe, () => running.size > 0);
  useEffect(() => {
    const stopListening = navigationRef.addListener('state', closeLeft);
    return () => {
      stopListening();
      for (const { close } of sheets) close(); // nobody can answer them any more
      change([]); // nor would the next host draw what was leaving
    };
  }, []);
  return (
    <>
      {open.map(({ id, drawn, isLeaving, close }) => (
        <LeavingContext.Provider key={id} value={isLeaving}>
          <FaultGuard onFault={() => closeFailed(close)}>{drawn}</FaultGuard>
        </LeavingContext.Provider>
      ))}
      <Loader showLoader={isBusy} />
    </>
  );
}
