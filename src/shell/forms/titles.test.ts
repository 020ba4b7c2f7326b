import { backEndAnswers } from '../../../test/backEnd';
import { getTitleData } from './titles';

test('titles are asked for until some come, and then kept', async () => {
  const request = 'GET /rest/v2/halwen/titles';
  const answers: Record<string, unknown> = { [request]: { errors: [] } };
  const sent = backEndAnswers(answers);

  expect(await getTitleData()).toEqual([]);
  answers[request] = { titles: [{ name: 'Dr' }] };
  expect(await getTitleData()).toEqual([{ name: 'Dr' }]);
  expect(await getTitleData()).toEqual([{ name: 'Dr' }]);

  expect(sent).toHaveLength(2);
});
