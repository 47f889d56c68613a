import { chatWith } from '@/core/links/chat-link';
import { goBackOr, router } from '@/core/links/links';
import type { Application } from '@/data/applications/records';

/** From an application or interview to where it was opened, usually the list. */
export const leaveToApplications = () => goBackOr('/(worker)/activity');

export const openInterview = (id: number) => router.navigate(`/interviews/${id}`);

/** Opens the chat with the employer; undefined where the job doesn't say who that is. */
export const messageEmployer = ({ userId: id, company }: Pick<Application['job'], 'userId' | 'company'>) =>
  id ? () => router.push(chatWith({ id, name: company?.name ?? '', image: null })) : undefined;
