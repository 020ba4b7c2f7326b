import { localBackEnd } from '../../test/backEnd';
import { marketing } from '../platform/marketing';
import { marketingInbox } from './marketingInbox';

test('the inbox is that of the customer who is signed in now', async () => {
  const backEnd = localBackEnd();
  expect(await marketingInbox.getInboxMessage()).toEqual([]);

  marketing.setContactKey('P1001');
  expect(await marketingInbox.getMessageCount()).toBe(8);
  const [unread] = await marketingInbox.getUnReadMessages();
  await marketingInbox.setMessageRead(unread.id);
  expect(await marketingInbox.getUnreadMessageCount()).toBe(0);
  await marketingInbox.refreshMessages();
  expect(await marketingInbox.getUnreadMessageCount()).toBe(0);

  marketing.setContactKey('P1002');
  await backEnd.control({ answer: { path: '/outside/inbox', status: 500, json: {} } });
  await expect(marketingInbox.getInboxMessage()).rejects.toThrow();
  expect(await marketingInbox.getMessageCount()).toBe(1); // asked again

  marketing.setContactKey('');
  expect(await marketingInbox.getMessageCount()).toBe(0);
});

test('a message that is null costs the customer no other', async () => {
  const backEnd = localBackEnd();
  marketing.setContactKey('P1003');
  await backEnd.control({ answer: { path: '/outside/inbox', json: [null, { id: 'm1', read: null }] } });
  expect(await marketingInbox.getUnreadMessageCount()).toBe(1);
});
