import { askOutside, report } from './outside';

type Operation =
  | 'addToCart'
  | 'favorite'
  | 'purchase'
  | 'setUserAttribute'
  | 'start'
  | 'trackAction'
  | 'trackClickThrough'
  | 'trackDismissal'
  | 'trackImpression'
  | 'viewCategory'
  | 'viewItem';

let person = '';

export const personalisation = {
  setUserId(id: string) {
    person = id;
    report('personalisation', 'setUserId', { id });
  },

  tell(operation: Operation, data: object) {
    report('personalisation', operation, data);
  },

  /** The content chosen for the person and the target; null when there is none. */
  async campaign(target: string): Promise<object | null> {
    const asked = person;
    report('personalisation', 'setCampaignHandler', { target });
    const query = `person=${encodeURIComponent(asked)}&target=${encodeURIComponent(target)}`;
    const content = await askOutside<object>(`/campaigns?${query}`);
    return asked === person ? content : null;
  },
};
