import { fireEvent, render, screen } from '@testing-library/react-native';

import { StarRating as CurrentStarRating } from '../StarRating';
import * as designV1 from '.';

const { colors } = designV1;

test.each([
  [0, 0],
  [2.5, 3],
  [4.49, 4],
  [4.6, 5],
  [7, 5],
])('a score of %d fills %d stars and is read as it is', (value, filled) => {
  render(<designV1.StarRating value={value} />);
  const stars = screen.getByRole('image', { name: `${value} out of 5 stars` });
  expect(stars.findAllByProps({ name: 'star-solid', color: colors.warning })).toHaveLength(filled);
});

test('each star of a rating that is asked for says what it is and sets the score', () => {
  const rate = jest.fn();
  render(<CurrentStarRating value={2} onChange={rate} accessibilityLabel="Quality" />);
  screen.getByRole('button', { name: 'Quality: 1 star', selected: true });
  fireEvent.press(screen.getByRole('button', { name: 'Quality: 3 stars', selected: false }));
  expect(rate).toHaveBeenCalledWith(3);
});

test.each([
  [-1, 5, 0],
  [2, 3, 67],
  [9, 3, 100],
  [0, 0, 0],
])('%d of %d steps are %d % of the way', (step, total, now) => {
  render(<designV1.StepProgress step={step} total={total} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ min: 0, max: 100, now });
  screen.getByText(`${step} / ${total}`);
});

test('removing a chip does not press it', () => {
  const [press, remove] = [jest.fn(), jest.fn()];
  render(<designV1.Chip label="Wiring" selected onPress={press} onRemove={remove} />);
  fireEvent.press(screen.getByRole('button', { name: 'Remove Wiring' }));
  expect([press.mock.calls.length, remove.mock.calls.length]).toEqual([0, 1]);
  fireEvent.press(screen.getByRole('button', { name: 'Wiring', selected: true }));
  expect(press).toHaveBeenCalledTimes(1);
});

test('a form tells what is wrong under its own words or their number, and nothing while all is well', () => {
  render(<designV1.FormErrorSummary errors={['District is required.']} />);
  screen.getByText('Please fix 1 field before continuing.');
  screen.rerender(<designV1.FormErrorSummary errors={['District is required.']} message="Not sent" />);
  screen.getByText('Not sent');
  screen.getByText('• District is required.');
  screen.rerender(<designV1.FormErrorSummary errors={[]} />);
  expect(screen.toJSON()).toBeNull();
});
