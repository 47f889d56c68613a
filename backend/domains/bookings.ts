import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';
import type { PricingModel } from '@/core/worker/records';
import type { BookingStatus, InformalBooking } from '@/data/bookings/records';
import { languageOf } from '../codes';
import { page } from '../page';
import { found, mustBeVerified, refuse } from '../refuse';
import { call } from '../route';
import type { Account } from '../tables/accounts';
import type { Worker } from '../tables/profiles';
import type { Booking, Proposal, Rating } from '../tables/work';
import type { Locale, TextKey } from '../texts';
import { dayInKigali, HOUR, instant, type World } from '../world';
import { amountOf, judgeMove, type Mover } from './booking-rules';
import { ownImage } from './files';
import { followBooking, isLive, jobForBooking } from './local-jobs';
import type { NoticeName } from './notices';
import { notify } from './notifications';
import { nameOf, summaryOf } from './people';
import { isPublic, ratingRecord } from './public-workers';
import { localizedTitle } from './taxonomy';

type Party = 'employer' | 'worker';

/** The user ids of both parties. */
export const partiesOf = (world: World, { employerId, workerId }: Booking): Record<Party, number> => ({
  employer: employerId,
  worker: world.workers.get(workerId)!.userId,
});

const UNFINISHED: BookingStatus[] = [
  'PENDING',
  'ACCEPTED',
  'IN_PROGRESS',
  'AWAITING_CONFIRMATION',
  'DISPUTED',
];
export const isUnfinished = ({ status }: Booking) => UNFINISHED.includes(status);

/** The worker suggested other terms, and the employer has not answered. */
export const hasOpenCounter = ({ status, counterProposal }: Booking) =>
  status === 'PENDING' && counterProposal !== null;

export function bookingRecord(world: World, booking: Booking, locale: Locale): InformalBooking {
  const {
    employerContactNumber: _number,
    changedAt: _at,
    answeredAt: _answered,
    movedBy: _by,
    ...sent
  } = booking;
  const { employer, worker } = partiesOf(world, booking);
  const job = booking.jobId ? world.localJobs.get(booking.jobId) : undefined;
  const ratings = [...world.ratings.values()].filter(({ bookingId }) => bookingId === booking.id);
  return {
    ...sent,
    serviceLabel: localizedTitle(world, booking.serviceLabel, locale),
    expiresAt: booking.status === 'PENDING' ? booking.expiresAt : undefined,
    rate: booking.totalAmount,
    employer: summaryOf(world, employer),
    worker: { userId: worker, user: summaryOf(world, worker) },
    job: job && { id: job.id, title: job.title },
    ratings: ratings.map((rating) => ratingRecord(world, rating)),
  };
}

/** The caller's booking and side in it; for everybody else it does not exist. */
function ownBooking(world: World, user: Account, id: number): { booking: Booking; party: Party } {
  const booking = found(world.bookings.get(id));
  const { employer, worker } = partiesOf(world, booking);
  found(user.id === employer || user.id === worker);
  return { booking, party: user.id === employer ? 'employer' : 'worker' };
}

type Settled = Exclude<BookingStatus, 'PENDING'>;

/** Brings a booking into a status, with what follows for its local job, and tells whom it concerns. */
function move(world: World, booking: Booking, to: Settled, by: Mover, at = instant(world)) {
  Object.assign(booking, { status: to, movedBy: by, changedAt: at });
  booking.statusHistory.push({ status: to, timestamp: at });
  followBooking(world, booking);
  const { employer, worker } = partiesOf(world, booking);
  if (by !== 'employer') tell(world, booking, employer, noticeOf(to, by));
  if (by !== 'worker') tell(world, booking, worker, noticeOf(to, by));
}

function noticeOf(to: Settled, by: Mover): NoticeName {
  if (by === 'desk') return 'bookingSettled';
  // All that an employer can accept is the worker's own terms.
  return to === 'ACCEPTED' && by === 'employer' ? 'counterAccepted' : `booking${to}`;
}

/** Tells one party what the other did. */
function tell(world: World, booking: Booking, userId: number, notice: NoticeName, facts: object = {}) {
  const { employer, worker } = partiesOf(world, booking);
  const name = nameOf(world, userId === employer ? worker : employer);
  const language = languageOf(world.accounts.get(userId));
  const service = localizedTitle(world, booking.serviceLabel, language);
  notify(world, userId, notice, booking.id, { name, service, ...facts });
}

/** Requests that nobody answered in time. */
export function expireRequests(world: World) {
  for (const booking of world.bookings.values()) {
    const { status, expiresAt } = booking;
    if (status === 'PENDING' && expiresAt && Date.parse(expiresAt) <= world.now()) {
      move(world, booking, 'EXPIRED', 'clock', expiresAt);
    }
  }
}

/** A time slot ahead, as instants; the names are those of the body, for its field errors. */
function slotOf(world: World, [startName, start]: [string, string], [endName, end]: [string, string]) {
  const slot = { startDate: new Date(start).toISOString(), endDate: new Date(end).toISOString() };
  if (slot.startDate < instant(world)) refuseField(startName, 'startPassed');
  if (slot.endDate <= slot.startDate) refuseField(endName, 'endBeforeStart');
  return slot;
}

const refuseField = (name: string, message: TextKey) =>
  refuse(422, 'VALIDATION_ERROR', { fields: [{ path: [name], type: 'custom', message }] });

const date = z.iso.datetime({ offset: true });

const request = z.object({
  workerId: z.int(),
  serviceOfferingId: z.int().optional(),
  startDate: date,
  endDate: date,
  location: z.string().refine((place) => place.trim(), 'placeNeeded' satisfies TextKey),
  employerContactNumber: z.string().optional(),
  notes: z.string().max(2000).optional(),
});

export function requestBooking(world: World, user: Account, body: z.infer<typeof request>): Booking {
  mustBeVerified(user);
  const worker = found(world.workers.get(body.workerId));
  found(isPublic(world, worker));
  if (worker.availabilityStatus === 'UNAVAILABLE') refuse(409, 'workerPaused');
  const service = worker.serviceOfferings.find(({ id }) => id === body.serviceOfferingId);
  if (!service && (body.serviceOfferingId || worker.serviceOfferings.length > 0)) {
    refuseField('serviceOfferingId', 'serviceNeeded');
  }
  const slot = slotOf(world, ['startDate', body.startDate], ['endDate', body.endDate]);
  const [now, inTwoDays] = [instant(world), instant(world, 48 * HOUR)];
  const booking: Booking = {
    id: world.nextId(),
    status: 'PENDING',
    employerId: user.id,
    workerId: worker.id,
    jobId: jobForBooking(world, user.id, worker.id),
    serviceLabel: service?.title ?? worker.title,
    ...slot,
    totalAmount: priceOf(worker, service, slot),
    location: body.location,
    employerContactNumber: body.employerContactNumber,
    notes: body.notes,
    expiresAt: inTwoDays < slot.startDate ? inTwoDays : slot.startDate,
    markedAsPaid: false,
    counterProposal: null,
    statusHistory: [{ status: 'PENDING', timestamp: now }],
    completionPhotos: [],
    changedAt: now,
    movedBy: 'employer',
  };
  world.bookings.set(booking.id, booking);
  tell(world, booking, worker.userId, 'bookingRequested');
  return booking;
}

/** What the service costs for this time, or the worker's own rate when they have no services. */
function priceOf(
  worker: Worker,
  service: Worker['serviceOfferings'][number] | undefined,
  { startDate, endDate }: { startDate: string; endDate: string },
) {
  if (service) return amountOf(service.pricingModel, service.price, startDate, endDate);
  return amountOf((worker.rateType ?? 'HOURLY') as PricingModel, worker.rate, startDate, endDate);
}

const change = z.object({
  status: z.enum([
    'ACCEPTED',
    'DECLINED',
    'CANCELLED',
    'IN_PROGRESS',
    'AWAITING_CONFIRMATION',
    'DISPUTED',
    'COMPLETED',
  ]),
  declineReason: z.string().optional(),
  cancellationReason: z.string().optional(),
  completionPhotos: z.array(z.string()).max(6).optional(),
  completionNote: z.string().max(500).optional(),
});

export function changeStatus(world: World, user: Account, id: number, body: z.infer<typeof change>): Booking {
  const { booking, party } = ownBooking(world, user, id);
  const { status, declineReason, cancellationReason, completionPhotos = [], completionNote } = body;
  if (booking.status === status && booking.movedBy === party) return booking;

  const verdict = judgeMove(booking.status, status, party);
  if (verdict === 'notYours') refuse(403, 'notYourMove');
  if (verdict === 'wrongState') refuse(409, 'wrongState');
  if (party === 'worker' && hasOpenCounter(booking)) refuse(409, 'counterOpen');

  if (status === 'ACCEPTED' || status === 'DECLINED') booking.answeredAt = instant(world);
  if (status === 'DECLINED') booking.declineReason = declineReason;
  if (status === 'CANCELLED') booking.cancellationReason = cancellationReason;
  if (status === 'AWAITING_CONFIRMATION') {
    booking.completionPhotos = completionPhotos.map((address) => ownImage(world, user, address));
    booking.completionNote = completionNote;
  }
  move(world, booking, status, party);
  return booking;
}

const counter = z.object({
  proposedStartDate: date,
  proposedEndDate: date,
  proposedRate: z.number().positive(),
  proposedRateType: z.enum(['HOURLY', 'DAILY', 'PER_SERVICE']),
  note: z.string().max(200).optional(),
});

export function suggestTerms(
  world: World,
  user: Account,
  id: number,
  body: z.infer<typeof counter>,
): Booking {
  const { booking, party } = ownBooking(world, user, id);
  if (party !== 'worker') refuse(403, 'notYourMove');
  if (booking.status !== 'PENDING') refuse(409, 'wrongState');
  const slot = slotOf(
    world,
    ['proposedStartDate', body.proposedStartDate],
    ['proposedEndDate', body.proposedEndDate],
  );
  const terms = {
    ...body,
    proposedStartDate: slot.startDate,
    proposedEndDate: slot.endDate,
    acceptedAt: null,
  };
  if (booking.counterProposal) {
    return isDeepStrictEqual(booking.counterProposal, terms) ? booking : refuse(409, 'counterOpen');
  }
  booking.counterProposal = terms;
  booking.changedAt = booking.answeredAt = instant(world);
  tell(world, booking, booking.employerId, 'bookingCountered');
  return booking;
}

export function acceptTerms(world: World, user: Account, id: number): Booking {
  const { booking, party } = ownBooking(world, user, id);
  if (party !== 'employer') refuse(403, 'notYourMove');
  const terms = booking.counterProposal;
  if (booking.status === 'ACCEPTED' && terms?.acceptedAt) return booking;
  if (!terms || !hasOpenCounter(booking)) refuse(409, 'wrongState');
  terms.acceptedAt = instant(world);
  booking.startDate = terms.proposedStartDate;
  booking.endDate = terms.proposedEndDate;
  booking.totalAmount = amountOf(
    terms.proposedRateType,
    terms.proposedRate,
    booking.startDate,
    booking.endDate,
  );
  move(world, booking, 'ACCEPTED', 'employer');
  return booking;
}

export function markPaid(world: World, user: Account, id: number): Booking {
  const { booking, party } = ownBooking(world, user, id);
  if (party !== 'employer') refuse(403, 'notYourMove');
  if (booking.status !== 'COMPLETED') refuse(409, 'wrongState');
  if (!booking.markedAsPaid) {
    booking.markedAsPaid = true;
    booking.changedAt = instant(world);
    tell(world, booking, partiesOf(world, booking).worker, 'bookingPaid');
  }
  return booking;
}

const stars = z.int().min(1).max(5);
const rating = z.object({
  bookingId: z.int(),
  workerId: z.int(),
  workQuality: stars,
  communication: stars,
  timeliness: stars,
  review: z.string().max(2000).optional(),
  tags: z.array(z.string()).optional(),
});

export function rate(world: World, user: Account, body: z.infer<typeof rating>): Rating {
  const { booking, party } = ownBooking(world, user, body.bookingId);
  if (party !== 'employer') refuse(403, 'notYourMove');
  found(booking.workerId === body.workerId);
  if (booking.status !== 'COMPLETED') refuse(409, 'wrongState');
  if ([...world.ratings.values()].some(({ bookingId }) => bookingId === booking.id)) {
    refuse(409, 'alreadyRated');
  }
  const mean = (body.workQuality + body.communication + body.timeliness) / 3;
  const row: Rating = {
    id: world.nextId(),
    bookingId: booking.id,
    workerId: booking.workerId,
    fromUserId: user.id,
    rating: Math.round(mean * 10) / 10,
    review: body.review,
    tags: body.tags ?? [],
    createdAt: instant(world),
  };
  world.ratings.set(row.id, row);
  booking.changedAt = row.createdAt;
  tell(world, booking, partiesOf(world, booking).worker, 'rated', { rating: row.rating });
  return row;
}

/** One side's bookings: unfinished ones first, then by their last change. */
function listed(world: World, side: Party, userId: number, status: string | undefined) {
  return [...world.bookings.values()]
    .filter((booking) => partiesOf(world, booking)[side] === userId && (!status || booking.status === status))
    .sort(
      (a, b) =>
        Number(isUnfinished(b)) - Number(isUnfinished(a)) ||
        b.changedAt.localeCompare(a.changedAt) ||
        b.id - a.id,
    );
}

export const bookingCalls = [
  call('GET informal-bookings/worker', 'signed in', ({ world, user, query, locale }) =>
    page('B', query, listed(world, 'worker', user.id, query.status), (row) =>
      bookingRecord(world, row, locale),
    ),
  ),
  call('GET informal-bookings/employer', 'signed in', ({ world, user, query, locale }) =>
    page('B', query, listed(world, 'employer', user.id, query.status), (row) =>
      bookingRecord(world, row, locale),
    ),
  ),
  call('GET informal-bookings/{id}', 'signed in', ({ world, user, params, locale }) =>
    bookingRecord(world, ownBooking(world, user, params.id).booking, locale),
  ),
  call('POST informal-bookings', 'employer', request, ({ world, user, body, locale }) =>
    bookingRecord(world, requestBooking(world, user, body), locale),
  ),
  call('PUT informal-bookings/{id}/status', 'signed in', change, ({ world, user, params, body, locale }) =>
    bookingRecord(world, changeStatus(world, user, params.id, body), locale),
  ),
  call(
    'PUT informal-bookings/{id}/counter-propose',
    'signed in',
    counter,
    ({ world, user, params, body, locale }) =>
      bookingRecord(world, suggestTerms(world, user, params.id, body), locale),
  ),
  call('PUT informal-bookings/{id}/counter-proposal/accept', 'signed in', ({ world, user, params, locale }) =>
    bookingRecord(world, acceptTerms(world, user, params.id), locale),
  ),
  call('PUT informal-bookings/{id}/mark-paid', 'signed in', ({ world, user, params, locale }) =>
    bookingRecord(world, markPaid(world, user, params.id), locale),
  ),
  call('POST informal-ratings', 'employer', rating, ({ world, user, body }) =>
    ratingRecord(world, rate(world, user, body)),
  ),
];

/** An accepted proposal becomes a booking on its own terms: its price, and its day from morning or noon on. */
function bookProposal(world: World, proposal: Proposal): Booking {
  const worker = world.workers.get(proposal.workerId)!;
  const job = world.localJobs.get(proposal.jobId)!;
  const day = dayInKigali(proposal.availability.startDate);
  const start = proposal.availability.preferredTime === 'Afternoon' ? '13:00' : '08:00';
  const now = instant(world);
  const booking: Booking = {
    id: world.nextId(),
    status: 'ACCEPTED',
    employerId: job.employerId,
    workerId: worker.id,
    jobId: job.id,
    serviceLabel: worker.title,
    startDate: new Date(`${day}T${start}:00+02:00`).toISOString(),
    endDate: new Date(`${day}T17:00:00+02:00`).toISOString(),
    totalAmount: proposal.proposedRate,
    location: `${job.location.areaName}, ${job.location.city}`,
    notes: proposal.notes,
    markedAsPaid: false,
    counterProposal: null,
    statusHistory: [
      { status: 'PENDING', timestamp: now },
      { status: 'ACCEPTED', timestamp: now },
    ],
    completionPhotos: [],
    changedAt: now,
    movedBy: 'desk',
  };
  world.bookings.set(booking.id, booking);
  followBooking(world, booking);
  return booking;
}

/** The employer's answer to a proposal, which they can't give in the app. */
export function decideProposal(
  world: World,
  id: number,
  status: 'SHORTLISTED' | 'ACCEPTED' | 'REJECTED',
): Booking | undefined {
  const proposal = found(world.proposals.get(id));
  const job = world.localJobs.get(proposal.jobId)!;
  if (!isLive(proposal) || job.status !== 'OPEN') refuse(409, 'wrongState');
  proposal.status = status;
  const booking = status === 'ACCEPTED' ? bookProposal(world, proposal) : undefined;
  const { userId } = world.workers.get(proposal.workerId)!;
  const facts = { name: nameOf(world, job.employerId), job: job.title };
  notify(world, userId, `proposal${status}`, job.id, facts);
  return booking;
}

export const bookingDeskCalls = [
  call(
    'POST /desk/proposals/{id}',
    'desk',
    z.object({ status: z.enum(['SHORTLISTED', 'ACCEPTED', 'REJECTED']) }),
    ({ world, params, body }) => ({ bookingId: decideProposal(world, params.id, body.status)?.id }),
  ),

  call(
    'POST /desk/bookings/{id}',
    'desk',
    z.object({ status: z.literal('COMPLETED') }),
    ({ world, params, body, locale }) => {
      const booking = found(world.bookings.get(params.id));
      if (judgeMove(booking.status, body.status, 'desk') !== 'fine') refuse(409, 'wrongState');
      move(world, booking, body.status, 'desk');
      return bookingRecord(world, booking, locale);
    },
  ),
];
