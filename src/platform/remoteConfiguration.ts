import { askOutside } from './outside';

type Values = Record<string, string | number | boolean>;

let defaults: Values = {};
let remote: Values = {};

export const remoteConfiguration = {
  setDefaults(values: Values) {
    defaults = values;
  },

  /** Asks for the values set at the service and puts them in force. */
  async fetchAndActivate() {
    remote = (await askOutside<Values>('/config')) ?? {};
  },

  /** The value set at the service, else the default. The service sends every value as a text. */
  getValue(name: string) {
    const text = String(remote[name] ?? defaults[name] ?? '');
    return {
      asBoolean: () => /^(true|1|yes|on)$/i.test(text),
      asNumber: () => Number(text) || 0,
      asString: () => text,
    };
  },
};
