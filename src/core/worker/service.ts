import { api } from '@/core/api/api';
import { dataOf, type Envelope } from '@/core/api/envelope';
import { appendUploadFile, type UploadFile } from '@/platform/upload-file';
import type {
  DocumentType,
  InformalWorkerProfile,
  ServiceOffering,
  WorkerCertification,
  WorkerReference,
} from './records';

export interface ActivateWorkerInput {
  title: string;
  categories: number[];
  skills: number[];
  languages: string[];
}

/** What is left out stays as it is. */
export type WorkerPatch = Partial<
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
  documentType: DocumentType;
}

/** The signed-in local worker's own profile. */
export const informalWorkerService = {
  myProfile: (signal?: AbortSignal) =>
    api.get<Envelope<InformalWorkerProfile>>('informal-workers/my-profile', { signal }).then(dataOf),

  /** The profile stays hidden from others until it is published. */
  activate: (input: ActivateWorkerInput) =>
    api
      .post<Envelope<InformalWorkerProfile>>('informal-workers/activate', { ...input, deferPublish: true })
      .then(dataOf),

  update: (workerId: number, patch: WorkerPatch) => api.put(`informal-workers/${workerId}`, patch),

  publish: (workerId: number) => api.post(`informal-workers/${workerId}/publish`, {}),

  uploadPhoto: async (file: UploadFile) => {
    const form = new FormData();
    await appendUploadFile(form, 'photo', file);
    await api.put('informal-workers/add-photo', form);
  },

  addService: (workerId: number, input: ServiceOfferingInput, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/service-offerings`, input, { idempotencyKey }),

  updateService: (workerId: number, offeringId: number, input: ServiceOfferingInput) =>
    api.put(`informal-workers/${workerId}/service-offerings/${offeringId}`, input),

  deleteService: async (workerId: number, offeringId: number): Promise<void> => {
    await api.delete(`informal-workers/${workerId}/service-offerings/${offeringId}`);
  },

  addCertification: (workerId: number, input: WorkerCertification, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/certifications`, input, { idempotencyKey }),

  addReference: (workerId: number, input: WorkerReference, idempotencyKey: string) =>
    api.post(`informal-workers/${workerId}/references`, input, { idempotencyKey }),

  submitIdentity: async (workerId: number, { document, documentType }: IdentityInput) => {
    const form = new FormData();
    await appendUploadFile(form, 'document', document);
    form.append('documentType', documentType);
    form.append('privacyConsent', 'true');
    await api.post(`informal-workers/${workerId}/identity-verification`, form);
  },
};
