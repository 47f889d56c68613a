import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactElement } from 'react';
import { FlatList, Modal } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { showAlert, type AlertButton } from '@/platform/alert';
import { pickImage } from '@/platform/pick-image';

import { DistrictPicker } from './DistrictPicker';
import { matching, OptionPicker } from './OptionPicker';
import { PhotoPicker } from './PhotoPicker';

jest.mock('@/platform/alert');
jest.mock('@/platform/pick-image');

const frame = { x: 0, y: 0, width: 360, height: 800 };
const metrics = { frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const show = (picker: ReactElement) =>
  render(picker, {
    wrapper: ({ children }) => <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>,
  });
const optionsOf = (...labels: string[]) => labels.map((label) => ({ value: label, label }));

test.each([
  ['  ', ['Gasabo', 'Huye']],
  [' gas ', ['Gasabo']],
  ['SOUTH', ['Huye']],
  ['é', []],
])('a search for "%s" finds %j', (search, found) => {
  const options = [
    { value: '1', label: 'Gasabo' },
    { value: '2', label: 'Huye', searchKey: 'South' },
  ];
  expect(matching(options, search).map(({ label }) => label)).toEqual(found);
});

test('a single choice clears the search, so that the next opening shows the whole list', () => {
  const onSelect = jest.fn();
  show(
    <OptionPicker
      visible
      title="Trade"
      options={optionsOf('Cook', 'Mason', 'Tiler')}
      searchThreshold={3}
      selected={null}
      onSelect={onSelect}
      onClose={jest.fn()}
    />,
  );
  fireEvent.changeText(screen.getByLabelText('Trade'), 'mas');
  expect(screen.getAllByRole('radio')).toHaveLength(1);

  fireEvent.press(screen.getByRole('radio', { name: 'Mason' }));

  expect(onSelect).toHaveBeenCalledWith({ value: 'Mason', label: 'Mason' });
  expect(screen.getAllByRole('radio')).toHaveLength(3);
});

test('a picker opens at an earlier choice, also where the rows are measured after the list, as on the phone', () => {
  const nothing = () => {};
  const options = optionsOf('Cook', 'Mason', 'Tiler');
  show(
    <OptionPicker
      visible
      title="Trade"
      options={options}
      selected="Tiler"
      onSelect={nothing}
      onClose={nothing}
    />,
  );
  expect(() => fireEvent(screen.UNSAFE_getByType(FlatList), 'contentSizeChange', 360, 600)).not.toThrow();
});

test('districts are found by province, kept in the order of choosing, and closed once by each way', () => {
  const [onChange, onClose] = [jest.fn(), jest.fn()];
  function Area() {
    const [districts, setDistricts] = useState(['Gasabo', 'Huye']);
    const change = (next: string[]) => {
      onChange(next.join());
      setDistricts(next);
    };
    return <DistrictPicker visible selected={districts} onChange={change} onClose={onClose} />;
  }
  show(<Area />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Gasabo, Kigali City', checked: true }));
  fireEvent.changeText(screen.getByLabelText('Search districts or provinces'), 'west');
  expect(screen.getAllByRole('checkbox')).toHaveLength(7);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Rubavu, Western Province' }));
  expect(onChange.mock.calls).toEqual([['Huye'], ['Huye,Rubavu']]);

  fireEvent.press(screen.getByText('Use these districts'));
  fireEvent.press(screen.getByLabelText('Close'));
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect(onClose).toHaveBeenCalledTimes(3);
  expect(screen.getByRole('checkbox', { name: 'Gasabo, Kigali City' })).not.toBeChecked();
});

const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
test.each([
  ['picked', async () => ({ file: photo }), [[photo]], undefined],
  ['given up', async () => null, [], undefined],
  ['refused by the phone', async () => ({ denied: true as const }), [], 'Permission needed'],
  ['unreadable', async () => Promise.reject(new Error('broken')), [], 'Couldn’t add that photo'],
])('a photo %s leaves the tile ready for the next try', async (_, answer, picked, alert) => {
  jest.mocked(showAlert).mockReset();
  jest.mocked(pickImage).mockImplementation(answer);
  const onPicked = jest.fn();
  show(<PhotoPicker onPicked={onPicked} />);
  const tile = screen.getByRole('button', { name: 'Add or change your photo' });

  fireEvent.press(tile);
  const [camera] = jest.mocked(showAlert).mock.calls[0]![2] as AlertButton[];
  await act(async () => camera!.onPress!());

  expect(pickImage).toHaveBeenLastCalledWith('camera', 'photo', expect.any(Function));
  expect(onPicked.mock.calls).toEqual(picked);
  expect(jest.mocked(showAlert).mock.calls[1]?.[0]).toBe(alert);
  expect(tile).toBeEnabled();
});
