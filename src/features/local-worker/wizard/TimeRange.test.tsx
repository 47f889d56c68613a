import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { typeInto } from '../../../../test/keyboard';
import { TimeRange } from './TimeRange';

function Form({ from }: { from: string }) {
  const [start, setStart] = useState(from);
  return <TimeRange start={start} end="18:00" onStartChange={setStart} onEndChange={jest.fn()} />;
}

test.each([
  ['', '0830', '08:30'],
  ['08:00', '←←←←⌫1', '18:00'],
  ['08:00', '←←←⌫9', '09:00'],
  ['08:00', '⌫⌫30', '08:30'],
])('"%s" with %s typed is %s', (from, keys, expected) => {
  render(<Form from={from} />);
  const field = () => screen.getByLabelText('From');
  typeInto(field, keys);
  expect(field().props.value).toBe(expected);
});
