import { useMutation } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import type { WorkerCertification, WorkerReference } from '@/core/worker/records';
import {
  informalWorkerService,
  type IdentityInput,
  type ServiceOfferingInput,
  type WorkerPatch,
} from '@/core/worker/service';
import { updateUserName } from '@/data/account/service';
import { useRefresh } from '@/data/writes';

/** After every write, failed ones too, the screens show what the server has. */
const useProfileRefresh = () => useRefresh(queryKeys.worker.all, queryKeys.talent.all);
const useAccountRefresh = () => useRefresh(queryKeys.worker.all, queryKeys.auth.me());

export const useActivateWorkerMutation = () =>
  useMutation({ mutationFn: informalWorkerService.activate, onSettled: useAccountRefresh() });

export const useUpdateWorkerMutation = () =>
  useMutation({
    mutationFn: ({ workerId, patch }: { workerId: number; patch: WorkerPatch }) =>
      informalWorkerService.update(workerId, patch),
    onSettled: useProfileRefresh(),
  });

export const useUpdateWorkerNameMutation = () =>
  useMutation({ mutationFn: updateUserName, onSettled: useRefresh(queryKeys.auth.me()) });

export const useUploadWorkerPhotoMutation = () =>
  useMutation({ mutationFn: informalWorkerService.uploadPhoto, onSettled: useProfileRefresh() });

/** An addition, with the key that stays the same until it is known whether it landed. */
interface Addition<Input> {
  workerId: number;
  input: Input;
  idempotencyKey: string;
}

export const useAddServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<ServiceOfferingInput>) =>
      informalWorkerService.addService(workerId, input, idempotencyKey),
    onSettled: useProfileRefresh(),
  });

export const useUpdateServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, offeringId, input }: OfferingOf & { input: ServiceOfferingInput }) =>
      informalWorkerService.updateService(workerId, offeringId, input),
    onSettled: useProfileRefresh(),
  });

export const useDeleteServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, offeringId }: OfferingOf) =>
      informalWorkerService.deleteService(workerId, offeringId),
    onSettled: useProfileRefresh(),
  });

interface OfferingOf {
  workerId: number;
  offeringId: number;
}

export const useAddCertificationMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<WorkerCertification>) =>
      informalWorkerService.addCertification(workerId, input, idempotencyKey),
    onSettled: useProfileRefresh(),
  });

export const useAddReferenceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<WorkerReference>) =>
      informalWorkerService.addReference(workerId, input, idempotencyKey),
    onSettled: useProfileRefresh(),
  });

export const useSubmitIdentityMutation = () =>
  useMutation({
    mutationFn: ({ workerId, ...identity }: IdentityInput & { workerId: number }) =>
      informalWorkerService.submitIdentity(workerId, identity),
    onSettled: useProfileRefresh(),
  });

export const usePublishWorkerMutation = () =>
  useMutation({ mutationFn: informalWorkerService.publish, onSettled: useAccountRefresh() });
