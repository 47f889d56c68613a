import { useMutation, useQueryClient, type QueryKey } from '@tanstack/react-query';

import { currentSignIn } from '@/core/api/token-record';
import { queryKeys } from '@/core/query/query-keys';
import type {
  InformalWorkerProfile,
  ServiceOffering,
  WorkerCertification,
  WorkerReference,
} from '@/core/worker/records';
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

type Held = InformalWorkerProfile | null | undefined;

/** The same for what answers with something of the profile: the next screen has it without asking. */
function useProfileAnswer<Answer, Input>(
  alsoStale: QueryKey,
  adopt: (held: Held, answer: Answer, input: Input) => Held,
) {
  const queryClient = useQueryClient();
  const refresh = useRefresh(queryKeys.worker.all, alsoStale);
  return {
    onMutate: currentSignIn,
    onSuccess: (answer: Answer, input: Input, signIn: number) => {
      if (signIn === currentSignIn())
        queryClient.setQueryData<Held>(queryKeys.worker.myProfile(), (held) => adopt(held, answer, input));
      void refresh();
    },
    onError: () => void refresh(),
  };
}
const wholeProfile = (_held: Held, profile: InformalWorkerProfile) => profile;

export const useActivateWorkerMutation = () =>
  useMutation({
    mutationFn: informalWorkerService.activate,
    ...useProfileAnswer(queryKeys.auth.me(), wholeProfile),
  });

export const useUpdateWorkerMutation = () =>
  useMutation({
    mutationFn: ({ workerId, patch }: { workerId: number; patch: WorkerPatch }) =>
      informalWorkerService.update(workerId, patch),
    ...useProfileAnswer(queryKeys.talent.all, wholeProfile),
  });

export const useUpdateWorkerNameMutation = () =>
  useMutation({ mutationFn: updateUserName, ...useCatchUp(queryKeys.auth.me()) });

export const useUploadWorkerPhotoMutation = () =>
  useMutation({
    mutationFn: informalWorkerService.uploadPhoto,
    ...useProfileAnswer(queryKeys.talent.all, wholeProfile),
  });

export const usePublishWorkerMutation = () =>
  useMutation({
    mutationFn: informalWorkerService.publish,
    ...useProfileAnswer(queryKeys.auth.me(), wholeProfile),
  });

/** An addition, with the key that stays the same until it is known whether it landed. */
interface Addition<Input> {
  workerId: number;
  input: Input;
  idempotencyKey: string;
}

/** What became of one service, in the list that the profile holds. */
const useServiceAnswer = <Answer, Input>(
  change: (services: ServiceOffering[], answer: Answer, input: Input) => ServiceOffering[],
) =>
  useProfileAnswer(
    queryKeys.talent.all,
    (held, answer: Answer, input: Input) =>
      held && { ...held, serviceOfferings: change(held.serviceOfferings, answer, input) },
  );

export const useAddServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<ServiceOfferingInput>) =>
      informalWorkerService.addService(workerId, input, idempotencyKey),
    ...useServiceAnswer((services, added: ServiceOffering) => [
      ...services.filter(({ id }) => id !== added.id),
      added,
    ]),
  });

export const useUpdateServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, offeringId, input }: OfferingOf & { input: ServiceOfferingInput }) =>
      informalWorkerService.updateService(workerId, offeringId, input),
    ...useServiceAnswer((services, saved: ServiceOffering) =>
      services.map((service) => (service.id === saved.id ? saved : service)),
    ),
  });

export const useDeleteServiceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, offeringId }: OfferingOf) =>
      informalWorkerService.deleteService(workerId, offeringId),
    ...useServiceAnswer((services, _gone: void, { offeringId }: OfferingOf) =>
      services.filter(({ id }) => id !== offeringId),
    ),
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
