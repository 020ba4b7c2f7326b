import { act, fireEvent, screen } from '@testing-library/react-native';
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
type Member = { request: string; path: string[] };

type RouteName = keyof Routes & string;

jest.setTimeout(300_000); // a page is opened some hundred times

const storageKeys = Object.values(dBConstants) as StorageKey[];

function membersOf(value: unknown, path: string[] = []): string[][] {
  const inside = Array.isArray(value)
    ? value.flatMap((entry) => membersOf(entry, [...path, '*']))
    : isRecord(value)
      ? Object.entries(value).flatMap(([name, member]) => membersOf(member, [...path, name]))
      : [];
  return path.length > 0 ? [path, ...inside] : inside;
}

function withNull(value: unknown, [name, ...deeper]: string[]): unknown {
  if (name === undefined) return null;
  if (Array.isArray(value)) return value.map((entry) => withNull(entry, deeper));
  return isRecord(value) && name in value ? { ...value, [name]: withNull(value[name], deeper) } : value;
}

/** From now on the member is null in the back end's answers; without one, what they hold is noted in `seen`. */
function answerWithNull(seen: Map<string, Member>, member?: Member) {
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
      if (!member) for (const path of membersOf(answer)) seen.set(`${request} ${path.join('.')}`, { request, path });
      return Response.json(member?.request === request ? withNull(answer, member.path) : answer, response);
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

/** Tells every view its size, as a phone does: some pages draw more only then. */
function layOut() {
  const nativeEvent = { layout: { x: 0, y: 0, width: 375, height: 400 } };
  for (const view of screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.onLayout)) {
    fireEvent(view, 'layout', { nativeEvent });
  }
}

async function fallsOf(name: RouteName, Page: ComponentType<object>, params?: object): Promise<string[]> {
  const members = new Map<string, Member>();
  const falls: string[] = [];
  const Guarded = (props: object) => (
    <FaultGuard>
      <Page {...props} />
    </FaultGuard>
  );

  async function open(about: string, member?: Member) {
    await Promise.all([Utility.clearMultipleValues(storageKeys), Utility.clearSecureValues(storageKeys)]);
    localBackEnd();
    await signIn('thandi');
    const rest = answerWithNull(members, member);
    // React reports there what any guard has caught.
    const reports = jest.spyOn(console, 'error').mockImplementation(() => {});
    await renderPage(name, Guarded, params as never);
    await rest();
    layOut();
    await rest();
    const fault = reports.mock.calls.flat().find((value) => value instanceof Error);
    reports.mockRestore();
    if (fault) falls.push(`${about}: ${fault.message}`);
    screen.unmount();
  }

  await open('as it is');
  if (members.size === 0) throw new Error(`${name} reads nothing`);
  for (const [about, member] of members) await open(about, member);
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
