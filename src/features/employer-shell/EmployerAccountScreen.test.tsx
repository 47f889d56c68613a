import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';

import { ApiError } from '@/core/api/api-error';
import type { User } from '@/core/session/records';
import { informalBookingsService } from '@/data/bookings/service';
import { employerService } from '@/data/local-jobs/service';
import { user } from '../../../test/records';

import { EmployerAccountScreen } from './EmployerAccountScreen';

let mockUser: User;
jest.mock('@/core/session/useSession', () => ({ useSession: () => ({ user: mockUser }) }));

function openAccount(changes: Partial<User>) {
  mockUser = user(changes);
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: false } } });
  const Account = () => (
    <QueryClientProvider client={client}>
      <EmployerAccountScreen />
    </QueryClientProvider>
  );
  renderRouter({ index: Account });
}

const jobs = jest.spyOn(employerService, 'jobs');
const bookings = jest.spyOn(informalBookingsService, 'asEmployer');
beforeEach(() => {
  jobs.mockResolvedValue({ items: [], total: 23, page: 1, nextPage: 2 });
  bookings.mockRejectedValue(new ApiError('Not today.', 409));
});

test('the counters show what the server counts, or that it could not be asked', async () => {
  openAccount({});
  await screen.findByText('23');
  await screen.findByText('We couldn’t load this');
  screen.getByText('—');
});

test.each([
  [{ phone_verification_pending: false }, ['Alice Ingabire', '+250788000001', 'Phone verified']],
  [{ phone_verification_pending: true }, ['Alice Ingabire', '+250788000001', 'Phone not verified']],
  [{ contact_verified: false, name: '', phone_number: null }, ['Employer']],
])('an account with %j shows %j', async (changes, shown) => {
  openAccount(changes);
  await screen.findByText('23');
  const texts = ['Alice Ingabire', 'Employer', '+250788000001', 'Phone verified', 'Phone not verified'];
  expect(texts.filter((text) => screen.queryByText(text))).toEqual(shown);
});
