import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { createRef, useState } from 'react';

import { QueryProvider } from '@/core/query/QueryProvider';
import { useOnePress } from '@/core/query/useOnePress';
import type * as designV1 from '@/design/v1';

import { parseYears } from './worker-years';
import { WorkerProfileEditSheet } from './WorkerProfileEditSheet';

test('what is typed outlasts a failed save but not the next opening, and two presses save once', async () => {
  const failures: (() => void)[] = [];
  const onSave = jest.fn((_edit: object) => new Promise((_, reject) => failures.push(reject)));
  const sheetRef = createRef<designV1.SheetHandle>();
  function Profile() {
    const [error, setError] = useState<string>();
    const { press, ...sending } = useOnePress();
    const restart = () => {
      sending.restart();
      setError(undefined);
    };
    return (
      <QueryProvider>
        <WorkerProfileEditSheet
          ref={sheetRef}
          initial={{ bio: 'Pipes and taps.', yearsExperience: 8 }}
          sending={{ ...sending, restart }}
          error={error}
          onSave={(edit) => press(() => onSave(edit), { onError: () => setError('Not saved') })}
        />
      </QueryProvider>
    );
  }
  renderRouter({ index: Profile });
  const open = () => act(() => sheetRef.current!.open());
  open();

  fireEvent.changeText(screen.getByLabelText('Short bio'), ' Pipes, taps and tanks. ');
  const save = screen.getByLabelText('Save changes');
  fireEvent.changeText(screen.getByLabelText('Years of experience'), '9 years');
  expect(save).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Years of experience'), '');

  fireEvent.press(save);
  fireEvent.press(save);
  expect(onSave.mock.calls).toEqual([[{ bio: ' Pipes, taps and tanks. ', yearsExperience: '' }]]);
  await act(async () => failures[0]!());
  expect(screen.getByText('Not saved')).toBeVisible();
  expect(screen.getByLabelText('Short bio')).toHaveProp('value', ' Pipes, taps and tanks. ');

  fireEvent.press(save);
  expect(onSave).toHaveBeenCalledTimes(2);
  open();
  expect(screen.getByLabelText('Short bio')).toHaveProp('value', 'Pipes and taps.');
  expect(screen.queryByText('Not saved')).toBeNull();
});

test.each([
  ['0', 0],
  [' 2.5 ', 2.5],
  ['', null],
  ['-1', null],
  ['100', null],
  ['1e3', null],
  ['.', null],
])('"%s" reads as %p years', (text, years) => {
  expect(parseYears(text)).toBe(years);
});
