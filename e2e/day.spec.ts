import type { Locale } from '../src/i18n/t';
import { held, test, type Desk } from './fixtures';
import { person, type Person } from './person';

/** From the welcome screen to the first question about the work. */
async function signUp(
  { page, press, choose, field, text }: Person,
  goal: 'local' | 'professional' | 'employer',
  { name, phone, email }: { name: string; phone: string; email?: string },
) {
  await page.goto('/');
  await press('welcome.getStarted');
  await press('common.continue');
  await choose(text(`accountType.${goal}.title`));
  await press(`accountType.cta.${goal}`);
  if (email) {
    await field('email.label').fill(email);
    await press('common.continue');
  }
  await field('phone.nameLabel').fill(name);
  await field('phone.label').fill(phone);
  await press('phone.createAccount');
}

const job = 'Robinet qui fuit à la cuisine';

/** An employer who writes in French posts a job on the way through the sign-up, and the desk approves it. */
async function postJob(odile: Person, desk: Desk) {
  const { page, press, open, pick, field, text, sees } = odile;
  await signUp(odile, 'employer', {
    name: 'Odile Kamikazi',
    phone: '0788 555 201',
    email: 'odile@example.com',
  });
  await open(text('employerOnboarding.intent.post.title'));
  await field('otp.title').fill(await desk.codeFor('+250788555201'));
  await field('postJob.fields.title').fill(job);
  await field('postJob.fields.description').fill('Il goutte jour et nuit. Les pièces sont là.');
  await pick('postJob.fields.category', 'Plombier');
  await pick('postJob.fields.startDate', text('format.tomorrow'));
  await press('common.continue');
  await pick('postJob.fields.district', 'Huye');
  await pick('postJob.fields.estimatedDuration', text('postJob.durations.hours'));
  await press('common.continue');
  await press('postJob.review.submit');
  await press('postJob.posted.myJobs');

  const [{ id }] = await held(page, 'informal-jobs/mine?per_page=1');
  await desk.post(`local-jobs/${id}`, { moderationStatus: 'APPROVED' });
  await sees('employer.jobStatus.OPEN');
}

/** A plumber who speaks Kinyarwanda, from the first question to a public profile. */
async function goLive(thierry: Person, desk: Desk) {
  const { press, pick, choose, field, text, sees } = thierry;
  await signUp(thierry, 'local', { name: 'Thierry Rukundo', phone: '0788 555 202' });
  await press('common.notNow');
  await pick('localOnboarding.basics.title', 'Umutekinisiye w’amazi');
  await field('localOnboarding.basics.bio').fill('Nsana robine n’impombo i Huye kuva mu 2016.');
  await field('localOnboarding.basics.years').fill('10');
  await press('common.continue');

  await press('localOnboarding.services.add');
  await pick('onboarding.service.title', 'Gusana ahava amazi');
  await field('onboarding.service.description').fill('Robine nshya n’umurimo wayo.');
  await field('onboarding.service.priceLabel').fill('6000');
  await press('onboarding.service.save');
  await sees('localOnboarding.services.added', { count: 1 });
  await press('common.continue');

  await pick('onboarding.area.districts', 'Huye', 'onboarding.area.useDistricts');
  await choose(text('common.days.SAT.name'));
  await press('common.continue');
  await press('common.skipForNow');
  await press('localOnboarding.review.verifyAndPublish');
  await field('otp.title').fill(await desk.codeFor('+250788555202'));
  await sees('localOnboarding.published.live');
}

/** A job seeker brings a CV, applies, is invited and gets an offer. */
async function findPost(nadege: Person, desk: Desk) {
  const { page, press, open, text, sees } = nadege;
  await signUp(nadege, 'professional', {
    name: 'Nadège Isimbi',
    phone: '0788 555 203',
    email: 'nadege@example.com',
  });
  await open(text('proOnboarding.start.import.title'));
  const chooser = page.waitForEvent('filechooser');
  await press('proOnboarding.dropzone.label');
  await (await chooser).setFiles('backend/samples/solange-cv.pdf');
  await press('proOnboarding.review.submit');
  await press('proOnboarding.success.verify');
  await nadege.field('otp.title').fill(await desk.codeFor('+250788555203'));

  await open('Receptionist');
  await press('jobs.detail.apply');
  await sees('jobs.apply.coverNote');
  await press('jobs.detail.apply');
  await sees('jobs.applied.title');
  await press('localJobs.applied.track');

  const [{ id }] = await held(page, 'applications/mine');
  const inHours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString();
  await desk.post(`applications/${id}/interviews`, {
    type: 'virtual',
    startTime: inHours(20),
    endTime: inHours(21),
    stageName: 'First talk',
  });
  await open('First talk');
  await press('interviews.attendance.confirm');
  await sees('interviews.attendance.confirmed');
  await press('applications.detail.back');
  await desk.post(`applications/${id}`, { status: 'OFFER_MADE' });
  await open(text('status.application.OFFER_MADE'));
  await press('applications.offer.label');
  await sees('messages.chat.emptyBody');
}

/** They talk, book, work, pay and rate. */
async function workTogether(odile: Person, thierry: Person) {
  await thierry.press('localOnboarding.published.dashboard'); // sooner, he may have the jobs without Odile's
  await thierry.openTab('navigation.tabs.jobs');
  await thierry.open(job);
  await thierry.press('localJobs.detail.apply');
  await thierry.field('localJobs.apply.total').fill('15000');
  await thierry.press('localJobs.apply.send');
  await thierry.press('localJobs.applied.track');

  await odile.open(job);
  await odile.open('Thierry Rukundo');
  await odile.press('messages.messageNamed', { name: 'Thierry' });
  await odile.field('messages.composer.label').fill('Pouvez-vous venir demain matin ?');
  await odile.press('messages.composer.send');
  await thierry.openTab('navigation.tabs.chats');
  await thierry.open('Odile Kamikazi');
  await thierry.press('messages.quickReplies.onMyWay');
  await odile.seesText(thierry.text('messages.quickReplies.onMyWay'));

  await odile.press('messages.chat.back');
  await odile.press('bookings.book.title', { name: 'Thierry' });
  await odile.field('bookings.form.location').fill('Près du marché de Huye');
  await odile.press('bookings.book.send');
  await odile.press('bookings.confirmed.track');

  await thierry.press('messages.chat.back');
  await thierry.openTab('navigation.tabs.home');
  await thierry.open(thierry.text('notifications.title'));
  await thierry.open('Odile Kamikazi');
  for (const step of ['acceptBooking', 'start', 'markComplete'] as const) {
    await thierry.sees(`bookings.actions.${step}`);
    await thierry.page.waitForTimeout(1000); // nobody is faster; what is, counts as a second press
    await thierry.press(`bookings.actions.${step}`);
    // They agreed on tomorrow.
    if (step === 'start') await thierry.page.getByRole('alertdialog').getByRole('button').last().click();
  }
  await thierry.choose(thierry.text('bookings.complete.confirmLabel'));
  await thierry.press('bookings.complete.submit');

  await odile.press('bookings.actions.reviewConfirm');
  await odile.choose(odile.text('bookings.confirm.markPaidLabel'));
  await odile.press('bookings.confirm.submit');
  for (const criterion of ['workQuality', 'communication', 'timeliness'] as const) {
    const label = odile.text(`bookings.rate.criteria.${criterion}.label`);
    await odile.open(`${label}: ${odile.text('common.rating.stars', { count: 5 })}`);
  }
  await odile.field('bookings.rate.written').fill('Rapide et soigné.');
  await odile.press('bookings.rate.submit');
  await odile.sees('bookings.rated.body', { name: 'Thierry' });

  await thierry.press('bookings.submitted.details');
  await thierry.press('bookings.actions.seeReview');
  await thierry.seesText('Rapide et soigné.');
}

test('three people who are new find each other and their work, each in a language of their own', async ({
  newPhone,
  desk,
}) => {
  test.setTimeout(240_000); // three journeys side by side
  const newcomer = async (locale: Locale) => person(await (await newPhone(locale)).newPage(), locale);
  const [odile, thierry, nadege] = [await newcomer('fr'), await newcomer('rw'), await newcomer('en')];
  const localWork = async () => {
    await Promise.all([postJob(odile, desk), goLive(thierry, desk)]);
    await workTogether(odile, thierry);
  };
  await Promise.all([localWork(), findPost(nadege, desk)]);
});
