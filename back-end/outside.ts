/*
 * Plays the surroundings of the app: its configuration, the device, campaigns, an inbox for each
 * contact and a log of reported events. Everything but the campaigns and the Google accounts lives
 * in the shared back end, so a message marked as read or an event pushed here is there for later
 * requests. Whatever can't be found ends in a Refusal.
 */
import { type BackEnd, fieldsOf, Refusal, textOf } from './backEnd';
import { campaigns, googleAccounts } from './seeds/customers';

/** What the phone or other companies provide to the app, and the log of everything reported to them. */
export function outside(backEnd: BackEnd) {
  const { routes } = backEnd;

  const inboxOf = (contact: unknown) => {
    const owner = backEnd.customers.find((customer) => customer.profile.personID === contact);
    if (!owner) throw new Refusal(404, 'UnknownIdentifierError', 'There is no such contact');
    // Hands out the list itself, not a copy, which is why marking a message below changes the
    // customer's record.
    return owner.inbox;
  };

  routes.get('/outside/config', (context) => context.json(backEnd.config));

  routes.get('/outside/device', (context) => context.json({ ...backEnd.device, googleAccounts }));

  routes.get('/outside/campaigns', (context) => {
    const { person = '', target = '' } = context.req.query();
    // The key joins both parameters, so a missing one leaves its side of the slash empty.
    const campaign = campaigns(new URL(context.req.url).origin)[`${person}/${target}`];
    if (!campaign) throw new Refusal(404, 'UnknownIdentifierError', 'There is no such campaign');
    return context.json(campaign);
  });

  routes.get('/outside/inbox', (context) => {
    const { contact, platform } = context.req.query();
    const messages = inboxOf(contact).map((message) => {
      // On ios the keys become a list: { a: '1' } turns into [{ key: 'a', value: '1' }]. The text
      // N is passed on as it is, since Object.entries would split it into characters.
      const isListed = platform === 'ios' && message.keys !== 'N';
      return isListed
        ? { ...message, keys: Object.entries(message.keys).map(([key, value]) => ({ key, value })) }
        : message;
    });
    return context.json(messages);
  });

  routes.post('/outside/inbox/read', (context) => {
    const { contact, id, all } = fieldsOf(context);
    const read = inboxOf(contact).filter((message) => all === true || message.id === id);
    // Reading all of an empty inbox is fine, but an id that matches nothing is refused.
    if (!read.length && all !== true) throw new Refusal(404, 'UnknownIdentifierError', 'There is no such message');
    for (const message of read) message.read = true;
    return context.json({ ok: true });
  });

  routes.post('/outside/events', (context) => {
    const { service, name, data } = fieldsOf(context);
    if (!textOf(service) || !textOf(name)) throw new Refusal(400, 'ValidationError', 'An event needs service and name');
    backEnd.events.push({ service: textOf(service), name: textOf(name), data });
    return context.json({ ok: true });
  });
}
