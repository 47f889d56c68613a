import { api } from '@/core/api/api';
import { nullIfMissing } from '@/core/api/api-error';
import { dataOf, type Envelope } from '@/core/api/envelope';
import { upload } from '@/core/api/upload';
import type { UploadFile } from '@/platform/upload-file';
import type {
  IdentityDocumentType,
  InformalWorkerProfile,
  SentProfile,
  ServiceOffering,
  WorkerCertification,
  WorkerReference,
} from './records';
import { wholeProfile } from './whole-worker';

interface Trade {
  title: string;
  categories: number[];
  skills: number[];
}

export interface ActivateWorkerInput extends Trade {
  languages: string[];
}

/** What is left out stays as it is. The server takes another trade only whole. */
export type WorkerPatch = Partial<
  Trade &
    Pick<
      InformalWorkerProfile,
      | 'bio'
      | 'yearsExperience'
      | 'workLocation'
      | 'languages'
      | 'workingDays'
      | 'typicalHoursStart'
      | 'typicalHoursEnd'
      | 'availabilityStatus'
    >
>;

export type ServiceOfferingInput = Omit<ServiceOffering, 'id'>;

export interface IdentityInput {
  document: UploadFile;
  documentType: IdentityDocumentType;
  signal?: AbortSignal;
}

/** The signed-in local worker's own profile. What a write has made of it is to be read anew. */
export const informalWorkerService = {
  myProfile: (signal?: AbortSignal) =>
    api.get<Envelope<SentProfile>>('informal-workers/my-profile', { signal }).then(dataOf).then(wholeProfile),

  /** The profile stays hidden from others until it is published. */
  activate: (input: ActivateWorkerInput) =>
    api
      .post<Envelope<{ id: number }>>('informal-workers/activate', { ...input, deferPublish: true })
      .then(dataOf),

  update: (workerId: number, patch: WorkerPatch) => api.put(`informal-workers/${workerId}`, patch),

  publish: (workerId: number) => api.post(`informal-workers/${workerId}/publish`, {}),

  uploadPhoto: (file: UploadFile, signal?: AbortSignal) =>
    upload('informal-workers/add-photo', { method: 'PUT', field: 'photo', file, signal }),

  addService: (workerId: number, input: ServiceOfferingInput, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/service-offerings`, input, { idempotencyKey }),

  updateService: (workerId: number, offeringId: number, input: ServiceOfferingInput) =>
    api.put(`informal-workers/${workerId}/service-offerings/${offeringId}`, input),

  /** One that is gone already is as good as deleted. */
  deleteService: async (workerId: number, offeringId: number): Promise<void> => {
    await api.delete(`informal-workers/${workerId}/service-offerings/${offeringId}`).catch(nullIfMissing);
  },

  addCertification: (workerId: number, input: WorkerCertification, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/certifications`, input, { idempotencyKey }),

  addReference: (workerId: number, input: WorkerReference, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/references`, input, { idempotencyKey }),

  submitIdentity: (workerId: number, { document, documentType, signal }: IdentityInput) =>
    upload(`informal-workers/${workerId}/identity-verification`, {
      method: 'POST',
      field: 'document',
      file: document,
      texts: { documentType, privacyConsent: 'true' },
      signal,
    }),
};
