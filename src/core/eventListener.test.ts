import { backEndAnswers } from '../../test/backEnd';
import { clearLogoutCache } from './cacheGroups';
import type { CampaignTarget } from './dBConstants';
import { eventListener } from './eventListener';
import { Utility } from './Utility';

const soon = () => new Promise((resolve) => setTimeout(resolve, 20));

test('content reaches the newest handler of its target, and goes when the customer signs out', async () => {
  const banner = 'home-banner' as CampaignTarget;
  const sent = backEndAnswers({ 'GET /outside/campaigns': { titleText: 'For you' } });
  eventListener.setUserId(7);
  const former = jest.fn();
  eventListener.setCampaignHandler(banner, former);
  eventListener.setCampaignHandler(banner, (content) => Utility.setJsonValue(banner, content, 6));
  await soon();
  expect(sent[0].request).toBe('GET /outside/campaigns');
  expect(former).not.toHaveBeenCalled();
  expect(await Utility.getJsonValue(banner)).toEqual({ titleText: 'For you' });

  await clearLogoutCache();
  expect(await Utility.getJsonValue(banner)).toBeNull();
});

test('after the listening has ended no content arrives', async () => {
  backEndAnswers({ 'GET /outside/campaigns': { titleText: 'For you' } });
  const handler = jest.fn();
  eventListener.setCampaignHandler('late', handler);
  eventListener.removeAllListeners('InteractionStudioCampaignHandler');
  await soon();
  expect(handler).not.toHaveBeenCalled();
});
