import { parcelState, parcelSteps } from './parcelSteps';

const courier = 'Standard Courier';

test.each([
  [undefined, courier, 'Processing', []],
  [{ isDelivered: true }, courier, 'Delivered', ['Processing', 'On its way', 'Delivered']],
  [{ isDelivered: true }, 'Click and Collect', 'Collected', ['Processing', 'Ready for collection', 'Collected']],
  [{ isDispatched: true, isOutOnDelivery: true }, courier, 'On its way', ['Processing', 'Dispatched', 'On its way']],
  [{ isOutOnDelivery: true }, 'standard courier', 'Ready', ['Processing', 'Ready for collection']],
])('%j by "%s"', (progress, method, state, reached) => {
  expect(parcelState(progress, method)).toBe(state);
  const steps = parcelSteps(progress, method);
  expect(steps.filter(({ isReached }) => isReached).map(({ name }) => name)).toEqual(reached);
});

test('a step without a date shows the next one that is known', () => {
  const dates = { dispatchedDate: '', processingDate: '', outOnDeliveryDate: '14 Feb 25', deliveredDate: '15 Feb 25' };
  expect(parcelSteps(dates).map(({ date }) => date)).toEqual(['14 Feb 25', '14 Feb 25', '14 Feb 25', '15 Feb 25']);
});
