import { z } from 'zod';
import type { InformalApplication } from '@/data/applications/records';
import type { GigMatchSummary, InformalJob } from '@/data/local-jobs/records';
import { byNewest, matches, page } from '../page';
import { found, mustBeVerified, refuse } from '../refuse';
import { call } from '../route';
import type { Account } from '../tables/accounts';
import type { Worker } from '../tables/profiles';
import type { Booking, LocalJob, Proposal } from '../tables/work';
import type { Locale } from '../texts';
import { instant, type World } from '../world';
import { notify } from './notifications';
import { companyOf, nameOf } from './people';
import { averageRating, isPublic } from './public-workers';
import { localizedTitle } from './taxonomy';

/** A local job as everybody sees it, and with its counts for its poster. */
function jobRecord(world: World, job: LocalJob, locale: Locale, viewerId?: number): InformalJob {
  const { changedAt: _, ...sent } = job;
  const { labels } = world.categories.get(job.categoryId)!;
  const proposals = proposalsOn(world, job);
  const company = companyOf(world, job.employerId);
  return {
    ...sent,
    category: { displayName: labels.en, localizedLabel: labels[locale] },
    employer: {
      name: nameOf(world, job.employerId),
      company: company && { name: company.name, logo: company.logo },
    },
    applications: proposals.map(({ workerId }) => ({ workerId })),
    ...(viewerId === job.employerId && {
      applicationCount: proposals.length,
      newApplicationCount: proposals.filter(({ seenByEmployer }) => !seenByEmployer).length,
      bookingCount: agreedBookings(world, job.id).length,
    }),
  };
}

const proposalsOn = (world: World, { id }: LocalJob) =>
  [...world.proposals.values()].filter(({ jobId }) => jobId === id);

/** The bookings of a job that a worker has taken on. */
const agreedBookings = (world: World, id: number) =>
  [...world.bookings.values()].filter(
    ({ jobId, status }) => jobId === id && !['PENDING', 'DECLINED', 'CANCELLED', 'EXPIRED'].includes(status),
  );

export const isLive = ({ status }: Proposal) => status === 'IN_REVIEW' || status === 'SHORTLISTED';

/**
 * The employer has no button to accept a proposal; they book the worker. The booking belongs to a job when
 * that worker has a live proposal on exactly one of the employer's open ones.
 */
export function jobForBooking(world: World, employerId: number, workerId: number): number | null {
  const asked = new Set(
    [...world.bookings.values()].map((booking) => `${booking.jobId} ${booking.workerId}`),
  );
  const jobs = [...world.proposals.values()].filter((proposal) => {
    const job = world.localJobs.get(proposal.jobId)!;
    return (
      proposal.workerId === workerId &&
      isLive(proposal) &&
      job.employerId === employerId &&
      job.status === 'OPEN' &&
      !asked.has(`${job.id} ${workerId}`)
    );
  });
  return jobs.length === 1 ? jobs[0]!.jobId : null;
}

/** What a booking's new status means for the job and the proposal that it came from. */
export function followBooking(world: World, booking: Booking) {
  const job = booking.jobId ? world.localJobs.get(booking.jobId) : undefined;
  if (!job) return;
  const proposal = proposalsOn(world, job).find(({ workerId }) => workerId === booking.workerId);
  if (booking.status === 'ACCEPTED' && proposal) proposal.status = 'ACCEPTED';
  if (['DECLINED', 'CANCELLED', 'EXPIRED'].includes(booking.status)) {
    booking.jobId = null;
    if (proposal) proposal.status = 'IN_REVIEW';
  }
  const agreed = agreedBookings(world, job.id);
  const isStaffed = agreed.length >= job.teamSizeNeeded;
  const isDone = isStaffed && agreed.every(({ status }) => status === 'COMPLETED');
  job.status = isDone ? 'COMPLETED' : isStaffed ? 'IN_PROGRESS' : 'OPEN';
  job.changedAt = booking.changedAt;
}

/** Open jobs in the worker's trades and districts. */
export const suits = (job: LocalJob, worker: Worker) =>
  job.status === 'OPEN' &&
  worker.categoryIds.includes(job.categoryId) &&
  Boolean(worker.workLocation?.areaNames.includes(job.location.areaName));

const newJob = z.object({
  title: z.string().min(5),
  description: z.string().min(30).max(1200),
  categoryId: z.int(),
  location: z.object({ city: z.string(), areaName: z.string().min(1), country: z.string() }),
  startDate: z.string().refine((date) => !Number.isNaN(Date.parse(date)), 'VALIDATION_ERROR'),
  estimatedDuration: z.string(),
  budget: z.number().positive().optional(),
  toolsProvided: z.array(z.string()),
  toolsRequired: z.array(z.string()),
  teamSizeNeeded: z.int().min(1),
});

export function postJob(world: World, user: Account, body: z.infer<typeof newJob>): LocalJob {
  mustBeVerified(user);
  if (world.categories.get(body.categoryId)?.type !== 'informal') refuse(422, 'VALIDATION_ERROR');
  const now = instant(world);
  const job: LocalJob = {
    ...body,
    id: world.nextId(),
    status: 'PENDING',
    moderationStatus: 'PENDING',
    employerId: user.id,
    location: { ...body.location, areaNames: [body.location.areaName] },
    budget: body.budget ?? null,
    photos: [],
    createdAt: now,
    changedAt: now,
  };
  world.localJobs.set(job.id, job);
  return job;
}

const proposalBody = z.object({
  proposedRate: z.number().positive(),
  availability: z.object({
    startDate: z.string().refine((date) => !Number.isNaN(Date.parse(date)), 'VALIDATION_ERROR'),
    preferredTime: z.enum(['Morning', 'Afternoon', 'Flexible']),
    flexibleHours: z.boolean(),
  }),
  toolsAvailable: z.array(z.string()),
  teamSize: z.int().min(1).max(10),
  notes: z.string().max(600).optional(),
});

export function propose(
  world: World,
  worker: Worker,
  job: LocalJob,
  body: z.infer<typeof proposalBody>,
): Proposal {
  mustBeVerified(found(world.accounts.get(worker.userId)));
  if (!isPublic(world, worker)) refuse(409, 'publishFirst');
  if (job.status !== 'OPEN') refuse(409, 'localJobClosed');
  if (proposalsOn(world, job).some(({ workerId }) => workerId === worker.id)) refuse(409, 'proposalSent');
  const proposal: Proposal = {
    ...body,
    id: world.nextId(),
    jobId: job.id,
    workerId: worker.id,
    status: 'IN_REVIEW',
    createdAt: instant(world),
    seenByEmployer: false,
  };
  world.proposals.set(proposal.id, proposal);
  notify(world, job.employerId, 'proposalSent', job.id, {
    name: nameOf(world, worker.userId),
    job: job.title,
  });
  return proposal;
}

const proposalRecord = (proposal: Proposal): InformalApplication => {
  const { id, jobId, status, createdAt, proposedRate, notes } = proposal;
  return { id, jobId, status, createdAt, proposedRate, notes };
};

/** With its job, for the worker. */
function sentProposal(world: World, proposal: Proposal): InformalApplication {
  const { title, employerId, location, budget } = world.localJobs.get(proposal.jobId)!;
  const job = { title, employer: { name: nameOf(world, employerId) }, location, budget };
  return { ...proposalRecord(proposal), job };
}

/** With its worker, for the employer. */
function receivedProposal(world: World, proposal: Proposal, locale: Locale): InformalApplication {
  const worker = world.workers.get(proposal.workerId)!;
  const { id, userId, title, photo, workLocation } = worker;
  return {
    ...proposalRecord(proposal),
    worker: {
      id,
      user: { name: nameOf(world, userId) },
      title,
      localizedTitle: localizedTitle(world, title, locale),
      photo,
      workLocation,
      averageRating: averageRating(world, worker),
    },
  };
}

const tradeNames = (world: World, id: number) => Object.values(world.categories.get(id)!.labels);

const openJobs = (world: World) => [...world.localJobs.values()].filter(({ status }) => status === 'OPEN');

/** In review or open: the poster waits for something. */
const isWaiting = ({ status, moderationStatus }: LocalJob) =>
  moderationStatus === 'PENDING' || (moderationStatus === 'APPROVED' && status === 'OPEN');

export const localJobCalls = [
  call('GET informal-jobs', 'anyone', ({ world, query, locale }) => {
    const rows = openJobs(world).filter(
      ({ title, description, categoryId, location }) =>
        matches(query.search, [title, description, location.areaName, ...tradeNames(world, categoryId)]) &&
        (!query.categoryId || categoryId === Number(query.categoryId)) &&
        (!query.location || [location.areaName, location.city].includes(query.location)),
    );
    return page('A', query, rows.sort(byNewest), (job) => jobRecord(world, job, locale));
  }),

  call('GET informal-jobs/match-summary', 'signed in', ({ world, user }): GigMatchSummary => {
    const worker = [...world.workers.values()].find(({ userId }) => userId === user.id);
    const suitable = worker ? openJobs(world).filter((job) => suits(job, worker)) : [];
    return { matches: suitable.map(({ id }) => ({ id })) };
  }),

  call('GET informal-jobs/mine', 'employer', ({ world, user, query, locale }) => {
    const rows = [...world.localJobs.values()]
      .filter(({ employerId }) => employerId === user.id)
      .sort((a, b) => Number(isWaiting(b)) - Number(isWaiting(a)) || b.changedAt.localeCompare(a.changedAt));
    return page('A', query, rows, (job) => jobRecord(world, job, locale, user.id));
  }),

  call('GET informal-jobs/{id}', 'anyone', ({ world, user, params, locale }) => {
    const job = found(world.localJobs.get(params.id));
    found(job.moderationStatus === 'APPROVED' || job.employerId === user?.id);
    return jobRecord(world, job, locale, user?.id);
  }),

  call('POST informal-jobs', 'employer', newJob, ({ world, user, body, locale }) =>
    jobRecord(world, postJob(world, user, body), locale, user.id),
  ),

  call(
    'POST informal-applications/jobs/{id}/apply',
    'worker',
    proposalBody,
    ({ world, worker, params, body }) => {
      const job = found(world.localJobs.get(params.id));
      found(job.moderationStatus === 'APPROVED');
      return sentProposal(world, propose(world, worker, job, body));
    },
  ),

  call('GET informal-applications/my-applications', 'signed in', ({ world, user, query }) => {
    const mine = [...world.proposals.values()].filter(
      ({ workerId }) => world.workers.get(workerId)!.userId === user.id,
    );
    return page('A', query, mine.sort(byNewest), (proposal) => sentProposal(world, proposal));
  }),

  call(
    'GET informal-applications/jobs/{id}/applications',
    'employer',
    ({ world, user, params, query, locale }) => {
      const job = found(world.localJobs.get(params.id));
      found(job.employerId === user.id);
      const received = proposalsOn(world, job);
      for (const proposal of received) proposal.seenByEmployer = true;
      return page('A', query, received.sort(byNewest), (row) => receivedProposal(world, row, locale));
    },
  ),
];

/** What the check of a new job ends with. */
export function decideJob(world: World, id: number, verdict: 'APPROVED' | 'REJECTED', reason = ''): LocalJob {
  const job = found(world.localJobs.get(id));
  if (job.moderationStatus !== 'PENDING') refuse(409, 'wrongState');
  Object.assign(job, { moderationStatus: verdict, changedAt: instant(world) });
  if (verdict === 'APPROVED') job.status = 'OPEN';
  else job.moderationRejectionReason = reason;
  notify(world, job.employerId, `localJob${verdict}`, job.id, { job: job.title, reason });
  return job;
}

export const localJobDeskCalls = [
  call(
    'POST /desk/local-jobs/{id}',
    'desk',
    z.object({ moderationStatus: z.enum(['APPROVED', 'REJECTED']), reason: z.string().optional() }),
    ({ world, params, body, locale }) => {
      const job = decideJob(world, params.id, body.moderationStatus, body.reason);
      return jobRecord(world, job, locale, job.employerId);
    },
  ),
];
