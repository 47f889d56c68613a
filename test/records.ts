import type { ServerSession, User, UserSummary } from '@/core/session/records';
import type {
  InformalRating,
  InformalWorkerProfile,
  PublicWorker,
  ServiceOffering,
} from '@/core/worker/records';
import type { Application, InformalApplication, InterviewWithJob } from '@/data/applications/records';
import type { CounterProposal, InformalBooking } from '@/data/bookings/records';
import type { InformalWorkerDashboard, JobSeekerDashboard } from '@/data/dashboards/records';
import type { Job } from '@/data/jobs/records';
import type { InformalJob, JobLocation } from '@/data/local-jobs/records';
import type { Message, MessageContact } from '@/data/messages/records';
import type { Notification, NotificationPreferences } from '@/data/notifications/records';
import type { ProfessionalProfileRecord } from '@/data/professional-profile/records';

/**
 * One valid record of each kind: `booking({ status: 'ACCEPTED' })`. A test writes only the members that it is
 * about. All tell of the same people: Alice (user 1) hires, Jean (user 2, worker 20) is a plumber.
 */
const example =
  <Kind extends object>(record: Kind) =>
  (changes: Partial<Kind> = {}): Kind => ({ ...record, ...changes });

/** What has happened lies behind every clock, what is planned ahead of it. */
const past = '2025-03-10T08:00:00.000Z';
const planned = { startDate: '2040-05-14T08:00:00.000Z', endDate: '2040-05-14T11:00:00.000Z' };

const alice = { id: 1, name: 'Alice Ingabire' };
const jean = { id: 2, name: 'Jean Habimana' };

/** Alice, whose account is finished. */
export const user = example<User>({
  ...alice,
  email: 'alice@example.com',
  phone_number: '+250788000001',
  preferredLocale: 'en',
  accountType: 'EMPLOYER_AS_INDIVIDUAL',
  activeJobSeekerMode: null,
  activeEmployerMode: null,
  capabilities: { isInformalWorker: false, isProfessionalWorker: false },
  profile: null,
  informalWorkerProfile: null,
  account_type_selected: true,
  profile_minimum_completed: true,
  contact_verified: true,
  job_seeker_mode_selected: false,
  phone_verification_pending: false,
});

/** Jean's account. */
export const localWorkerUser = (changes: Partial<User> = {}) =>
  user({
    ...jean,
    email: null,
    phone_number: '+250788000002',
    accountType: 'JOB_SEEKER',
    activeJobSeekerMode: 'INFORMAL',
    capabilities: { isInformalWorker: true, isProfessionalWorker: false },
    informalWorkerProfile: { id: 20 },
    job_seeker_mode_selected: true,
    ...changes,
  });

export const userSummary = example<UserSummary>({
  ...alice,
  image: null,
  contact_verified: true,
  phoneVerified: true,
});

export const serverSession = example<ServerSession>({
  id: 'session-1',
  userAgent: 'Android',
  assuranceLevel: 'CODE',
  lastUsedAt: past,
});

export const serviceOffering = example<ServiceOffering>({
  id: 30,
  title: 'Leak repair',
  description: 'Finding and closing a leak',
  notIncluded: 'New pipes',
  price: 5000,
  pricingModel: 'HOURLY',
  tags: ['Pipes'],
});

export const rating = example<InformalRating>({
  id: 40,
  rating: 4.7,
  review: 'Quick and tidy.',
  tags: ['Punctual'],
  fromUserId: alice.id,
  fromUser: { name: alice.name, image: null },
  createdAt: past,
});

/** Jean, as others see him. */
export const worker = example<PublicWorker>({
  id: 20,
  user: jean,
  title: 'Plumber',
  localizedTitle: 'Plumber',
  photo: null,
  bio: 'Ten years of pipes, taps and water heaters in Kigali.',
  yearsExperience: 10,
  workLocation: { city: 'Kigali', areaName: 'Gasabo', areaNames: ['Gasabo', 'Kicukiro'], radiusKm: 10 },
  serviceOfferings: [serviceOffering()],
  rate: null,
  rateType: null,
  effectiveAvailability: 'AVAILABLE',
  averageRating: 4.7,
  ratings: [rating()],
  listingSignals: {
    phoneVerified: true,
    identityStatus: 'APPROVED',
    certificationCount: 1,
    referenceCount: 1,
    completedJobs: 6,
    repeatClients: 2,
    responseMinutes: 15,
  },
});

/** Jean, as he sees himself. */
export const workerProfile = example<InformalWorkerProfile>({
  ...worker(),
  user: { ...jean, contact_verified: true, phoneVerified: true },
  categories: [{ id: 1, displayName: 'Plumber', localizedLabel: 'Plumber' }],
  languages: ['Kinyarwanda', 'French'],
  workingDays: ['MON', 'TUE', 'WED', 'THU', 'FRI'],
  typicalHoursStart: '08:00',
  typicalHoursEnd: '17:00',
  certifications: [{ name: 'Plumbing level 3', issuer: 'IPRC Kigali', dateObtained: '2018-06-30' }],
  references: [{ name: 'Olivier Nsengimana', relationship: 'Client', contact: '+250788000005' }],
  identityVerification: { status: 'APPROVED', documentType: 'NATIONAL_ID' },
  portfolioItems: [],
  strengthMetrics: {
    overallPercentage: 100,
    level: 'ALL_STAR',
    sections: [
      { key: 'IDENTITY_AND_STORY', isComplete: true },
      { key: 'SERVICES', isComplete: true },
      { key: 'REACH', isComplete: true },
      { key: 'PROMOTION', isComplete: true },
    ],
    isPromotable: true,
    suggestedImprovements: [],
  },
  availabilityStatus: 'AVAILABLE',
  publishedAt: past,
});

/** Alice's request to Jean. */
export const booking = example<InformalBooking>({
  id: 50,
  status: 'PENDING',
  employerId: alice.id,
  employer: userSummary(),
  workerId: 20,
  worker: { userId: jean.id, user: userSummary(jean) },
  jobId: null,
  serviceLabel: 'Leak repair',
  ...planned,
  totalAmount: 15_000,
  location: 'KG 7 Ave, Kacyiru',
  notes: 'The tap in the kitchen drips.',
  expiresAt: planned.startDate,
  markedAsPaid: false,
  counterProposal: null,
  statusHistory: [{ status: 'PENDING', timestamp: past }],
  ratings: [],
  completionPhotos: [],
});

/** Open until the employer accepts it. */
export const counterProposal = example<CounterProposal>({
  proposedStartDate: '2040-05-15T08:00:00.000Z',
  proposedEndDate: '2040-05-15T11:00:00.000Z',
  proposedRate: 18_000,
  proposedRateType: 'PER_SERVICE',
  note: 'Tomorrow suits me better.',
  acceptedAt: null,
});

const place: JobLocation = { city: 'Kigali', areaName: 'Gasabo', areaNames: ['Gasabo'], country: 'Rwanda' };

/** One of Alice's, as everybody sees it. */
export const localJob = example<InformalJob>({
  id: 60,
  title: 'Repair two bathrooms',
  description: 'Both showers leak, and one basin has to be replaced.',
  status: 'OPEN',
  moderationStatus: 'APPROVED',
  categoryId: 1,
  category: { displayName: 'Plumber', localizedLabel: 'Plumber' },
  employerId: alice.id,
  employer: { name: alice.name },
  location: place,
  startDate: planned.startDate,
  estimatedDuration: '2 days',
  budget: 80_000,
  teamSizeNeeded: 1,
  toolsRequired: ['Pipe wrench'],
  toolsProvided: [],
  photos: [],
  createdAt: past,
  applications: [],
});

/** Jean's, on that job. */
export const proposal = example<InformalApplication>({
  id: 70,
  jobId: 60,
  status: 'IN_REVIEW',
  createdAt: past,
  proposedRate: 75_000,
  notes: 'I can start in the morning.',
  job: { title: 'Repair two bathrooms', employer: { name: alice.name }, location: place, budget: 80_000 },
  worker: {
    id: 20,
    user: { name: jean.name },
    title: 'Plumber',
    localizedTitle: 'Plumber',
    photo: null,
    workLocation: worker().workLocation,
    averageRating: 4.7,
  },
});

/** From Jean to Alice, unread. */
export const message = example<Message>({
  id: 80,
  clientId: 'm-80',
  senderId: jean.id,
  recipientId: alice.id,
  type: 'TEXT',
  content: 'I am on my way.',
  fileUrl: null,
  bookingId: null,
  sentAt: past,
  readAt: null,
});

/** Jean, in Alice's inbox. */
export const contact = example<MessageContact>({
  profile: { user: jean, photo: null },
  unreadCount: 1,
  lastMessage: message(),
  lastMessageAt: past,
  context: null,
});

export const notification = example<Notification>({
  id: 90,
  type: 'BOOKING_STATUS',
  title: 'Booking accepted',
  message: 'Jean Habimana accepted your booking.',
  isRead: false,
  createdAt: past,
  target: { type: 'BOOKING', id: 50 },
});

export const notificationPreferences = example<NotificationPreferences>({
  pushEnabled: true,
  messagePushEnabled: true,
  bookingPushEnabled: true,
  applicationPushEnabled: true,
  jobMatchPushEnabled: true,
  jobMatchEmailEnabled: true,
  notificationFrequency: 'IMMEDIATE',
  quietHoursStart: null,
  quietHoursEnd: null,
  quietHoursTimezone: 'Africa/Kigali',
});

const company = { name: 'Kivu Builders', logo: null };

export const job = example<Job>({
  id: 100,
  title: 'Accountant',
  type: 'FULL_TIME',
  isRemote: false,
  location: 'Kigali',
  createdAt: past,
  deadline: planned.startDate,
  description: 'You keep the books of three building sites.',
  salary: 'RWF 600,000 a month',
  paymentFrequency: 'MONTHLY',
  skills: [{ name: 'Bookkeeping' }, { name: 'Excel' }],
  industry: { displayName: 'Finance' },
  company: { ...company, claimed: true, _count: { jobs: 3 } },
  user: { name: 'Olivier Nsengimana' },
  screeningQuestions: [],
});

export const interview = example<InterviewWithJob>({
  id: 110,
  status: 'PROPOSED',
  type: 'virtual',
  startTime: planned.startDate,
  endTime: '2040-05-14T09:00:00.000Z',
  location: 'https://meet.example.com/kivu',
  interviewers: [{ id: 5, name: 'Olivier Nsengimana', image: null, position: 'Director' }],
  application: { job: { title: 'Accountant', userId: 5, company } },
});

export const application = example<Application>({
  id: 120,
  status: 'IN_REVIEW',
  createdAt: past,
  coverLetter: 'I have closed the books of four companies.',
  job: { id: 100, title: 'Accountant', userId: 5, company },
  interviews: [],
});

export const professionalProfile = example<ProfessionalProfileRecord>({
  id: 130,
  user: { name: 'Claudine Uwimana' },
  title: 'Accountant',
  photo: null,
  bio: 'I keep books that every auditor likes to read.',
  location: { country: 'Rwanda', location: 'Gasabo', district: 'Gasabo', districts: ['Gasabo'] },
  skills: [{ id: 1, name: 'Bookkeeping' }],
  experiences: [],
  educations: [],
  languages: [],
  cvUrl: null,
  strengthMetrics: { overallPercentage: 30, sections: [], suggestedImprovements: ['Add your CV.'] },
});

/** With nothing in it. */
export const jobSeekerDashboard = example<JobSeekerDashboard>({
  weeklyStats: { profileViews: 0 },
  momentum: { current: { profileViews: 0 }, previous: { profileViews: 0 } },
  nextInterview: null,
  attention: [],
  needsAction: 0,
  totalApplications: 0,
  profileCompletionPercentage: 30,
});

export const workerDashboard = example<InformalWorkerDashboard>({
  weeklyEarnings: 0,
  newRequestsToday: 0,
  pendingRequests: 0,
});
