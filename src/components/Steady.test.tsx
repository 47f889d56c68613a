import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Steady } from './Steady';

const wait = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

test.each([
  ['another one comes above it', ['cook', 'mason'], 100],
  ['all of them are moved', ['mason'], 240],
])('a row takes no touches while nobody can have seen that %s', async (_what, rows, top) => {
  const pressed: string[] = [];
  const list = (names: string[]) => (
    <Steady>
      {names.map((name) => (
        <Text key={name} onPress={() => pressed.push(name)}>
          {name}
        </Text>
      ))}
    </Steady>
  );
  const drawnAt = (y: number) =>
    fireEvent(screen.getByText('mason'), 'layout', { nativeEvent: { layout: { y } } });
  const press = () => fireEvent.press(screen.getByText('mason'));
  const { rerender } = render(list(['mason']));
  drawnAt(100);
  press();
  await wait(850);

  rerender(list(rows));
  drawnAt(top);
  press();
  expect(pressed).toEqual(['mason']);
  await wait(850);
  press();
  expect(pressed).toEqual(['mason', 'mason']);
});
