import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { dBConstants, type StorageKey } from '../src/core/dBConstants';
import { isRecord } from '../src/core/records';
import { Utility } from '../src/core/Utility';
import { delay } from '../src/platform/delay';
import { FaultGuard } from '../src/shell/FaultGuard';
import type { PageTable, Routes } from '../src/shell/routes';
import { localBackEnd } from './backEnd';
import { renderPage } from './renderPage';
import { signIn } from './signIn';

/** A member of an answer: the names that lead to it, "*" for each entry of a list. */
type Member = { request: string; path: string[]; isLeaf: boolean };

/** An answer's own code decides whether the rest of it is read at all. */
const isOutcome = (path: string[]) => path.at(-1) === 'code' && !path.includes('*');

type RouteName = keyof Routes & string;

jest.setTimeout(300_000); // a page is opened some hundred times

const storageKeys = Object.values(dBConstants) as StorageKey[];

const nameOf = ({ request, path }: Member) => `${request} ${path.join('.')}`;

function membersOf(request: string, value: unknown, path: string[] = []): Member[] {
  const entries = Array.isArray(value) ? value.map((entry) => ['*', entry]) : isRecord(value) && Object.entries(value);
  const inside = (entries || []).flatMap(([name, member]) => membersOf(request, member, [...path, name]));
  return path.length > 0 ? [{ request, path, isLeaf: !entries && !isOutcome(path) }, ...inside] : inside;
}

/**
 * Which members are null at the same time, since each opening takes a while. What holds others, or the answer's code, is
 * null alone in its answer, and of one record's texts and numbers only a few are: what one of them hides shows with the others.
 */
function openingsFor(members: Member[]): Member[][] {
  const openings: Member[][] = [];
  const recordOf = ({ path }: Member) => path.slice(0, -1).join('.');
  for (const member of members) {
    const hasPlace = (opening: Member[]) => {
      const beside = opening.filter(({ request }) => request === member.request);
      const siblings = beside.filter((other) => recordOf(other) === recordOf(member));
      return beside.length === 0 || (member.isLeaf && beside.every(({ isLeaf }) => isLeaf) && siblings.length < 4);
    };
    const opening = openings.find(hasPlace);
    if (opening) opening.push(member);
    else openings.push([member]);
  }
  return openings;
}

function withNull(value: unknown, [name, ...deeper]: string[]): unknown {
  if (name === undefined) return null;
  if (Array.isArray(value)) return value.map((entry) => withNull(entry, deeper));
  return isRecord(value) && name in value ? { ...value, [name]: withNull(value[name], deeper) } : value;
}

/** From now on these members are null in the back end's answers, and what else they hold is noted in `seen`. */
function answerWithNull(nulls: Member[], seen: Map<string, Member>) {
  const ask = globalThis.fetch;
  let asked = 0;
  let answered = 0;
  globalThis.fetch = async (address, init) => {
    asked++;
    try {
      const response = await ask(address, init);
      const { pathname } = new URL(String(address));
      const request = `${init?.method ?? 'GET'} ${pathname}`;
      const text = await response.text();
      const isReport = pathname.startsWith('/outside');
      if (isReport || !/^[[{]/.test(text)) return new Response(text || null, response);
      const answer: unknown = JSON.parse(text);
      for (const member of membersOf(request, answer)) seen.set(nameOf(member), member);
      const ofAnswer = nulls.filter((member) => member.request === request);
      return Response.json(
        ofAnswer.reduce((changed, { path }) => withNull(changed, path), answer),
        response,
      );
    } finally {
      answered++;
    }
  };
  /** Ends when nothing was asked for a while. */
  return async () => {
    for (let before = -1; before !== asked || answered !== asked; ) {
      before = asked;
      await act(() => delay(20));
    }
  };
}

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** Tells every view its size, as a phone does: some pages draw more only then. */
function layOut(drawn: Drawn) {
  if (Array.isArray(drawn)) return drawn.forEach(layOut);
  if (!drawn || typeof drawn === 'string') return;
  drawn.props.onLayout?.({ nativeEvent: { layout: { x: 0, y: 0, width: 375, height: 400 } }, persist() {} });
  drawn.children?.forEach(layOut);
}

async function fallsOf(name: RouteName, Page: ComponentType<object>, params?: object): Promise<string[]> {
  const members = new Map<string, Member>();
  const falls: string[] = [];
  const Guarded = (props: object) => (
    <FaultGuard>
      <Page {...props} />
    </FaultGuard>
  );

  /** What fell, if anything did. */
  async function open(nulls: Member[]): Promise<string | undefined> {
    await Promise.all([Utility.clearMultipleValues(storageKeys), Utility.clearSecureValues(storageKeys)]);
    const backEnd = localBackEnd();
    await backEnd.control({
      customer: { 'thandi@example.com': { cart: [['100001', 2]], medicationCart: [['300004', 1]] } },
    });
    await signIn('thandi');
    const rest = answerWithNull(nulls, members);
    // React reports there what any guard has caught.
    const reports = jest.spyOn(console, 'error').mockImplementation(() => {});
    await renderPage(name, Guarded, params as never);
    await rest();
    await act(async () => layOut(screen.toJSON()));
    await rest();
    const fault = reports.mock.calls.flat().find((value) => value instanceof Error);
    const [odd] = screen.queryAllByText(/\b(null|undefined|NaN)\b/);
    reports.mockRestore();
    const fall = fault?.message ?? (odd && `It says "${[odd.props.children].flat().join('')}"`);
    screen.unmount();
    return fall;
  }

  const fall = await open([]);
  if (fall) return [fall];
  if (members.size === 0) throw new Error(`${name} reads nothing`);
  for (const opening of openingsFor([...members.values()])) {
    if (!(await open(opening))) continue;
    for (const member of opening) {
      const message = await open([member]);
      if (message) falls.push(`${nameOf(member)}: ${message}`);
    }
  }
  return falls;
}

/**
 * Tests the pages of an area, named with their parameters: each is opened once for every member of the answers that it
 * gets from the local back end, with that member `null`, and neither the page nor a part of it may fall.
 *
 *     standWithNulls(listsPages, { MyListPage: undefined, MyFavoritesPage: { listName: 'Favourites' } });
 */
export function standWithNulls<Table extends PageTable>(
  table: Table,
  pages: { [Name in keyof Table & RouteName]?: Routes[Name] },
) {
  const cases = Object.entries(pages) as [RouteName & keyof Table, object | undefined][];
  test.each(cases)('%s stands whatever is null in its answers', async (name, params) => {
    const Page = (await table[name]?.()) as ComponentType<object>;
    expect(await fallsOf(name, Page, params)).toEqual([]);
  });
}
