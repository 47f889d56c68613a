import { render, screen } from '@testing-library/react-native';

import { colors } from '@/design/v1';

import { Meter } from './Meter';

test.each([
  [-5, '-5%', colors.warningInk],
  [49.6, '50%', colors.warningInk],
  [50, '50%', colors.accent],
  [80, '80%', colors.successInk],
])('a meter at %d reads %s in the colour of the unrounded figure', (percent, text, color) => {
  render(<Meter percent={percent} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});
