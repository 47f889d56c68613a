import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Button } from './Button';
import { Chip } from './Chip';
import { ErrorState } from './ErrorState';
import { FilterChip } from './FilterChip';
import { Flag, hasFlag } from './Flag';
import { Input } from './Input';
import { NumberStepper } from './NumberStepper';
import { PillButton } from './PillButton';
import { Slider } from './Slider';
import { colors } from './tokens';
import { WhileSending } from './WhileSending';

test('a loading button takes no presses and says that it is busy', () => {
  const press = jest.fn();
  render(
    <View>
      <Button label="Save" loading onPress={press} />
      <PillButton label="Send" loading onPress={press} />
    </View>,
  );
  for (const name of ['Save', 'Send']) {
    const button = screen.getByRole('button', { name, busy: true, disabled: true });
    fireEvent.press(button);
    expect(button).toHaveStyle({ opacity: 0.5 });
  }
  expect(press).not.toHaveBeenCalled();
  expect(screen.queryByText('Save')).toBeNull();
  screen.getByText('Send');
});

test.each([
  [{ value: 10, step: 5, max: 12 }, 'Increase', 12],
  [{ value: 12, step: 5, max: 12 }, 'Decrease', 7],
  [{ value: 25, max: 20 }, 'Decrease', 20],
  [{ value: 20, max: 20 }, 'Increase', undefined],
  [{ value: 0 }, 'Decrease', undefined],
])('a stepper with %j answers %s with %p', (stepper, name, result) => {
  const change = jest.fn();
  render(<NumberStepper {...stepper} onChange={change} accessibilityLabel="Team size" />);
  screen.getByRole('spinbutton', { name: 'Team size', value: { text: String(stepper.value) } });
  fireEvent.press(screen.getByRole('button', { name }));
  expect(change.mock.lastCall?.[0]).toBe(result);
});

test('a slider follows the finger and the actions of assistive technology', () => {
  const change = jest.fn();
  render(<Slider value={99.5} onChange={change} accessibilityLabel="Radius" />);
  const slider = screen.getByRole('adjustable', { name: 'Radius' });
  const touch = (kind: string, locationX: number) => fireEvent(slider, kind, { nativeEvent: { locationX } });
  touch('responderGrant', 150); // not measured yet
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 300 } } });
  touch('responderGrant', 150);
  touch('responderMove', 400);
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(change.mock.calls.flat()).toEqual([50, 100, 100, 98.5]);
});

test('what is being sent takes no changes, from assistive technology neither', () => {
  const change = jest.fn();
  render(
    <WhileSending isPending>
      <FilterChip label="Ladder" onPress={change} />
      <Slider value={5} onChange={change} accessibilityLabel="Radius" />
      <NumberStepper value={5} onChange={change} accessibilityLabel="Team size" />
    </WhileSending>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Ladder', disabled: true }));
  for (const [role, name] of [['adjustable', 'Radius'] as const, ['spinbutton', 'Team size'] as const]) {
    const control = screen.getByRole(role, { name, disabled: true });
    fireEvent(control, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  }
  expect(change).not.toHaveBeenCalled();
});

test('a filled field shows where one types, and an error in place of its hint', () => {
  const focus = jest.fn();
  const field = (error?: string) => (
    <Input variant="filled" label="Telefone" hint="Ten digits" error={error} onFocus={focus} />
  );
  render(field());
  screen.getByText('Ten digits');
  fireEvent(screen.getByLabelText('Telefone'), 'focus');
  expect(focus).toHaveBeenCalled();
  expect(screen.getByText('Telefone')).toHaveStyle({ color: colors.primary });
  screen.rerender(field('Too short'));
  expect(screen.queryByText('Ten digits')).toBeNull();
});

test('chips: the whole of a removable one removes it, and a long count is cut', () => {
  const remove = jest.fn();
  render(
    <>
      <Chip label="Wiring" onRemove={remove} />
      <FilterChip label="All" count={100} />
      <FilterChip label="None" count={0} />
    </>,
  );
  fireEvent.press(screen.getByText('Wiring'));
  expect(remove).toHaveBeenCalledTimes(1);
  screen.getByText('99+');
  expect(screen.queryByText('0')).toBeNull();
});

test('what failed to load can be tried again only where there is a way to', () => {
  const retry = jest.fn();
  render(<ErrorState message="No connection" />);
  screen.getByText('We couldn’t load this');
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<ErrorState retry={retry} />);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(retry).toHaveBeenCalledTimes(1);
});

test('a flag is drawn from its own box, whatever the case of its code; without one the frame stays empty', async () => {
  render(
    <>
      <Flag iso2="bd" height={18} />
      <Flag iso2="ZZ" height={22} />
    </>,
  );
  await act(async () => {});
  const [flag, empty] = screen.getAllByTestId('flag');
  expect(flag).toHaveStyle({ width: 27, height: 18 });
  expect(flag?.findByProps({ minY: 85.333 })).toBeTruthy();
  expect(empty).toHaveStyle({ width: 33 });
  expect(empty?.children).toHaveLength(0);
  expect([hasFlag('rw'), hasFlag('ZZ')]).toEqual([true, false]);
});
