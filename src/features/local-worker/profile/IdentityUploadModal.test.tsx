import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';

import { ApiError } from '@/core/api/api-error';
import { QueryProvider } from '@/core/query/QueryProvider';
import type { IdentityVerification } from '@/core/worker/records';
import { informalWorkerService } from '@/core/worker/service';
import { Button } from '@/design/Button';
import { pickImage } from '@/platform/pick-image';

import { workerProfile } from '../../../../test/records';
import { IdentityUploadModal } from './IdentityUploadModal';

jest.mock('@/platform/pick-image');
const pick = jest.mocked(pickImage);
const file = { uri: 'file:///document.jpg', name: 'document.jpg', type: 'image/jpeg' };

const uploads: { succeed: () => void; fail: (error: unknown) => void }[] = [];
const submit = jest.spyOn(informalWorkerService, 'submitIdentity').mockImplementation(
  (_, { signal }) =>
    new Promise((succeed, fail) => {
      uploads.push({ succeed, fail });
      signal!.addEventListener('abort', fail);
    }),
);
const has = (identityVerification: IdentityVerification | null) =>
  jest.spyOn(informalWorkerService, 'myProfile').mockResolvedValue(workerProfile({ identityVerification }));
const onSubmitted = jest.fn();

function Profile() {
  const [isOpen, setOpen] = useState(false);
  return (
    <QueryProvider>
      <Button label="Open" onPress={() => setOpen(true)} />
      <IdentityUploadModal
        workerId={20}
        visible={isOpen}
        onReopen={() => setOpen(true)}
        onClose={() => setOpen(false)}
        onSubmitted={onSubmitted}
      />
    </QueryProvider>
  );
}
const press = (label: string) => act(async () => void fireEvent.press(screen.getByLabelText(label)));

test('one document at a time is sent, and who stops it sees what the server has', async () => {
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
  expect(submit).toHaveBeenCalledTimes(1);
  expect(submit.mock.calls[0]![1]).toMatchObject({ document: file, documentType: 'PASSPORT' });
  await act(async () => uploads[0]!.fail(new ApiError('Too dark', 422)));
  expect(screen.getByText('Too dark')).toBeVisible();

  has(null);
  await press('Take photo');
  await press('Cancel');
  expect(screen.getByText('Passport')).toBeVisible();
  await press('Cancel');
  expect(screen.queryByText('Passport')).toBeNull();

  await press('Open');
  expect(screen.queryByText('Too dark')).toBeNull();
  has({ status: 'PENDING', documentType: 'PASSPORT' });
  await press('Take photo');
  expect(onSubmitted).not.toHaveBeenCalled();
  await press('Cancel'); // too late
  expect(onSubmitted).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Passport')).toBeNull();
});
