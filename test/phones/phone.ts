import type { Script } from 'node:vm';
import { createBackEnd } from '../../back-end/app';
import type { LoggedRequest } from '../../back-end/controls';
import { Hardware, type System } from './hardware';
import type { Size } from './layout';
import { inSight, isControl, isField, nameOf, touchedAt, contentOf } from './sight';
import type { Frame, View } from './views';

const patience = 20_000;

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

export type PhoneOptions = {
  system: System;
  /** The app's release (scripts/setUp.mjs). */
  bundle: Script;
  size: Size;
  /** What opens the app, when it isn't its own sign. */
  link?: string;
};

/** A phone with the app's release on it and a back end of its own, used as its customer would use it. */
export class Phone {
  hardware: Hardware;
  private readonly backEnd = createBackEnd();

  private constructor(private readonly options: PhoneOptions) {
    this.hardware = this.made(options.link);
  }

  static async start(options: PhoneOptions) {
    const phone = new Phone(options);
    await phone.hardware.start(options.bundle);
    return phone;
  }

  /** The phone ends the app, whatever it is doing, and its customer opens it again. */
  async restart() {
    const before = this.hardware;
    before.close('It was ended');
    this.hardware = this.made();
    for (const [name, value] of before.store) this.hardware.store.set(name, value);
    for (const [name, value] of before.secrets) this.hardware.secrets.set(name, value);
    await this.hardware.start(this.options.bundle);
  }

  private made(link?: string) {
    const { system, size } = this.options;
    return new Hardware(system, size, async (address, init) => this.backEnd.request(address, init), link);
  }

  get system() {
    return this.hardware.system;
  }

  /** Waits until a text, or something of that name, is in sight. */
  see = async (name: string | RegExp) => void (await this.wait(() => this.find(name), `${name} doesn't show`));

  /** Waits until nothing in sight has that name any more. */
  seeNoMore = async (name: string | RegExp) => void (await this.wait(() => !this.find(name), `${name} still shows`));

  /** Presses a control of that name where it shows. One below the screen's end is scrolled into sight first. */
  press = (name: string | RegExp) => this.drag(name, 0);

  /** Puts a finger on a control, moves it so far to the right or, below 0, to the left, and lets go. */
  async drag(name: string | RegExp, distance: number) {
    await pause(400); // as a person does: a window that is just closing still takes the touches
    return this.touch(name, isControl, distance);
  }

  private async touch(name: string | RegExp, isWanted: (view: View) => boolean, distance = 0) {
    const { target, x, y } = await this.wait(() => this.reach(name, isWanted), `No control ${name} can be pressed`);
    const touch = { identifier: 0, pageX: x, pageY: y, locationX: x, locationY: y, target: target.tag, timestamp: 0 };
    this.tell(target, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    for (const part of distance ? [0.5, 1] : []) {
      const moved = { ...touch, pageX: x + distance * part, timestamp: 200 * part };
      this.tell(target, 'topTouchMove', { ...moved, touches: [moved], changedTouches: [moved] });
    }
    const end = { ...touch, pageX: x + distance, timestamp: distance && 210 };
    this.tell(target, 'topTouchEnd', { ...end, touches: [], changedTouches: [end] });
    if (!distance) this.run(() => this.hardware.keyboard.focus(target));
  }

  /** Moves the longest list or page in sight up, to show so much more of it. */
  async scroll(distance: number) {
    const { views } = this.hardware;
    const length = ({ children: [content] }: View) => content?.place?.height ?? 0;
    const pages = inSight(views.roots).filter(({ name }) => name === 'RCTScrollView');
    const [longest] = pages.sort((one, other) => length(other) - length(one));
    if (longest) this.run(() => views.scroll(longest, 0, (views.scrolled.get(longest.tag)?.y ?? 0) + distance));
    await pause(500);
  }

  /** Types into the field of that label, in place of what stands there. The keyboard must leave the field in sight. */
  async type(label: string, text: string) {
    const { keyboard } = this.hardware;
    if (!this.find(label, keyboard.isFor)) await this.touch(label, isField);
    const inClear = () => this.aboveKeyboard(this.find(label, keyboard.isFor));
    const field = await this.wait(inClear, `The keyboard covers ${label}`);
    this.tell(field, 'topChange', { text, eventCount: 1 });
  }

  /** Presses the keyboard's return key. */
  enter = () => this.run(() => this.hardware.keyboard.enter());

  /** Turns the picker that is open to a date; Android's is a whole dialog, which this confirms. */
  async pickDate(date: Date) {
    const picked = { timestamp: date.getTime(), utcOffset: -date.getTimezoneOffset() };
    if (this.system === 'android') {
      const answer = await this.wait(() => this.hardware.answerDateDialog, 'No date dialog is open');
      answer({ action: 'dateSetAction', ...picked });
    } else {
      const isPicker = ({ name }: View) => name === 'RNDateTimePicker';
      const inView = () => inSight(this.hardware.views.roots).find(isPicker);
      this.tell(await this.wait(inView, 'No date picker shows'), 'topChange', picked);
    }
  }

  /** Android's Back, which closes the keyboard first; an iPhone has only the app's own. */
  back() {
    const { keyboard } = this.hardware;
    if (keyboard.isUp) this.run(() => keyboard.leave());
    else this.hardware.happens('hardwareBackPress');
  }

  /** Waits until the phone has closed the app, and says why. */
  closes = () => this.wait(() => this.hardware.closed, 'The app stays open');

  /** Another app opens a link. */
  follow = (url: string) => this.hardware.happens('url', { url });

  /** Signs a customer of the seeds in, by first name, through the real screens. The phone then shows the home tab. */
  async signIn(firstName: string) {
    await this.press('Sign in');
    await this.type('Email/Perkline/Cell Phone', `${firstName}@example.com`);
    await this.press('Continue');
    await this.type('Password', firstName === 'thandi' ? 'Rooibos&1=+a' : 'Perkline#1');
    await this.press('Sign in');
    await this.see('Welcome back,');
  }

  /** Sets the back end up, or makes its next answers fail, be late or differ (back-end/README.md). */
  control = (body: object) => this.ask('/control', { method: 'POST', body: JSON.stringify(body) });

  /** The requests that arrived, in order; `path` is their end, with "*" for any characters. */
  requests = (path = '*') => this.ask<LoggedRequest[]>(`/control/requests?path=${encodeURIComponent(path)}`);

  async ask<T>(path: string, init?: RequestInit): Promise<T> {
    const answer = await this.backEnd.request(path, init);
    if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
    return answer.json() as T;
  }

  /** Waits for something to come true, or to be found, and says after a while what didn't. */
  async wait<T>(check: () => T | undefined | false, complaint: string): Promise<T> {
    for (const end = Date.now() + patience; Date.now() < end; await pause(20)) {
      const found = check();
      if (found) return found;
      if (this.hardware.closed) break;
    }
    const { closed } = this.hardware;
    throw new Error(
      closed ? `The app was closed: ${closed}` : `${complaint}. The phone shows: ${this.texts().join(' | ')}`,
    );
  }

  /** Does something within the app, whose errors then reach the app's own last handler. */
  run = (action: () => void) => this.hardware.engine.guard(action);

  private texts() {
    const said = inSight(this.hardware.views.roots).filter(
      (view) => view.name === 'RCTText' || view.props.accessibilityLabel,
    );
    return said.map((view) => [nameOf(view), contentOf(view)].filter(Boolean).join(': ')).reverse();
  }

  private find(name: string | RegExp, isWanted: (view: View) => boolean = () => true) {
    const isMeant = (text: string) => (typeof name === 'string' ? text === name : name.test(text));
    return inSight(this.hardware.views.roots).find(
      (view) => isWanted(view) && (isMeant(nameOf(view)) || isMeant(contentOf(view))),
    );
  }

  /** The field, if it stands above the keyboard, or the phone itself moves it there. */
  private aboveKeyboard(field?: View) {
    const { keyboard, views } = this.hardware;
    this.hardware.draw();
    if (!field?.frame || !keyboard.isUp) return undefined;
    if (field.frame.top >= 0 && field.frame.top + field.frame.height <= keyboard.top) return field;
    // Android moves it into what the app has left of a page, an iPhone where the app leaves that to the phone.
    const movable = ({ tag }: View) => this.system === 'android' || views.insets.has(tag);
    this.scrollTo(field.frame, views.pathTo(field).filter(isScrolling).filter(movable));
    return undefined;
  }

  private tell(view: View, event: string, payload: object) {
    this.run(() => this.hardware.views.tell(view, event, { target: view.tag, ...payload }));
  }

  /** The point at which a finger reaches the control, and the view that it touches there. */
  private reach(name: string | RegExp, isWanted: (view: View) => boolean) {
    this.hardware.draw();
    const { keyboard, views } = this.hardware;
    const control = this.find(name, isWanted);
    if (!control?.frame) return undefined;
    const { x, y } = middleOf(control.frame);
    const path = y < keyboard.top ? touchedAt(x, y, views.roots) : [];
    const target = path.at(-1);
    if (target && path.includes(control)) return { target, x, y };
    const around = views.pathTo(control).filter(isScrolling);
    // Some pages close the keyboard when a finger moves them: an iPhone sees to that itself, on Android the app does.
    for (const view of around) this.tell(view, 'topScrollBeginDrag', {});
    if (around.some(({ props }) => props.keyboardDismissMode === 'on-drag')) this.run(() => keyboard.leave());
    this.scrollTo(control.frame, around, keyboard.top);
    return undefined;
  }

  /** Moves what scrolls around a frame until that stands in its middle, or in the middle of what lies above `end`. */
  private scrollTo(frame: Frame, path: View[], end = Number.POSITIVE_INFINITY) {
    const { views } = this.hardware;
    for (const view of path) {
      if (!view.frame) continue;
      const { x, y } = views.scrolled.get(view.tag) ?? { x: 0, y: 0 };
      const height = Math.min(view.frame.height - (views.insets.get(view.tag) ?? 0), end - view.frame.top);
      const clear = middleOf({ ...view.frame, height });
      const wanted = middleOf(frame);
      views.scroll(view, x + wanted.x - clear.x, y + wanted.y - clear.y);
    }
  }
}

const isScrolling = ({ name }: View) => /ScrollView$/.test(name);

const middleOf = ({ left, top, width, height }: Frame) => ({ x: left + width / 2, y: top + height / 2 });
