import { ThemeProvider } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { colorThemes } from '../colorThemes';
import { Indicator, type IndicatorProps } from './Indicator';

test.each<[IndicatorProps, number, number]>([
  [{}, 0, 3],
  [{ activeIndex: 9 }, 3, 3],
  [{ activeIndex: 3, stepperFour: true }, 3, 4],
  [{ activeIndex: 1, stepperDouble: true, stepperFour: true, stepperRefill: true, stepperRefillCount: 5 }, 1, 2],
  [{ activeIndex: 2, stepperRefill: true, stepperRefillCount: 3 }, 2, 3],
  [{ activeIndex: 2, stepperRefill: true }, 0, 0],
])('%j: %i lit of %i', (props, lit, count) => {
  render(
    <ThemeProvider value={colorThemes.lightModeColor}>
      <Indicator {...props} activeColor="lit" />
    </ThemeProvider>,
  );
  const segments = screen.getByRole('progressbar').children as ReactTestInstance[];
  expect(segments).toHaveLength(count);
  expect(segments.filter(({ props: { style } }) => style.backgroundColor === 'lit')).toHaveLength(lit);
});
