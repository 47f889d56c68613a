import { api } from '@/core/api/api';
import { nullIfMissing } from '@/core/api/api-error';
import { dataOf, type Envelope } from '@/core/api/envelope';
import { upload } from '@/core/api/upload';
import type { UploadFile } from '@/platform/upload-file';
import type {
  IdentityDocumentType,
  InformalWorkerProfile,
  SentOffering,
  SentProfile,
  ServiceOffering,
  WorkerCertification,
  WorkerReference,
} from './records';
import { settledOffering, settledProfile } from './settled-worker';

interface Trade {
  title: string;
  categories: number[];
  skills: number[];
}

interface ActivateWorkerInput extends Trade {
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
}

type ProfileReply = Envelope<SentProfile>;
type OfferingReply = Envelope<SentOffering>;

const profileOf = (reply: ProfileReply | undefined) => settledProfile(dataOf(reply));

/** The signed-in local worker's own profile. */
export const informalWorkerService = {
  myProfile: (signal?: AbortSignal) =>
    api.get<ProfileReply>('informal-workers/my-profile', { signal }).then(profileOf),

  /** The profile stays hidden from others until it is published. */
  activate: (input: ActivateWorkerInput) =>
    api.post<ProfileReply>('informal-workers/activate', { ...input, deferPublish: true }).then(profileOf),

  update: (workerId: number, patch: WorkerPatch) =>
    api.put<ProfileReply>(`informal-workers/${workerId}`, patch).then(profileOf),

  publish: (workerId: number) =>
    api.post<ProfileReply>(`informal-workers/${workerId}/publish`, {}).then(profileOf),

  uploadPhoto: (file: UploadFile) =>
    upload<SentProfile>('informal-workers/add-photo', { method: 'PUT', field: 'photo', file }).then(
      settledProfile,
    ),

  addService: (workerId: number, input: ServiceOfferingInput, idempotencyKey: string) =>
    api
      .post<OfferingReply>(`informal-workers/${workerId}/service-offerings`, input, { idempotencyKey })
      .then(dataOf)
      .then(settledOffering),

  updateService: (workerId: number, offeringId: number, input: ServiceOfferingInput) =>
    api
      .put<OfferingReply>(`informal-workers/${workerId}/service-offerings/${offeringId}`, input)
      .then(dataOf)
      .then(settledOffering),

  /** One that is gone already is as good as deleted. */
  deleteService: async (workerId: number, offeringId: number): Promise<void> => {
    await api.delete(`informal-workers/${workerId}/service-offerings/${offeringId}`).catch(nullIfMissing);
  },

  addCertification: (workerId: number, input: WorkerCertification, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/certifications`, input, { idempotencyKey }),

  addReference: (workerId: number, input: WorkerReference, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/references`, input, { idempotencyKey }),

  submitIdentity: (workerId: number, { document, documentType }: IdentityInput) =>
    upload<void>(`informal-workers/${workerId}/identity-verification`, {
      method: 'POST',
      field: 'document',
      file: document,
      texts: { documentType, privacyConsent: 'true' },
    }),
};
