import { createContext, runInContext, type Script } from 'node:vm';

/** What is newer than the language that the phones' engine speaks; `lib` in tsconfig.json says the same to the types. */
const takeAwayWhatIsNewer = `
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  for (const owner of [Object, Map]) delete owner.groupBy;
  for (const name of Object.getOwnPropertyNames(Set.prototype)) {
    if (/^is|union|intersection|ifference/.test(name)) delete Set.prototype[name];
  }
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  for (const name of Object.getOwnPropertyNames(iterators)) if (name !== 'constructor') delete iterators[name];
  delete globalThis.Iterator;
  delete Array.fromAsync;
  delete Promise.withResolvers;
`;

/** It reads "1985-03-12" and what \`String(date)\` gives, but no "12 March 1985". */
const readFewerDates = `{
  const isRead = (text) => /^\\d{4}(-|$)|^[A-Z][a-z]{2},? /.test(text);
  const { parse } = Date;
  Date.parse = (text) => (isRead(String(text)) ? parse(text) : NaN);
  globalThis.Date = new Proxy(Date, {
    construct: (target, given, newTarget) => {
      const isUnread = given.length === 1 && typeof given[0] === 'string' && !isRead(given[0]);
      return Reflect.construct(target, isUnread ? [NaN] : given, newTarget);
    },
  });
}`;

type Callback = (...given: unknown[]) => unknown;

/**
 * An engine as the app finds it on a phone: the bare language without a browser and without Node, and the few functions
 * that React Native's own native code adds.
 */
export class Engine {
  // biome-ignore lint/suspicious/noExplicitAny: the app's globals have no types
  readonly globals: Record<string, any> = createContext({});
  private isRunning = true;

  constructor() {
    runInContext(takeAwayWhatIsNewer + readFewerDates, this.globals);
    const frame = (callback: Callback) => this.later(setTimeout, callback, 16, Date.now());
    Object.assign(this.globals, {
      global: runInContext('globalThis', this.globals),
      atob,
      btoa,
      TextEncoder,
      setTimeout: (callback: Callback, ...rest: unknown[]) => this.later(setTimeout, callback, ...rest),
      setInterval: (callback: Callback, ...rest: unknown[]) => this.later(setInterval, callback, ...rest),
      setImmediate: (callback: Callback, ...rest: unknown[]) => this.later(setImmediate, callback, ...rest),
      requestAnimationFrame: frame,
      clearTimeout,
      clearInterval,
      clearImmediate,
      cancelAnimationFrame: clearTimeout,
      nativePerformanceNow: () => performance.now(),
      nativeRuntimeScheduler: this.scheduler,
      HermesInternal: { hasPromise: () => true, useEngineQueue: () => true, getRuntimeProperties: () => ({}) },
    });
  }

  run(bundle: Script) {
    this.guard(() => bundle.runInContext(this.globals));
  }

  /** Timers and requests of the app that are still to come do nothing any more. */
  stop() {
    this.isRunning = false;
  }

  /** Runs the app's code. What nobody catches there reaches the app's own last handler, as on a phone. */
  guard(callback: Callback, ...given: unknown[]) {
    if (!this.isRunning) return;
    try {
      return callback(...given);
    } catch (error) {
      if (!this.globals.ErrorUtils) throw error;
      this.globals.ErrorUtils.reportFatalError(error);
    }
  }

  private later(start: (callback: () => void, time?: number) => unknown, callback: Callback, ...rest: unknown[]) {
    const [time, ...given] = start === setImmediate ? [0, ...rest] : rest;
    return start(() => this.guard(callback, ...given), Number(time ?? 0));
  }

  private readonly scheduler = {
    unstable_scheduleCallback: (_priority: number, callback: Callback) => {
      const task = { isCancelled: false };
      const work = (next: unknown) => {
        if (typeof next === 'function') setImmediate(() => task.isCancelled || work(this.guard(() => next(false))));
      };
      work(callback);
      return task;
    },
    unstable_cancelCallback: (task: { isCancelled: boolean }) => {
      task.isCancelled = true;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => {},
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
