import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from './Text';
import { Touchable } from './Touchable';

let moment = 1_000_000;

test.each([
  ['what came under the finger', 'Diane', 200, 0, []],
  ['a row elsewhere', 'Diane', 200, 90, ['Diane']],
  ['it on purpose', 'Diane', 700, 0, ['Diane']],
  ['the same again', 'Jean', 200, 0, ['Jean']],
])('after a press on Jean, a second one hits %s', (_what, name, later, below, pressed) => {
  const hit: string[] = [];
  const row = (who: string) => (
    <Touchable key={who} label={null} onPress={() => hit.push(who)}>
      <Text>{who}</Text>
    </Touchable>
  );
  render(
    <>
      {row('Jean')}
      {row('Diane')}
    </>,
  );
  const clock = jest.spyOn(Date, 'now').mockReturnValue((moment += 10_000));
  const tap = (who: string, pageY: number) =>
    fireEvent.press(screen.getByText(who), { nativeEvent: { pageX: 100, pageY } });
  tap('Jean', 300);
  hit.length = 0;
  clock.mockReturnValue(moment + later);
  tap(name, 300 + below);
  expect(hit).toEqual(pressed);
  clock.mockRestore();
});
