/*
 * Turns a title, a district and a few members into full worker and job seeker profiles, and uses
 * this for a small cast of people with fixed account ids. The title is looked up in the taxonomy
 * for skills, and for workers also for a category; defaults fill the rest, and the members passed
 * in have the last word. The cast covers different states of a profile, such as published,
 * unpublished, rejected or nearly empty. Records inside a profile draw their ids from the world as
 * they are built, so the order of calls decides those ids. The accounts must exist before the cast
 * is seeded.
 */
import type { PricingModel, WorkingDay, WorkLocation } from '@/core/worker/records';
import { addProfessional } from '../domains/professional-profile';
import { categoryOfTitle } from '../domains/taxonomy';
import { addWorker } from '../domains/worker-profile';
import { DISTRICTS_BY_PROVINCE } from '../places';
import type { Professional, Worker } from '../tables/profiles';
import { DAY, instant, type World } from '../world';
import { cvOf, identityCard, picture } from './pictures';

/**
 * One array serves as the default for all workers. To add a day, spread it into a new array as the
 * calls below do; a push would change the default for every worker seeded afterwards.
 */
const WEEKDAYS: WorkingDay[] = ['MON', 'TUE', 'WED', 'THU', 'FRI'];

/** Where a worker goes, from the names of districts. */
export function areaOf(...districts: string[]): WorkLocation {
  // The first district is the main one and alone decides the city, so the order of the arguments
  // matters. Without any argument the default keeps areaName a string.
  const [areaName = ''] = districts;
  // Pairs of a province and its districts, so that the search can go from a district back to its
  // province.
  const provinces = Object.entries(DISTRICTS_BY_PROVINCE);
  // `city` receives the name of a province, the first whose list holds the main district. For
  // `areaOf('Huye', 'Nyanza')` only Huye is looked up, while areaNames keeps both. The spelling
  // must match the table exactly; a district that no province lists leaves the fallback instead of
  // throwing.
  const city = provinces.find(([, names]) => names.includes(areaName))?.[0] ?? '';
  return { city, areaName, areaNames: districts, radiusKm: 10 };
}

/**
 * Each call takes a new id and makes a new tags array, so two workers with the same service never
 * share a record. Callers may pass undefined for the last argument, as rows without an exclusion
 * do, and the default applies. A null there would not trigger it.
 */
export const service = (
  world: World,
  title: string,
  pricingModel: PricingModel,
  price: number | null,
  description: string,
  notIncluded = '',
) => ({ id: world.nextId(), title, description, notIncluded, price, pricingModel, tags: [] as string[] });

/** A local worker of a trade, published unless the members say otherwise. */
export function seedWorker(world: World, userId: number, title: string, members: Partial<Worker>) {
  // The title must belong to the informal trades. It brings one category and the skills that go
  // with it, so callers needn't know any ids.
  const { id, skillIds } = categoryOfTitle(world, 'informal', title);
  // The members are spread last and replace defaults whole: a list of working days isn't merged
  // with WEEKDAYS. An explicit null counts too, which is how `publishedAt: null` makes an
  // unpublished worker, while leaving the key out means published 60 days ago.
  return addWorker(
    world,
    { id: userId },
    {
      title,
      categoryIds: [id],
      skillIds,
      languages: ['Kinyarwanda'],
      workingDays: WEEKDAYS,
      publishedAt: instant(world, -60 * DAY),
      ...members,
    },
  );
}

/** A job seeker with all the skills of a title, in a district. */
export function seedProfessional(
  world: World,
  userId: number,
  title: string,
  district: string,
  members: Partial<Professional>,
) {
  // Only the skills are taken; unlike a worker, a job seeker gets no category from here.
  const { skillIds } = categoryOfTitle(world, 'professional', title);
  // One district fills three fields, so they agree unless a caller passes a `location` of its own,
  // which replaces the whole object.
  const location = { country: 'Rwanda', location: district, district, districts: [district] };
  return addProfessional(world, { id: userId }, { title, skillIds, location, ...members });
}

/**
 * Accounts 1 and 5 get no profile here, so their pictures go straight onto the account. Both must
 * exist by then, or the assignment throws.
 */
export function seedProfiles(world: World) {
  seedLocalWorkers(world);
  seedJobSeekers(world);
  world.accounts.get(1)!.image = picture(world, 'alice');
  world.accounts.get(5)!.image = picture(world, 'olivier');
}

/**
 * Account 4 is seeded here as a worker and again among the job seekers, so one account can hold
 * both kinds of profile.
 */
function seedLocalWorkers(world: World) {
  // The fullest worker profile, with every kind of detail filled in. The approved check holds no
  // document, whereas the pending and rejected ones further down carry a card to look at. The
  // result is kept because the portfolio is added to it afterwards.
  const jean = seedWorker(world, 2, 'Plumber', {
    photo: picture(world, 'jean'),
    bio: 'I have repaired leaks and fitted bathrooms in Kigali since 2013. I come on time, show you the price before I start, and leave the place clean.',
    yearsExperience: 13,
    workLocation: areaOf('Gasabo', 'Kicukiro'),
    languages: ['Kinyarwanda', 'English', 'Français'],
    workingDays: [...WEEKDAYS, 'SAT'],
    typicalHoursStart: '07:30',
    serviceOfferings: [
      service(
        world,
        'Leak repair',
        'HOURLY',
        5000,
        'Finding and closing leaks in pipes, taps and toilets.',
        'Spare parts',
      ),
      service(
        world,
        'Toilet installation',
        'FIXED',
        15000,
        'Fitting a toilet that you have bought, with all its seals.',
      ),
      service(
        world,
        'Bathroom renovation',
        'QUOTE_ON_VISIT',
        null,
        'New pipes, basin and shower. I measure first, then tell the price.',
      ),
    ],
    certifications: [{ name: 'Plumbing, level 3', issuer: 'IPRC Kigali', dateObtained: '2014-11-21' }],
    references: [{ name: 'Marie Uwase', relationship: 'Client since 2019', contact: '+250788000090' }],
    identityVerification: { status: 'APPROVED', documentType: 'NATIONAL_ID', document: null },
  });
  jean.portfolioItems = [
    {
      id: world.nextId(),
      title: 'New sink in Kacyiru',
      photos: [picture(world, 'sink-before'), picture(world, 'sink-after')],
    },
  ];

  // No working days, publishing date or identity check are given, so the first two come from the
  // defaults and the check is left to addWorker.
  seedWorker(world, 4, 'Cleaner', {
    photo: picture(world, 'diane'),
    bio: 'Thorough cleaning of homes and offices. I bring my own products and send a photo when I am done.',
    yearsExperience: 5,
    workLocation: areaOf('Nyarugenge', 'Gasabo'),
    languages: ['Kinyarwanda', 'English'],
    serviceOfferings: [
      service(
        world,
        'House cleaning',
        'DAILY',
        8000,
        'All rooms, kitchen and bathroom included.',
        'Windows outside',
      ),
      service(world, 'Ironing', 'HOURLY', 1500, 'Shirts, dresses and bed linen at your home.'),
    ],
  });

  // Has a rate for the worker as a whole instead of a list of services, so code that shows prices
  // meets both forms.
  seedWorker(world, 7, 'Painter', {
    photo: picture(world, 'grace'),
    bio: 'I paint rooms and fronts in even, lasting colours, and help you choose them.',
    yearsExperience: 4,
    workLocation: areaOf('Musanze'),
    rate: 4000,
    rateType: 'HOURLY',
  });

  // A profile left half done: the empty list replaces the default weekdays, and null keeps it
  // unpublished.
  seedWorker(world, 10, 'Tailor', {
    bio: 'I sew dresses, shirts and school uniforms to measure, and mend what can be saved.',
    yearsExperience: 6,
    workingDays: [],
    publishedAt: null,
  });

  // Unlike the tailor above, this profile is well filled and still unpublished, so the two states
  // can't be told apart by publishedAt alone.
  const eric = seedWorker(world, 11, 'Carpenter', {
    photo: picture(world, 'eric'),
    bio: 'Doors, wardrobes and tables in solid wood, made in my workshop in Huye and fitted at your home.',
    yearsExperience: 9,
    workLocation: areaOf('Huye', 'Nyanza'),
    serviceOfferings: [
      service(
        world,
        'Door fitting',
        'FIXED',
        25000,
        'Hanging a door, with hinges and lock.',
        'The door itself',
      ),
      service(world, 'Wardrobe to measure', 'STARTING_FROM', 180000, 'Planned with you, built and set up.'),
    ],
    publishedAt: null,
  });
  eric.portfolioItems = [
    {
      id: world.nextId(),
      title: 'Front door in Ngoma',
      photos: [picture(world, 'door-before'), picture(world, 'door-after')],
    },
  ];

  // Unavailable and rejected, yet published, because the default date stays. The reason stands
  // beside the rejected document.
  seedWorker(world, 16, 'Electrician', {
    photo: picture(world, 'fabrice'),
    bio: 'Safe wiring, lights and solar systems for homes and shops, with a written check at the end.',
    yearsExperience: 8,
    workLocation: areaOf('Rubavu'),
    serviceOfferings: [
      service(
        world,
        'Fault finding',
        'HOURLY',
        6000,
        'I find out why the power goes, and repair it.',
        'Spare parts',
      ),
    ],
    availabilityStatus: 'UNAVAILABLE',
    identityVerification: {
      status: 'REJECTED',
      documentType: 'NATIONAL_ID',
      rejectionReason: 'The photo is blurred. Send a sharp one that shows the whole card.',
      document: identityCard(),
    },
  });

  // The check is still open and so carries its document. identityCard builds a new object on each
  // call, so this one isn't shared with the rejected check above.
  seedWorker(world, 17, 'Cleaner', {
    photo: picture(world, 'esther'),
    bio: 'I keep family homes clean and in order, for a day or for every week of the year.',
    yearsExperience: 11,
    workLocation: areaOf('Kicukiro', 'Gasabo'),
    workingDays: [...WEEKDAYS, 'SAT'],
    serviceOfferings: [
      service(world, 'House cleaning', 'DAILY', 8000, 'A whole day for the whole house, laundry included.'),
    ],
    identityVerification: { status: 'PENDING', documentType: 'NATIONAL_ID', document: identityCard() },
  });
}

function seedJobSeekers(world: World) {
  // Gives each language entry an id of its own. The level takes its type from the Professional
  // table, so a level added or removed there is checked here too.
  const speaks = (languageId: number, level: Professional['languages'][number]['level']) => ({
    id: world.nextId(),
    languageId,
    level,
  });

  // The current job has an empty endDate and the earlier one only a year, so readers of these
  // dates must cope with missing parts. The CV is stored as a file of account 3, so the id passed
  // to cvOf must match the one passed to seedProfessional; pictures, by contrast, have no owner.
  seedProfessional(world, 3, 'Accountant', 'Gasabo', {
    photo: picture(world, 'claudine'),
    bio: 'Accountant with eight years in construction and trade. My books close on time, and I explain the figures so that everybody can decide with them.',
    experiences: [
      {
        id: world.nextId(),
        title: 'Senior accountant',
        company: 'Isoko Trading',
        location: 'Kigali',
        description: 'Monthly closing, tax returns and the payroll of 60 people.',
        startDate: { month: 'Mar', year: '2020' },
        endDate: {},
        current: true,
      },
      {
        id: world.nextId(),
        title: 'Accountant',
        company: 'Umurava Ltd',
        startDate: { month: 'Sep', year: '2016' },
        endDate: { year: '2020' },
        current: false,
      },
    ],
    educations: [
      {
        id: world.nextId(),
        school: 'University of Rwanda',
        degree: 'Bachelor',
        field: 'Finance',
        startYear: '2012',
        endYear: '2016',
        current: false,
      },
    ],
    languages: [speaks(1, 'NATIVE'), speaks(2, 'ADVANCED'), speaks(3, 'INTERMEDIATE')],
    cvUrl: cvOf(world, 3, 'claudine-cv'),
  });

  // The second profile of account 4. Its photo is the one used for the worker profile, and picture
  // finds the path already stored and doesn't read the file again.
  seedProfessional(world, 4, 'Customer service agent', 'Nyarugenge', {
    photo: picture(world, 'diane'),
    bio: 'I listen, stay friendly and solve what I can at once.',
    languages: [speaks(1, 'NATIVE'), speaks(2, 'INTERMEDIATE')],
  });

  seedProfessional(world, 8, 'Software developer', 'Kicukiro', {
    photo: picture(world, 'yves'),
    bio: 'I build web and phone apps that work on slow networks. Three years in a team of five, and a few tools of my own that shops in Kigali use every day.',
    languages: [speaks(1, 'NATIVE'), speaks(2, 'ADVANCED')],
  });

  // Has only a bio; title, skills and location still come from seedProfessional. It shows how a
  // job seeker without photo or languages looks.
  seedProfessional(world, 9, 'Sales representative', 'Huye', {
    bio: 'Seven years on the road between Huye and Kigali.',
  });
}
