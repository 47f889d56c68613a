import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { api } from '@/core/api/api';
import { uploadImage } from '@/core/api/upload-image';
import { randomId } from '@/core/api/random-id';
import { authService } from '@/core/session/auth-service';
import { AuthProvider, useAuth } from '@/core/session/AuthProvider';
import { withBackend } from '../../../test/with-backend';
import { useFreshWorkerProfile, useWorkerProfileQuery } from './queries';
import { informalWorkerService } from './service';

// Node's form refuses what the phone's takes.
jest.mock('@/platform/upload-file', () => jest.requireActual('@/platform/upload-file.web'));

const backend = withBackend();

const picture = {
  uri: 'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  name: 'photo.jpg',
  type: 'image/png',
};

test('a newcomer has no profile, builds one up and publishes it', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <AuthProvider>{children}</AuthProvider>
    </QueryClientProvider>
  );
  const { result } = renderHook(
    () => ({ auth: useAuth(), own: useWorkerProfileQuery(), fresh: useFreshWorkerProfile() }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.auth.status).toBe('signed-out'));
  expect(result.current.own.fetchStatus).toBe('idle');

  const { user, session } = await authService.register({
    name: 'Aline Keza',
    phone_number: '+250788555001',
    goal: 'FIND_LOCAL_WORK',
  });
  await act(() => result.current.auth.signIn(user!, session!));
  await waitFor(() => expect(result.current.own.data).toBeNull());

  const title = (await backend.call('GET categories/titles?type=informal')).data[0];
  const skill = (await backend.call('POST categories/skills', { body: { categoryIds: [title.id] } })).data[0];
  const { id } = await informalWorkerService.activate({
    title: title.title,
    categories: [title.id],
    skills: [skill.id],
    languages: ['Kinyarwanda'],
  });
  await informalWorkerService.update(id, {
    bio: 'I have cleaned houses and offices in Kigali for eight years.',
    workLocation: { city: 'Kigali', areaName: 'Gasabo', areaNames: ['Gasabo'], radiusKm: 10 },
    workingDays: ['MON'],
  });
  const service = { title: 'A day', description: 'All rooms', notIncluded: '', tags: [] };
  const priced = { ...service, price: 8000, pricingModel: 'DAILY' } as const;
  const key = randomId();
  await informalWorkerService.addService(id, priced, key);
  await informalWorkerService.addService(id, priced, key);
  await informalWorkerService.addCertification(
    id,
    { name: 'Hygiene', issuer: 'IPRC', dateObtained: '2020-02-29' },
    randomId(),
  );
  await informalWorkerService.addReference(
    id,
    { name: 'Alice', relationship: 'Client', contact: '+250788000001' },
    randomId(),
  );
  await informalWorkerService.uploadPhoto(picture);
  await informalWorkerService.submitIdentity(id, { document: picture, documentType: 'PASSPORT' });
  await informalWorkerService.publish(id);

  act(() => void result.current.fresh());
  await waitFor(() =>
    expect(result.current.own.data).toMatchObject({
      publishedAt: expect.any(String),
      photo: expect.stringContaining('http'),
      serviceOfferings: [priced],
      certifications: [{ name: 'Hygiene' }],
      references: [{ name: 'Alice' }],
      identityVerification: { status: 'PENDING', documentType: 'PASSPORT' },
    }),
  );

  const offering = result.current.own.data!.serviceOfferings[0]!.id;
  await informalWorkerService.updateService(id, offering, { ...priced, price: 9000 });
  expect((await informalWorkerService.myProfile()).serviceOfferings[0]!.price).toBe(9000);
  await informalWorkerService.deleteService(id, offering);
  expect((await informalWorkerService.myProfile()).serviceOfferings).toEqual([]);
  expect(await uploadImage(picture)).toContain('/files/');
});

test('a profile may come with little more than its id, and with its average as a text', async () => {
  const sent = { id: 20, availabilityStatus: 'AVAILABLE', averageRating: '4.5', ratings: null };
  jest.spyOn(api, 'get').mockResolvedValueOnce({ data: sent });
  expect(await informalWorkerService.myProfile()).toMatchObject({
    averageRating: 4.5,
    effectiveAvailability: 'AVAILABLE',
    ratings: [],
    serviceOfferings: [],
    workingDays: [],
    certifications: [],
    identityVerification: null,
    publishedAt: null,
  });
});
