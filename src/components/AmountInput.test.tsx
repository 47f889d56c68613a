import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { typeInto } from '../../test/keyboard';
import { AmountInput } from './AmountInput';

const onChange = jest.fn();
function Form({ amount }: { amount: string }) {
  const [value, setValue] = useState(amount);
  onChange.mockImplementation(setValue);
  return <AmountInput label="Budget" value={value} onChange={onChange} />;
}
const field = () => screen.getByLabelText('Budget');

test.each([
  ['', '12500', '12,500'],
  ['', '1000000', '1,000,000'],
  ['500', '←←←12', '12,500'],
  ['1,500', '←←←←⌫2', '2,500'],
  ['1,050', '←←←←⌫2', '2,050'],
  ['1,000', '←←⌫', '100'],
  ['100', '←00', '10,000'],
  ['999,999,999', '9', '999,999,999'],
])('"%s" with %s typed is %s, as it is shown', (amount, keys, expected) => {
  render(<Form amount={amount} />);
  typeInto(field, keys);
  expect(field().props.value.replaceAll(',', '')).toBe(expected.replaceAll(',', ''));
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(expected);
});
