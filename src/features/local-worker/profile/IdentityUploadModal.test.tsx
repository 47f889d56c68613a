import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';

import { ApiError } from '@/core/api/api-error';
import { QueryProvider } from '@/core/query/QueryProvider';
import { informalWorkerService } from '@/core/worker/service';
import { Button } from '@/design/Button';
import { pickImage } from '@/platform/pick-image';

import { IdentityUploadModal } from './IdentityUploadModal';

jest.mock('@/platform/pick-image');
const pick = jest.mocked(pickImage);
const file = { uri: 'file:///document.jpg', name: 'document.jpg', type: 'image/jpeg' };

const uploads: { succeed: () => void; fail: (error: unknown) => void }[] = [];
const submit = jest
  .spyOn(informalWorkerService, 'submitIdentity')
  .mockImplementation(() => new Promise((succeed, fail) => uploads.push({ succeed, fail })));
const onSubmitted = jest.fn();

function Profile() {
  const [isOpen, setOpen] = useState(false);
  return (
    <QueryProvider>
      <Button label="Open" onPress={() => setOpen(true)} />
      <IdentityUploadModal
        workerId={20}
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSubmitted={onSubmitted}
      />
    </QueryProvider>
  );
}
const press = (label: string) => act(async () => void fireEvent.press(screen.getByLabelText(label)));

test('one document at a time is sent, and one that arrives after the dialog was left leads nobody away', async () => {
  renderRouter({ index: Profile });
  await press('Open');
  fireEvent.press(screen.getByText('Passport'));

  for (const [picked, message] of [
    [{ denied: true }, 'Allow camera or photo access to upload your ID.'],
    [null, 'Allow camera or photo access to upload your ID.'],
    [new Error('unreadable'), /^Couldn’t add that photo/],
  ] as const) {
    if (picked instanceof Error) pick.mockRejectedValueOnce(picked);
    else pick.mockResolvedValueOnce(picked);
    await press('Take photo');
    expect(screen.getByText(message)).toBeVisible();
    expect(!!screen.queryByText('Settings')).toBe(!(picked instanceof Error));
  }

  pick.mockResolvedValue({ file });
  await act(async () => {
    fireEvent.press(screen.getByLabelText('Choose photo'));
    fireEvent.press(screen.getByLabelText('Take photo'));
  });
  expect(screen.getByLabelText('Take photo')).toBeDisabled();
  expect(submit.mock.calls).toEqual([[20, { document: file, documentType: 'PASSPORT' }]]);
  await act(async () => uploads[0]!.fail(new ApiError('Too dark', 422)));
  expect(screen.getByText('Too dark')).toBeVisible();

  await press('Take photo');
  await press('Close');
  await act(async () => uploads[1]!.succeed());
  expect(onSubmitted).not.toHaveBeenCalled();

  await press('Open');
  expect(screen.queryByText('Too dark')).toBeNull();
  await press('Take photo');
  await act(async () => uploads[2]!.succeed());
  expect(onSubmitted).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Passport')).toBeNull();
});
