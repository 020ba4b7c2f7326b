/*
 * Plays a pharmacist who answers each new message at once with the next of a few set texts.
 * Conversations are kept in memory by identifier and cleared on start; a read gives the whole
 * list, or an empty one for an unknown identifier.
 */
import { type BackEnd, fieldsOf, Refusal, textOf } from './backEnd';

type Message = { id: string; text: string; from?: string };

const answers = [
  'Hello, this is Lindiwe, your Halwen pharmacist. Thank you for your message. How old is the person it is about?',
  'Thank you. Is there any other medicine that they take, or an allergy that I should know of?',
  'I will look into it and write to you here. If it gets worse, please call 10177 or see a doctor.',
];

/** The pharmacists' chat. Each conversation lies under an identifier that only its phone knows. */
export function chat(backEnd: BackEnd) {
  const { routes } = backEnd;
  const conversations = new Map<string, Message[]>();
  backEnd.onStart(() => conversations.clear());

  routes.get('/outside/chat/:id', (context) => context.json(conversations.get(context.req.param('id')) ?? []));

  routes.post('/outside/chat/:id', (context) => {
    const fields = fieldsOf(context);
    const message = { id: textOf(fields.id), text: textOf(fields.text) };
    if (!message.id || !message.text) throw new Refusal(400, 'ValidationError', 'A message needs id and text');
    const said = conversations.get(context.req.param('id')) ?? [];
    // A message sent again under the same id adds nothing and still gets ok, so a phone may repeat
    // it.
    if (!said.some(({ id }) => id === message.id)) {
      // Each message is stored with its answer, so half the length counts the earlier rounds: 0,
      // 1, 2, and from then on the last text repeats.
      const text = answers[Math.min(said.length / 2, answers.length - 1)];
      said.push(message, { id: `${message.id}-answer`, text, from: 'Lindiwe' });
      conversations.set(context.req.param('id'), said);
    }
    return context.json({ ok: true });
  });
}
