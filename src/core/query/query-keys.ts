/**
 * The key of every cached piece of server data. A key is reached by each of its beginnings: making
 * `jobs.all` stale makes everything about jobs stale.
 */
export const queryKeys = {
  auth: {
    all: ['auth'],
    me: () => ['auth', 'me'],
    sessions: () => ['auth', 'sessions'],
  },
  jobs: {
    all: ['jobs'],
    latest: () => ['jobs', 'latest'],
    recommended: () => ['jobs', 'recommended'],
    search: (filters: object) => ['jobs', 'search', filters],
    detail: (id: number) => ['jobs', 'detail', id],
    matchSummary: () => ['jobs', 'match-summary'],
  },
  statistics: {
    all: ['statistics'],
    platform: () => ['statistics', 'platform'],
    workerCount: () => ['statistics', 'worker-count'],
    gigCount: () => ['statistics', 'gig-count'],
    professionalCount: () => ['statistics', 'professional-count'],
  },
  explore: {
    all: ['explore'],
    people: () => ['explore', 'people'],
  },
  dashboard: {
    all: ['dashboard'],
    jobSeeker: () => ['dashboard', 'jobseeker'],
    informalWorker: () => ['dashboard', 'informal-worker'],
  },
  profiles: {
    all: ['profiles'],
    mine: () => ['profiles', 'mine'],
    languages: () => ['profiles', 'languages'],
  },
  worker: {
    all: ['worker'],
    myProfile: () => ['worker', 'my-profile'],
  },
  taxonomy: {
    all: ['taxonomy'],
    titles: (type: string) => ['taxonomy', 'titles', type],
    categories: () => ['taxonomy', 'categories'],
    industries: () => ['taxonomy', 'industries'],
    allCategories: (kind?: string | null) => ['taxonomy', 'all-categories', kind ?? 'all'],
    /** The same for the same skills in any order. */
    skills: (ids: readonly number[]) => ['taxonomy', 'skills', [...ids].sort((a, b) => a - b)],
  },
  applications: {
    all: ['applications'],
    mine: () => ['applications', 'mine'],
    detail: (id: number) => ['applications', 'detail', id],
  },
  interviews: {
    all: ['interviews'],
    detail: (id: number) => ['interviews', 'detail', id],
  },
  informalJobs: {
    all: ['informal-jobs'],
    list: (filters: object) => ['informal-jobs', 'list', filters],
    detail: (id: number) => ['informal-jobs', 'detail', id],
    matches: () => ['informal-jobs', 'matches'],
  },
  informalApplications: {
    all: ['informal-applications'],
    mine: () => ['informal-applications', 'mine'],
    forJob: (jobId: number) => ['informal-applications', 'job', jobId],
  },
  informalBookings: {
    all: ['informal-bookings'],
    mine: (status?: string | null) => ['informal-bookings', 'mine', status ?? 'all'],
    asEmployer: (status?: string | null) => ['informal-bookings', 'employer', status ?? 'all'],
    detail: (id: number) => ['informal-bookings', 'detail', id],
  },
  talent: {
    all: ['talent'],
    search: (filters: object) => ['talent', 'search', filters],
    detail: (workerId: number) => ['talent', 'detail', workerId],
  },
  employerJobs: {
    all: ['employer-jobs'],
    mine: () => ['employer-jobs', 'mine'],
  },
  messages: {
    all: ['messages'],
    contacts: () => ['messages', 'contacts'],
    thread: (otherUserId: number) => ['messages', 'thread', otherUserId],
    unread: () => ['messages', 'unread'],
  },
  notifications: {
    all: ['notifications'],
    list: () => ['notifications', 'list'],
    unread: () => ['notifications', 'unread'],
    preferences: () => ['notifications', 'preferences'],
  },
};
