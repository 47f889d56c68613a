import type { AttentionKind, InformalWorkerDashboard, JobSeekerDashboard } from '@/data/dashboards/records';
import { ofUser } from '../accounts';
import { call } from '../route';
import type { Application } from '../tables/hiring';
import { DAY, dayInKigali, type World } from '../world';
import { applicationsOf, nextInterview } from './applications';
import { hasOpenCounter } from './bookings';
import { companyOfJob } from './jobs';
import { professionalStrength } from './professional-profile';

type Action = { kind: AttentionKind; at?: string };

/** What an application may want from the job seeker, the most urgent first. */
const ORDER: AttentionKind[] = [
  'INTERVIEW_CONFIRM',
  'OFFER_RESPONSE',
  'ASSESSMENT_DUE',
  'INTERVIEW_UPCOMING',
  'FOLLOW_UP',
  'AWAITING',
];
const isOnlyNews = ({ kind }: Action) => kind === 'INTERVIEW_UPCOMING' || kind === 'AWAITING';

function actionOf(world: World, application: Application): Action | undefined {
  const { status, changedAt } = application;
  if (status === 'HIRED' || status === 'REJECTED') return undefined;
  const interview = nextInterview(world, application);
  const changed = Date.parse(changedAt);
  if (interview && interview.status !== 'ACCEPTED') {
    return { kind: 'INTERVIEW_CONFIRM', at: interview.startTime };
  }
  if (status === 'OFFER_MADE') return { kind: 'OFFER_RESPONSE' };
  if (status === 'ASSESSMENT_PENDING') {
    return { kind: 'ASSESSMENT_DUE', at: new Date(changed + 5 * DAY).toISOString() };
  }
  if (interview) return { kind: 'INTERVIEW_UPCOMING', at: interview.startTime };
  if (changed <= world.now() - 10 * DAY) return { kind: 'FOLLOW_UP' };
  return status === 'IN_REVIEW' ? undefined : { kind: 'AWAITING' };
}

/** An application's job in the few words of a dashboard. */
function jobOf(world: World, { jobId }: Application) {
  const job = world.jobs.get(jobId)!;
  const company = companyOfJob(world, job);
  return { title: job.title, company: company && { name: company.name } };
}

export const dashboardCalls = [
  call('GET dashboard/jobseeker/stats', 'signed in', ({ world, user, locale }): JobSeekerDashboard => {
    const applications = applicationsOf(world, user.id);
    const views = world.profileViews.get(user.id) ?? { current: 0, previous: 0 };
    const profile = ofUser(world.professionals, user);
    const [next] = applications
      .flatMap((application) => {
        const interview = nextInterview(world, application);
        return interview ? { application, interview } : [];
      })
      .sort((a, b) => a.interview.startTime.localeCompare(b.interview.startTime));
    const attention = applications
      .flatMap((application) => {
        const action = actionOf(world, application);
        return action ? { id: application.id, ...jobOf(world, application), action } : [];
      })
      .sort((a, b) => ORDER.indexOf(a.action.kind) - ORDER.indexOf(b.action.kind));
    return {
      weeklyStats: { profileViews: views.current },
      momentum: { current: { profileViews: views.current }, previous: { profileViews: views.previous } },
      nextInterview: next
        ? {
            id: next.interview.id,
            startTime: next.interview.startTime,
            type: next.interview.type,
            job: jobOf(world, next.application),
          }
        : null,
      attention,
      needsAction: attention.filter(({ action }) => !isOnlyNews(action)).length,
      totalApplications: applications.length,
      profileCompletionPercentage: profile ? professionalStrength(profile, locale).overallPercentage : 0,
    };
  }),

  call('GET dashboard/informal-worker/stats', 'signed in', ({ world, user }): InformalWorkerDashboard => {
    const worker = ofUser(world.workers, user);
    const bookings = [...world.bookings.values()].filter(({ workerId }) => workerId === worker?.id);
    const today = dayInKigali(world.now());
    const doneThisWeek = bookings.filter(({ statusHistory }) =>
      statusHistory.some(
        ({ status, timestamp }) => status === 'COMPLETED' && Date.parse(timestamp) > world.now() - 7 * DAY,
      ),
    );
    return {
      weeklyEarnings: doneThisWeek.reduce((sum, { totalAmount }) => sum + totalAmount, 0),
      newRequestsToday: bookings.filter(
        ({ statusHistory }) => dayInKigali(statusHistory[0]!.timestamp) === today,
      ).length,
      pendingRequests: bookings.filter((booking) => booking.status === 'PENDING' && !hasOpenCounter(booking))
        .length,
    };
  }),
];
