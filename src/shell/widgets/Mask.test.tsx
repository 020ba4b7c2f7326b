import { fireEvent, render, screen } from '@testing-library/react-native';
import { Mask } from './Mask';

test('the second half of the double tap that opened a sheet does not close it; a later press does', async () => {
  const clock = jest.spyOn(performance, 'now').mockReturnValue(1000);
  const close = jest.fn();
  await render(<Mask onPress={close} />);
  const press = () => fireEvent.press(screen.root?.children[0] as NonNullable<typeof screen.root>);

  clock.mockReturnValue(1150);
  await press();
  expect(close).not.toHaveBeenCalled();
  clock.mockReturnValue(1500);
  await press();
  expect(close).toHaveBeenCalledTimes(1);
});
