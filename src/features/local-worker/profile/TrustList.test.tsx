import { render, screen } from '@testing-library/react-native';

import type { IdentityStatus } from '@/core/worker/records';

import { TrustList } from './TrustList';

const show = (status?: IdentityStatus, reason?: string) =>
  render(
    <TrustList
      phoneVerified
      onVerifyPhone={() => {}}
      identityStatus={status}
      identityRejectionReason={reason}
      onIdentityPress={() => {}}
      certificationCount={1}
    />,
  );

test.each([
  [undefined, undefined, ['Not added', 'upload']],
  ['PENDING', undefined, ['Pending']],
  ['APPROVED', undefined, ['Verified']],
  ['REJECTED', undefined, ['Needs attention', 'Tap to upload a new document', 'upload']],
  ['REJECTED', 'The photo is blurred.', ['Needs attention', 'The photo is blurred.', 'upload']],
] as const)('a document that is %s (%s) shows %j', (status, reason, shown) => {
  show(status, reason);
  const texts = [
    'Not added',
    'Pending',
    'Verified',
    'Needs attention',
    'Tap to upload a new document',
    reason,
  ];
  expect([
    ...texts.filter((text) => text && screen.queryByText(text)),
    ...(screen.queryByLabelText('Upload your ID') ? ['upload'] : []),
  ]).toEqual(shown);
  expect(screen.queryByLabelText('Verify your phone number')).toBeNull();
});
