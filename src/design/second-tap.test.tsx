import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from './Text';
import { Touchable } from './Touchable';

let now = 0;
beforeAll(() => jest.spyOn(performance, 'now').mockImplementation(() => now));
afterAll(() => jest.restoreAllMocks());

const Rows = ({ names, onPress }: { names: string[]; onPress: (name: string) => void }) =>
  names.map((name) => (
    <Touchable key={name} label={null} onPress={() => onPress(name)}>
      <Text>{name}</Text>
    </Touchable>
  ));

test.each([
  ['what came under the finger', ['Jean', 'Diane'], ['Diane'], 'Diane', 550, 0, false],
  ['it on purpose', ['Jean', 'Diane'], ['Diane'], 'Diane', 650, 0, true],
  ['a row elsewhere', ['Jean', 'Diane'], ['Diane'], 'Diane', 100, 90, true],
  ['what moved up as another row went', ['Jean', 'Paul', 'Diane'], ['Jean', 'Diane'], 'Diane', 550, 0, false],
  ['the next screen', ['Jean'], ['Jean', 'Next'], 'Next', 750, 0, false],
  ['the next screen, which was read', ['Jean'], ['Jean', 'Next'], 'Next', 850, 0, true],
  ['the same again', ['Jean', 'Diane'], ['Jean'], 'Jean', 50, 0, true],
])(
  'a press on Jean, a slow answer, then a press hits %s',
  (_what, before, after, name, later, below, works) => {
    const pressed = jest.fn();
    // A busy phone hands a touch over late.
    const tap = (who: string, pageY: number) => {
      const nativeEvent = { pageX: 100, pageY, timestamp: now };
      now += 400;
      fireEvent.press(screen.getByText(who), { nativeEvent });
    };
    now += 10_000;
    const { rerender } = render(<Rows names={before} onPress={pressed} />);
    now += 10_000;
    tap('Jean', 300);
    now += 2000;
    rerender(<Rows names={after} onPress={pressed} />);
    now += later;
    pressed.mockClear();
    tap(name, 300 + below);
    expect(pressed).toHaveBeenCalledTimes(works ? 1 : 0);
  },
);
