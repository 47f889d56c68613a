import type { ApplicationStatus } from '@/data/applications/records';
import type { Job as JobRecord } from '@/data/jobs/records';
import { addAccount, ofUser } from '../accounts';
import { apply, changeInterview, confirm, moveApplication, proposeInterview } from '../domains/applications';
import { notify } from '../domains/notifications';
import { categoryOfTitle } from '../domains/taxonomy';
import type { Job } from '../tables/hiring';
import { DAY, HOUR, instant, type World } from '../world';
import { named } from './neighbours';
import type { Past } from './past';
import { picture } from './pictures';

type Pay = Pick<
  JobRecord,
  'salary' | 'paymentFrequency' | 'minHourlyRate' | 'maxHourlyRate' | 'fixedBudget' | 'budget'
>;

const monthly = (salary: string): Pay => ({ salary: `RWF ${salary}`, paymentFrequency: 'MONTHLY' });
const hourly = (minHourlyRate: number, maxHourlyRate = minHourlyRate): Pay => ({
  minHourlyRate,
  maxHourlyRate,
});
const fixed = (fixedBudget: number): Pay => ({ fixedBudget });
const milestones = (budget: number): Pay => ({ budget, paymentFrequency: 'ON_MILESTONE' });
const weekly = (salary: string): Pay => ({ salary: `RWF ${salary}`, paymentFrequency: 'WEEKLY' });

/** `place` is a district; without one the work is done from anywhere. */
type Row = [title: string, work: string, type: Job['type'], place: string, pay: Pay, more?: More];
interface More {
  questions?: 1 | 3;
  /** Another title of which the job wants a skill or two. */
  also?: string;
  closed?: true;
}

/** Company, its mark, who hires for it, and whom it looks for. */
// prettier-ignore
const companies: [name: string, logo: string | null, recruiter: string, jobs: Row[]][] = [
  [
    'Kivu Builders',
    'logo-kivu',
    'Olivier Nsengimana',
    [
      ['Senior accountant', 'Accountant', 'FULL_TIME', 'Gasabo', monthly('600,000 – 800,000'),
        { questions: 3, also: 'Project manager' }],
      ['Site engineer', 'Civil engineer', 'FULL_TIME', 'Bugesera', monthly('700,000'), { questions: 1 }],
      ['Project manager, housing', 'Project manager', 'CONTRACT', 'Kicukiro', milestones(4500000)],
      ['Payroll officer', 'Human resources officer', 'CONTRACT', 'Gasabo', monthly('450,000')],
      ['Site office intern', 'Office administrator', 'INTERNSHIP', 'Bugesera', {}],
    ],
  ],
  [
    'Isoko Digital',
    'logo-isoko',
    'Carine Umutesi',
    [
      ['Mobile app developer', 'Software developer', 'FULL_TIME', '', monthly('900,000 – 1,300,000'),
        { questions: 3 }],
      ['Backend developer', 'Software developer', 'CONTRACT', '', hourly(8000, 12000)],
      ['Junior data analyst', 'Data analyst', 'INTERNSHIP', 'Gasabo', monthly('150,000')],
      ['Illustrations for a learning app', 'Graphic designer', 'GIG', '', fixed(350000)],
      ['Support agent, evenings', 'Customer service agent', 'CONTRACT', '', hourly(2500), { questions: 1 }],
      ['Tax adviser for one season', 'Accountant', 'CONTRACT', '', hourly(7000), { closed: true }],
    ],
  ],
  [
    'Umusozi Coffee',
    'logo-umusozi',
    'Eric Gatera',
    [
      ['Accountant', 'Accountant', 'FULL_TIME', 'Huye', monthly('400,000 – 500,000')],
      ['Export officer', 'Logistics officer', 'FULL_TIME', 'Huye', monthly('480,000'), { questions: 1 }],
      ['Marketing officer', 'Marketing officer', 'FULL_TIME', 'Gasabo', monthly('450,000')],
      ['New labels for our coffee', 'Graphic designer', 'FREELANCE', '', milestones(600000)],
    ],
  ],
  [
    'Ejo Energy',
    'logo-ejo',
    'Sylvie Mutamuliza',
    [
      ['Solar sales representative', 'Sales representative', 'FULL_TIME', 'Kayonza',
        monthly('250,000 and a commission')],
      ['Engineer for solar fields', 'Civil engineer', 'CONTRACT', 'Nyagatare', hourly(6000, 9000)],
      ['Office manager', 'Office administrator', 'FULL_TIME', 'Nyarugenge', monthly('380,000')],
      ['Bookkeeper, two days a week', 'Accountant', 'FREELANCE', '', hourly(5000)],
    ],
  ],
  [
    'Impano Clinic',
    'logo-impano',
    'Dr Alain Mutabazi',
    [
      ['Nurse, children’s ward', 'Nurse', 'FULL_TIME', 'Kicukiro', monthly('420,000'), { questions: 3 }],
      ['Nurse for night shifts', 'Nurse', 'CONTRACT', 'Kicukiro', hourly(3500)],
      ['Receptionist', 'Customer service agent', 'FULL_TIME', 'Kicukiro', monthly('220,000')],
      ['Head of human resources', 'Human resources officer', 'FULL_TIME', 'Kicukiro', {}],
    ],
  ],
  [
    'Inzira Logistics',
    'logo-inzira',
    'Jean Claude Muhire',
    [
      ['Accountant, road transport', 'Accountant', 'FULL_TIME', 'Nyarugenge', monthly('520,000')],
      ['Fleet planner', 'Logistics officer', 'FULL_TIME', 'Nyarugenge', monthly('460,000')],
      ['Customs clerk at the border', 'Logistics officer', 'CONTRACT', 'Rubavu', weekly('95,000'), { questions: 1 }],
      ['Dispatcher', 'Customer service agent', 'FULL_TIME', 'Nyarugenge', monthly('240,000')],
    ],
  ],
  [
    'Terimbere Microfinance',
    'logo-terimbere',
    'Pacifique Nkusi',
    [
      ['Loan accountant', 'Accountant', 'FULL_TIME', 'Musanze', monthly('430,000'), { questions: 1 }],
      ['Data analyst', 'Data analyst', 'FULL_TIME', 'Gasabo', monthly('650,000')],
      ['Trainer for savings groups', 'Teacher', 'CONTRACT', 'Gicumbi', weekly('70,000')],
      ['Human resources intern', 'Human resources officer', 'INTERNSHIP', 'Gasabo', monthly('120,000')],
    ],
  ],
  [
    'Duhaze Markets',
    null,
    'Ange Irakoze',
    [
      ['Store administrator', 'Office administrator', 'FULL_TIME', 'Rwamagana', monthly('260,000'),
        { also: 'Sales representative' }],
      ['Sales representative, household goods', 'Sales representative', 'FULL_TIME', 'Muhanga',
        monthly('200,000 and a commission')],
      ['Social media for three shops', 'Marketing officer', 'FREELANCE', '', hourly(4000, 6000)],
      ['Assistant accountant', 'Accountant', 'FULL_TIME', 'Rwamagana', monthly('300,000'), { closed: true }],
    ],
  ],
  [
    'Rugano Foods',
    null,
    'Delphine Uwamariya',
    [
      ['Warehouse manager', 'Logistics officer', 'FULL_TIME', 'Bugesera', monthly('500,000'), { questions: 1 }],
      ['Human resources officer', 'Human resources officer', 'FULL_TIME', 'Bugesera', monthly('400,000')],
      ['Photos and leaflet for a new juice', 'Graphic designer', 'GIG', 'Bugesera', fixed(180000)],
      ['Finance manager', 'Accountant', 'FULL_TIME', 'Bugesera', monthly('1,100,000'), { closed: true }],
    ],
  ],
  [
    'Nyungwe Trail Lodges',
    null,
    'Christian Mugabe',
    [
      ['Guest relations officer', 'Customer service agent', 'FULL_TIME', 'Nyamagabe', monthly('280,000')],
      ['Booking page for two lodges', 'Software developer', 'GIG', '', fixed(900000)],
      ['Marketing intern', 'Marketing officer', 'INTERNSHIP', 'Nyamagabe', {}],
      ['Budget officer', 'Accountant', 'CONTRACT', 'Nyamagabe', monthly('450,000'), { closed: true }],
    ],
  ],
  [
    'Intambwe Academy',
    null,
    'Espérance Nyirarukundo',
    [
      ['Mathematics teacher', 'Teacher', 'FULL_TIME', 'Muhanga', monthly('270,000'), { questions: 1 }],
      ['English teacher', 'Teacher', 'FULL_TIME', 'Muhanga', monthly('270,000')],
      ['Manager for a new school building', 'Project manager', 'CONTRACT', 'Muhanga', milestones(3000000)],
    ],
  ],
  [
    'Ingoboka Insurance',
    null,
    'Sonia Kabera',
    [
      ['Financial reporting officer', 'Accountant', 'FULL_TIME', 'Nyarugenge', monthly('700,000')],
      ['Claims agent', 'Customer service agent', 'FULL_TIME', 'Nyarugenge', monthly('320,000')],
      ['Analyst for motor insurance', 'Data analyst', 'CONTRACT', '', hourly(6000, 8000)],
      ['Internal auditor', 'Accountant', 'FULL_TIME', 'Nyarugenge', monthly('750,000'), { closed: true }],
    ],
  ],
];

/** What each kind of work is about: a sentence or two, the tasks, and what one should bring. */
const work: Record<string, [about: string, tasks: string, brings: string]> = {
  Accountant: [
    'You keep our books in order and show us every month where we stand, in words that everybody understands.',
    'Record invoices and payments; Prepare VAT and payroll tax returns; Close each month by the fifth working day',
    'A diploma in accounting or finance; Two years of practice; A sure hand with spreadsheets',
  ],
  'Human resources officer': [
    'You find good people, and see to it that they like to stay.',
    'Write job adverts and lead first interviews; Keep contracts and leave up to date; Prepare the monthly payroll',
    'Knowledge of Rwandan labour law; Discretion; Kinyarwanda and English',
  ],
  'Office administrator': [
    'Without you nothing would be where it should. You are the first to know and the last to be surprised.',
    'Welcome visitors and answer the phone; Keep files and calendars; Order what the office needs',
    'Experience in an office; Friendly on the phone; Good written English',
  ],
  'Software developer': [
    'You build what thousands of people use every day on simple phones and slow networks.',
    'Write and test new features; Review the code of others; Talk to the people who use it',
    'Two finished projects that you can show; Sound knowledge of JavaScript or Python; Curiosity',
  ],
  'Data analyst': [
    'Our figures know more than we do. You make them speak.',
    'Collect and clean data; Build reports that update themselves; Explain what they mean',
    'SQL and spreadsheets; Basic statistics; Patience with questions',
  ],
  'Graphic designer': [
    'You give our product a face that people recognise from across the street.',
    'Two first sketches; One design worked out after our feedback; All files ready for print and web',
    'A folder with your best work; Your own computer; Answers within a day',
  ],
  'Customer service agent': [
    'People come to you with questions and problems, and go with an answer.',
    'Answer calls and messages; Note each case and follow it to its end; Tell the team what goes wrong often',
    'Kinyarwanda and English, French is welcome; Calm with angry people; Work in shifts',
  ],
  'Sales representative': [
    'You visit shops and homes, listen to what they need, and sell only that.',
    'Win new customers in your district; Visit the old ones each month; Report your sales every week',
    'Experience in sales; A motorcycle licence; Pleasure in walking up to people',
  ],
  'Marketing officer': [
    'You tell people about us so that they want to know more.',
    'Plan campaigns and their budgets; Write texts in Kinyarwanda and English; Measure what worked',
    'One campaign that you are proud of; Good writing; A feeling for pictures',
  ],
  Nurse: [
    'You care for patients in a small team that has time for them.',
    'Care for patients by the doctor’s plan; Give medicine and write it down; Talk with the families',
    'A licence of the nurses’ council; One year at the bedside; Ready to work at weekends',
  ],
  Teacher: [
    'Small classes, eager learners, and colleagues who share their lessons.',
    'Teach 22 lessons a week; Prepare and mark tests; Meet the parents each term',
    'A teaching diploma; Love of your subject; Patience',
  ],
  'Civil engineer': [
    'You turn plans into something that stands for fifty years.',
    'Lead the work on site every day; Check material and safety; Report progress and costs',
    'A degree in civil engineering; Three years on building sites; A driving licence',
  ],
  'Project manager': [
    'Many hands, one date. You bring both together.',
    'Plan steps, people and money; Lead the weekly meeting; Warn early when something slips',
    'Two projects led to the end; Clear words; Experience with budgets',
  ],
  'Logistics officer': [
    'You know where everything is, and when it will be where it should.',
    'Plan transport and routes; Watch the stock; Prepare papers for customs',
    'Experience in a warehouse or in transport; Exact work; French or Swahili is welcome',
  ],
};

/** What employers ask; the first answer is the right one. */
const questions: [question: string, ...answers: string[]][] = [
  [
    'Have you done this kind of work before?',
    'Yes, for two years or more',
    'Yes, for a few months',
    'Not yet',
  ],
  ['Which languages do you speak at work?', 'Kinyarwanda and English', 'Only one of the two'],
  ['When could you start?', 'Within a month', 'In half a year or later'],
];

const list = (text: string) => `<ul><li>${text.split('; ').join('</li><li>')}</li></ul>`;

const jobTitled = (world: World, title: string) =>
  [...world.jobs.values()].find((job) => job.title === title)!;

export function seedHiring(world: World) {
  const byCompany = companies.map(([name, logo, recruiter, jobs], index) => {
    const id = 501 + index;
    world.companies.set(id, { id, name, logo: logo && picture(world, logo), claimed: logo !== null });
    const user =
      named(world, recruiter) ??
      addAccount(world, {
        id: 401 + index,
        name: recruiter,
        goal: 'HIRE_FOR_COMPANY',
        contactVerified: true,
      });
    user.companyId = id;
    return jobs.map((row) => ({ row, userId: user.id, companyId: id }));
  });
  // One of each company in turn, so that the newest are not all of the same.
  for (let turn = 0; turn < 6; turn++) {
    for (const jobs of byCompany) {
      const job = jobs[turn];
      if (job) seedJob(world, job);
    }
  }
  world.profileViews.set(3, { current: 23, previous: 17 }).set(4, { current: 6, previous: 9 });
}

function seedJob(world: World, { row, userId, companyId }: { row: Row; userId: number; companyId: number }) {
  const [title, kind, type, place, pay, { questions: asked = 0, also } = {}] = row;
  const [about, tasks, brings] = work[kind]!;
  const { industryId, skillIds } = categoryOfTitle(world, 'professional', kind);
  const more = also ? categoryOfTitle(world, 'professional', also).skillIds.slice(0, 2) : [];
  const posted = (world.jobs.size + 1) * 0.6 * DAY + 2 * HOUR;
  const at = (offset: number) => new Date(world.now() + offset).toISOString();
  const id = world.nextId();
  world.jobs.set(id, {
    id,
    title,
    type,
    isRemote: !place,
    location: place ? `${place}, Rwanda` : undefined,
    createdAt: at(-posted),
    deadline: id % 5 ? at((12 + (id % 4) * 6) * DAY) : undefined,
    description: about,
    responsibilities: list(tasks),
    qualifications: list(brings),
    ...pay,
    screeningQuestions: questions.slice(0, asked).map(([question, ...answers]) => ({
      question,
      // Not always in the same place.
      options: answers
        .map((label) => ({ value: label, label }))
        .sort((a, b) => a.label.length - b.label.length),
    })),
    status: 'OPEN',
    userId,
    companyId,
    industryId,
    skillIds: [...new Set([...skillIds, ...more])],
    rightAnswers: questions.slice(0, asked).map(([, right]) => right!),
  });
}

type Moves = [when: string, status: ApplicationStatus][];

/** Claudine has one application in each status. */
// prettier-ignore
const ofClaudine: [job: string, sent: string, moves: Moves, letter?: string][] = [
  ['Accountant', '-12d 09:10', [],
    'Coffee paid for my school, so I would love to keep your books. I close months on time and explain every figure.'],
  ['Office manager', '-9d 19:00', [['-6d 11:00', 'SHORTLISTED']]],
  [
    'Human resources officer',
    '-16d 08:30',
    [
      ['-12d 10:00', 'SHORTLISTED'],
      ['-4d 15:20', 'IN_HIRING_PROCESS'],
    ],
  ],
  ['Analyst for motor insurance', '-11d 20:15', [['-2d 09:00', 'ASSESSMENT_PENDING']],
    'I have built the reports that my company decides with, and would like to do more of it.'],
  [
    'Loan accountant',
    '-20d 07:45',
    [
      ['-15d 09:00', 'ASSESSMENT_PENDING'],
      ['-11d 16:00', 'ASSESSMENT_COMPLETED'],
    ],
  ],
  ['Accountant, road transport', '-8d 12:00', [['-5d 10:00', 'SHORTLISTED']],
    'Eight years in construction and trade, with 40 vehicles in the books.'],
  ['Financial reporting officer', '-14d 21:30', [['-10d 09:40', 'SHORTLISTED']]],
  ['Payroll officer', '-24d 18:00', []],
  ['Assistant accountant', '-27d 09:00', []],
  [
    'Finance manager',
    '-34d 10:20',
    [
      ['-20d 09:00', 'REFERENCE_CHECK_COMPLETED'],
      ['-2d 17:00', 'OFFER_PENDING'],
    ],
  ],
  [
    'Internal auditor',
    '-31d 13:00',
    [
      ['-18d 09:00', 'IN_HIRING_PROCESS'],
      ['-1d 16:30', 'OFFER_MADE'],
    ],
    'I like to look twice, and to ask the question that nobody has asked.',
  ],
  ['Tax adviser for one season', '-36d 08:00', [['-29d 12:00', 'HIRED']]],
  ['Budget officer', '-26d 11:00', [['-15d 08:00', 'REJECTED']]],
];

/** Her interviews: one to confirm, one confirmed, two that are over. */
// prettier-ignore
const interviews: { job: string; invited: string; starts: string; type: 'virtual' | 'in-person'; location: string; comment?: string; stage?: string; confirmed?: string; then?: ApplicationStatus; }[] = [
  { job: 'Accountant, road transport', invited: '-1d 10:30', starts: '+2d 10:00', type: 'virtual', location: 'https://meet.example.com/inzira-accountant', comment: 'We talk for half an hour about your experience with fleets. You will need a quiet place and a good connection.', stage: 'First conversation' },
  { job: 'Financial reporting officer', invited: '-5d 14:00', starts: '+4d 14:30', type: 'in-person', location: 'KN 4 Ave 10, 3rd floor, Nyarugenge', comment: 'Please bring your diploma. Ask for Sonia at the reception.', confirmed: '-4d 08:15' },
  { job: 'Payroll officer', invited: '-16d 09:00', starts: '-12d 11:00', type: 'in-person', location: 'KK 15 Rd, Niboye', confirmed: '-15d 19:00', then: 'REFERENCE_CHECK_PENDING' },
  { job: 'Assistant accountant', invited: '-21d 08:00', starts: '-17d 15:00', type: 'virtual', location: 'https://meet.example.com/duhaze', confirmed: '-20d 20:00', then: 'REFERENCE_CHECK_COMPLETED' },
];

export function tellHiring(world: World, past: Past) {
  const claudine = named(world, 'Claudine Uwimana');
  const diane = named(world, 'Diane Mutesi');
  for (const [title, sent, moves, letter] of ofClaudine)
    tellApplication(world, past, claudine.id, title, sent, moves, letter);
  tellApplication(world, past, diane.id, 'Receptionist', '-6d 18:20', [['-3d 10:00', 'SHORTLISTED']]);
  tellApplication(world, past, diane.id, 'Claims agent', '-2d 20:05', []);

  for (const { job, invited, starts, type, location, comment, stage, confirmed, then } of interviews) {
    past.at(invited, () => {
      const application = [...world.applications.values()].find(
        ({ userId, jobId }) => userId === claudine.id && jobId === jobTitled(world, job).id,
      )!;
      const [startTime, endTime] = [0, 45 * 60_000].map((length) =>
        new Date(past.moment(starts) + length).toISOString(),
      ) as [string, string];
      const { id } = proposeInterview(world, application.id, {
        ...{ type, startTime, endTime, location, comment, stageName: stage },
      });
      if (confirmed) past.at(confirmed, () => confirm(world, claudine, id));
      if (!then) return;
      past.at(past.moment(starts) + HOUR, () => changeInterview(world, id, 'COMPLETED'));
      past.at(past.moment(starts) + 2 * DAY, () => moveApplication(world, application.id, then));
    });
  }

  for (const [when, title] of [
    ['-4d 07:00', 'Senior accountant'],
    ['-1d 07:00', 'Bookkeeper, two days a week'],
  ] as const) {
    const { id, companyId } = jobTitled(world, title);
    past.at(when, () =>
      notify(world, claudine.id, 'jobMatch', id, {
        job: title,
        company: world.companies.get(companyId!)!.name,
      }),
    );
  }
  // Whoever was wanted there has been found.
  const closed = companies.flatMap(([, , , jobs]) => jobs.filter(([, , , , , more]) => more?.closed));
  for (const [title] of closed) past.at('-2h', () => void (jobTitled(world, title).status = 'CLOSED'));
}

function tellApplication(
  world: World,
  past: Past,
  userId: number,
  title: string,
  sent: string,
  moves: Moves,
  coverLetter?: string,
) {
  past.at(sent, () => {
    const user = world.accounts.get(userId)!;
    const job = jobTitled(world, title);
    const beforeThat = instant(world, -2 * DAY);
    if (job.createdAt > beforeThat) job.createdAt = beforeThat;
    const { id } = apply(world, user, {
      jobId: job.id,
      profileId: ofUser(world.professionals, user)!.id,
      coverLetter,
      screeningAnswers: job.rightAnswers.map((answer, questionIndex) => ({ questionIndex, answer })),
    });
    for (const [when, status] of moves) past.at(when, () => moveApplication(world, id, status));
  });
}
