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
    const { target, x, y } = await this.wait(() => this.reach(name), `No control ${name} can be pressed`);
    const touch = { identifier: 0, pageX: x, pageY: y, locationX: x, locationY: y, target: target.tag, timestamp: 0 };
    this.tell(target, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    for (const part of distance ? [0.5, 1] : []) {
      const moved = { ...touch, pageX: x + distance * part, timestamp: 200 * part };
      this.tell(target, 'topTouchMove', { ...moved, touches: [moved], changedTouches: [moved] });
    }
    const end = { ...touch, pageX: x + distance, timestamp: distance && 210 };
    this.tell(target, 'topTouchEnd', { ...end, touches: [], changedTouches: [end] });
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
    const field = await this.wait(() => this.find(label, isField), `No field ${label} shows`);
    this.tell(field, 'topFocus', {});
    const keyboardTop = await this.moveKeyboard('Show');
    await this.wait(() => this.isAbove(keyboardTop, field.tag), `The keyboard covers ${label}`);
    this.tell(field, 'topChange', { text, eventCount: 1 });
    await this.moveKeyboard('Hide');
  }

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

  /** Android's Back; an iPhone has only the app's own. */
  back = () => this.hardware.happens('hardwareBackPress');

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

  /** Shows or hides the keyboard, and says how far down it leaves the screen free. An iPhone also tells before it moves. */
  private async moveKeyboard(change: 'Show' | 'Hide') {
    const { width, height } = this.hardware.size;
    const taken = change === 'Show' ? Math.round(height * 0.4) : 0;
    const endCoordinates = { screenX: 0, screenY: height - taken, width, height: taken };
    for (const time of this.system === 'ios' ? ['Will', 'Did'] : ['Did']) {
      this.hardware.happens(`keyboard${time}${change}`, { duration: 0, easing: 'keyboard', endCoordinates });
      await pause(50);
    }
    return height - taken;
  }

  /** Whether a field stands above that height, or the phone itself moves it there. */
  private isAbove(height: number, tag: number) {
    const { views } = this.hardware;
    this.hardware.draw();
    const field = views.newest(tag);
    if (!field?.frame) return false;
    if (field.frame.top >= 0 && field.frame.top + field.frame.height <= height) return true;
    const path = views.pathTo(field);
    if (this.system === 'android') this.scrollTo(field.frame, path); // as it does when a page shrinks
    return path.some(({ props }) => props.automaticallyAdjustKeyboardInsets); // an iPhone does so where it is asked to
  }

  private tell(view: View, event: string, payload: object) {
    this.run(() => this.hardware.views.tell(view, event, { target: view.tag, ...payload }));
  }

  /** The point at which a finger reaches the control, and the view that it touches there. */
  private reach(name: string | RegExp) {
    this.hardware.draw();
    const { roots } = this.hardware.views;
    const control = this.find(name, isControl);
    if (!control?.frame) return undefined;
    const { x, y } = middleOf(control.frame);
    const path = touchedAt(x, y, roots);
    const target = path.at(-1);
    if (target && path.includes(control)) return { target, x, y };
    this.scrollTo(control.frame, this.hardware.views.pathTo(control));
    return undefined;
  }

  private scrollTo(frame: Frame, path: View[]) {
    const { views } = this.hardware;
    for (const view of path) {
      if (!view.frame || !/ScrollView$/.test(view.name)) continue;
      const { x, y } = views.scrolled.get(view.tag) ?? { x: 0, y: 0 };
      const [right, down] = [middleOf(frame).x - middleOf(view.frame).x, middleOf(frame).y - middleOf(view.frame).y];
      views.scroll(view, x + right, y + down);
    }
  }
}

const middleOf = ({ left, top, width, height }: Frame) => ({ x: left + width / 2, y: top + height / 2 });
