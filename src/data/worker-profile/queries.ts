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

type Held = InformalWorkerProfile | null | undefined;

/**
 * After every write the screens show what the server has. Nobody waits for that: the next screen has what is known
 * of the profile by then, and a failure is told at once.
 */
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

export function useUpdateWorkerNameMutation() {
  const refresh = useRefresh(queryKeys.auth.me());
  return useMutation({ mutationFn: updateUserName, onSuccess: refresh, onError: () => void refresh() });
}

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

/** What was added or sent stands in the profile as it was written. */
const useEntryAnswer = <Input>(
  entryOf: (held: InformalWorkerProfile, input: Input) => Partial<InformalWorkerProfile>,
) =>
  useProfileAnswer(
    queryKeys.talent.all,
    (held, _answer: unknown, input: Input) => held && { ...held, ...entryOf(held, input) },
  );

export const useAddCertificationMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<WorkerCertification>) =>
      informalWorkerService.addCertification(workerId, input, idempotencyKey),
    ...useEntryAnswer(({ certifications }, { input }: Addition<WorkerCertification>) => ({
      certifications: [...certifications, input],
    })),
  });

export const useAddReferenceMutation = () =>
  useMutation({
    mutationFn: ({ workerId, input, idempotencyKey }: Addition<WorkerReference>) =>
      informalWorkerService.addReference(workerId, input, idempotencyKey),
    ...useEntryAnswer(({ references }, { input }: Addition<WorkerReference>) => ({
      references: [...references, input],
    })),
  });

type Identity = IdentityInput & { workerId: number };

export const useSubmitIdentityMutation = () =>
  useMutation({
    mutationFn: ({ workerId, ...identity }: Identity) =>
      informalWorkerService.submitIdentity(workerId, identity),
    ...useEntryAnswer((_held, { documentType }: Identity) => ({
      identityVerification: { status: 'PENDING', documentType },
    })),
  });
