import { useMutation, useQueryClient, type QueryKey } from '@tanstack/react-query';

import { currentSignIn } from '@/core/api/token-record';
import { queryKeys } from '@/core/query/query-keys';
import type { InformalWorkerProfile, WorkerCertification, WorkerReference } from '@/core/worker/records';
import {
  informalWorkerService,
  type IdentityInput,
  type ServiceOfferingInput,
  type WorkerPatch,
} from '@/core/worker/service';
import { updateUserName } from '@/data/account/service';
import { useRefresh } from '@/data/writes';

/** After every write the screens show what the server has. A failure is told without waiting for that. */
function useCatchUp(...keys: QueryKey[]) {
  const refresh = useRefresh(...keys);
  return { onSuccess: refresh, onError: () => void refresh() };
}
const useProfileCatchUp = () => useCatchUp(queryKeys.worker.all, queryKeys.talent.all);

/** The same for what answers with the whole profile: the next screen has it without asking. */
function useProfileAnswer(alsoStale: QueryKey) {
  const queryClient = useQueryClient();
  const refresh = useRefresh(queryKeys.worker.all, alsoStale);
  return {
    onMutate: currentSignIn,
    onSuccess: (profile: InformalWorkerProfile, _input: unknown, signIn: number) => {
      if (signIn === currentSignIn()) queryClient.setQueryData(queryKeys.worker.myProfile(), profile);
      void refresh();
    },
    onError: () => void refresh(),
  };
}

export const useActivateWorkerMutation = () =>
  useMutation({ mutationFn: informalWorkerService.activate, ...useProfileAnswer(queryKeys.auth.me()) });

export const useUpdateWorkerMutation = () =>
  useMutation({
    mutationFn: ({ workerId, patch }: { workerId: number; patch: WorkerPatch }) =>
      informalWorkerService.update(workerId, patch),
    ...useProfileAnswer(queryKeys.talent.all),
  });

export const useUpdateWorkerNameMutation = () =>
  useMutation({ mutationFn: updateUserName, ...useCatchUp(queryKeys.auth.me()) });

export const useUploadWorkerPhotoMutation = () =>
  useMutation({ mutationFn: informalWorkerService.uploadPhoto, ...useProfileAnswer(queryKeys.talent.all) });

export const usePublishWorkerMutation = () =>
  useMutation({ mutationFn: informalWorkerService.publish, ...useProfileAnswer(queryKeys.auth.me()) });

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
    ...useProfileCatchUp(),
  });

export const useUpdateServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, offeringId, input }: OfferingOf & { input: ServiceOfferingInput }) =>
      informalWorkerService.updateService(workerId, offeringId, input),
    ...useProfileCatchUp(),
  });

export const useDeleteServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, offeringId }: OfferingOf) =>
      informalWorkerService.deleteService(workerId, offeringId),
    ...useProfileCatchUp(),
  });

interface OfferingOf {
  workerId: number;
  offeringId: number;
}

export const useAddCertificationMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<WorkerCertification>) =>
      informalWorkerService.addCertification(workerId, input, idempotencyKey),
    ...useProfileCatchUp(),
  });

export const useAddReferenceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<WorkerReference>) =>
      informalWorkerService.addReference(workerId, input, idempotencyKey),
    ...useProfileCatchUp(),
  });

export const useSubmitIdentityMutation = () =>
  useMutation({
    mutationFn: ({ workerId, ...identity }: IdentityInput & { workerId: number }) =>
      informalWorkerService.submitIdentity(workerId, identity),
    ...useProfileCatchUp(),
  });
