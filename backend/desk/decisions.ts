import { APPLICATION_STATUSES } from '../domains/applications';
import { nameOf } from '../domains/people';
import type { World } from '../world';
import { html } from './html';

type Markup = ReturnType<typeof html>;

/** What waits for somebody outside the app: moderators, employers, support. The newest stands first. */
export const decisions = (world: World) => [
  group('jobs', 'Local jobs in review', localJobs(world)),
  group('identity', 'Identity checks', identityChecks(world)),
  group('proposals', 'Proposals on local jobs', proposals(world)),
  group('applications', 'Applications to professional jobs', applications(world)),
  group('interviews', 'Interviews', interviews(world)),
  group('disputes', 'Disputed bookings', disputes(world)),
];

const group = (id: string, title: string, items: Markup[]) =>
  html`<section id="${id}">
    <details>
      <summary>${title} <span class="count">${items.length}</span></summary>
      ${items.length === 0 && html`<p class="empty">Nothing waits here.</p>`}
      <ul>
        ${items.toReversed()}
      </ul>
    </details>
  </section>`;

/** A button sends the form's fields, and its own name and value, as JSON. */
const choice = (name: string, value: string, label: string) =>
  html`<button name="${name}" value="${value}">${label}</button>`;

const isIn = (statuses: string[]) => (row: { status: string }) => statuses.includes(row.status);

const localJobs = (world: World) =>
  [...world.localJobs.values()]
    .filter(({ moderationStatus }) => moderationStatus === 'PENDING')
    .map(
      (job) =>
        html`<li>
          <b>${job.title}</b> <small>${nameOf(world, job.employerId)}</small>
          <p>${job.description}</p>
          <form data-post="/desk/local-jobs/${job.id}">
            ${choice('moderationStatus', 'APPROVED', 'Approve')}
            <input name="reason" placeholder="Reason, if you reject it" aria-label="Reason" />
            ${choice('moderationStatus', 'REJECTED', 'Reject')}
          </form>
        </li>`,
    );

const identityChecks = (world: World) =>
  [...world.workers.values()]
    .filter(({ identityVerification }) => identityVerification?.status === 'PENDING')
    .map(
      ({ id, userId, title }) =>
        html`<li>
          <b>${nameOf(world, userId)}</b> <small>${title}</small>
          <img src="/desk/documents/${id}" alt="The document" loading="lazy" />
          <form data-post="/desk/identity-checks/${id}">
            ${choice('status', 'APPROVED', 'Approve')}
            <input name="reason" placeholder="Reason, if you reject it" aria-label="Reason" />
            ${choice('status', 'REJECTED', 'Reject')}
          </form>
        </li>`,
    );

const proposals = (world: World) =>
  [...world.proposals.values()].filter(isIn(['IN_REVIEW', 'SHORTLISTED'])).map(
    ({ id, jobId, workerId, status, proposedRate }) =>
      html`<li>
        <b>${nameOf(world, world.workers.get(workerId)!.userId)}</b>
        <small>${world.localJobs.get(jobId)?.title}, ${proposedRate.toLocaleString('en')} RWF</small>
        <form data-post="/desk/proposals/${id}">
          ${status === 'IN_REVIEW' && choice('status', 'SHORTLISTED', 'Shortlist')}
          ${choice('status', 'ACCEPTED', 'Accept')} ${choice('status', 'REJECTED', 'Reject')}
        </form>
      </li>`,
  );

const applications = (world: World) =>
  [...world.applications.values()]
    .filter((row) => !isIn(['HIRED', 'REJECTED'])(row))
    .map(
      ({ id, userId, jobId, status }) =>
        html`<li>
          <b>${nameOf(world, userId)}</b> <small>${world.jobs.get(jobId)?.title}</small>
          <form data-post="/desk/applications/${id}">
            <select name="status" aria-label="Status">
              ${APPLICATION_STATUSES.map(
                (each) =>
                  html`<option value="${each}" ${each === status && 'selected'}>${wordsOf(each)}</option>`,
              )}
            </select>
            <button>Move</button>
          </form>
          <details>
            <summary>Propose an interview</summary>
            <form data-post="/desk/applications/${id}/interviews">
              <label>Start <input type="datetime-local" name="startTime" required /></label>
              <label>End <input type="datetime-local" name="endTime" required /></label>
              <select name="type" aria-label="Kind">
                <option value="virtual">Online</option>
                <option value="in-person">In person</option>
              </select>
              <input name="location" placeholder="Place or link" aria-label="Place or link" />
              <button>Propose</button>
            </form>
          </details>
        </li>`,
    );

const interviews = (world: World) =>
  [...world.interviews.values()]
    .filter(isIn(['PROPOSED', 'SCHEDULED', 'ACCEPTED']))
    .map(({ id, applicationId, startTime, status }) => {
      const application = world.applications.get(applicationId)!;
      return html`<li>
        <b>${nameOf(world, application.userId)}</b>
        <small>
          ${world.jobs.get(application.jobId)?.title}, <time datetime="${startTime}">${startTime}</time>,
          ${wordsOf(status).toLowerCase()}
        </small>
        <form data-post="/desk/interviews/${id}">
          ${status === 'PROPOSED' && choice('status', 'SCHEDULED', 'Schedule')}
          ${choice('status', 'COMPLETED', 'Complete')} ${choice('status', 'CANCELLED', 'Cancel')}
        </form>
      </li>`;
    });

const disputes = (world: World) =>
  [...world.bookings.values()].filter(isIn(['DISPUTED'])).map(
    ({ id, employerId, workerId, serviceLabel }) =>
      html`<li>
        <b>${serviceLabel}</b>
        <small>${nameOf(world, employerId)} and ${nameOf(world, world.workers.get(workerId)!.userId)}</small>
        <form data-post="/desk/bookings/${id}">${choice('status', 'COMPLETED', 'Settle as completed')}</form>
      </li>`,
  );

/** "IN_REVIEW" as people write it. */
const wordsOf = (status: string) => status.charAt(0) + status.slice(1).toLowerCase().replace(/_/g, ' ');
