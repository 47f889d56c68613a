/*
 * Fills the world with a crowd of clients, trade workers and job seekers, built from tables of
 * plain rows. A row's position is data too: it gives the account id, and for workers also the
 * number of services, the prices, the publishing date and the identity check. Each person gets an
 * account first, and workers and job seekers then get a profile under the id of that account. A
 * worker's trade is the key that ties the row to its price list and, through the profile helpers,
 * to a category and skills. The two exported name lists keep the order of the tables, so a place
 * in them leads back to an id.
 */
import type { PricingModel } from '@/core/worker/records';
import { addAccount } from '../accounts';
import type { Worker } from '../tables/profiles';
import { DAY, instant, type World } from '../world';
import { picture } from './pictures';
import { areaOf, seedProfessional, seedWorker, service } from './profiles';

/** Whom a service costs how much; each worker asks a little more or less. */
// prettier-ignore
const services: Record< string, [title: string, model: PricingModel, price: number | null, text: string, without?: string][] > = {
  Cleaner: [
    ['House cleaning', 'DAILY', 8000, 'Floors, kitchen, bathroom and beds, from morning to afternoon.',
      'Washing powder'],
    ['Office cleaning', 'PER_PROJECT', 25000, 'Desks, floors and windows of an office, after hours.'],
  ],
  Gardener: [
    ['Garden care', 'DAILY', 7000, 'Grass, hedges and flower beds; I take the cuttings away.'],
    ['New garden', 'STARTING_FROM', 60000, 'Plan, soil and first plants for a garden of up to 100 m².', 'Trees'],
  ],
  Cook: [
    ['Cooking for your family', 'DAILY', 10000, 'Lunch and dinner from what the market has that day.', 'Food'],
    ['Food for a celebration', 'STARTING_FROM', 150000, 'Rwandan and international dishes for 50 guests.'],
  ],
  Nanny: [
    ['A day with your children', 'DAILY', 6000, 'Meals, play, a nap and homework.'],
    ['Evening care', 'HOURLY', 1500, 'I stay until you are back, also late.'],
  ],
  Hairdresser: [
    ['Braids at your home', 'FIXED', 12000, 'Cornrows or box braids, washed and oiled.', 'Extensions'],
    ['Haircut', 'FIXED', 3000, 'For children and adults, at your home.'],
  ],
  Plumber: [
    ['Leak repair', 'HOURLY', 5000, 'Taps, pipes and toilets that drip or run.', 'Spare parts'],
    ['Water heater', 'PER_PROJECT', 30000, 'Mounted, connected and tried with you.', 'The heater'],
  ],
  Electrician: [
    ['Fault finding', 'HOURLY', 6000, 'I find out why the power goes, and repair it.', 'Spare parts'],
    ['Wiring of a house', 'QUOTE_ON_VISIT', null, 'I look at the house first, then tell you the price.'],
  ],
  Painter: [
    ['A painted room', 'PER_PROJECT', 60000, 'Two coats on walls and ceiling, furniture covered.', 'Paint'],
    ['House front', 'QUOTE_ON_VISIT', null, 'Cleaned, repaired and painted. The price depends on the walls.'],
  ],
  Carpenter: [
    ['Furniture repair', 'HOURLY', 4000, 'Chairs, beds, drawers and doors.'],
    ['Bed made to measure', 'STARTING_FROM', 150000, 'Solid wood, in the size and colour that you like.', 'Mattress'],
  ],
  Mason: [
    ['Walls and plaster', 'DAILY', 12000, 'Bricks, plaster and repairs, by the day.', 'Cement and sand'],
    ['Tiled floor', 'PER_PROJECT', 45000, 'One room of up to 12 m², with straight joints.', 'Tiles'],
  ],
  Welder: [
    ['Gate for your compound', 'STARTING_FROM', 220000, 'Two wings, painted and mounted.'],
    ['Metal repair', 'HOURLY', 4500, 'Gates, grilles and chairs, welded at your place.'],
  ],
  Driver: [
    ['A day with driver', 'DAILY', 25000, 'I drive your car wherever you need to go.', 'Fuel'],
    ['To or from the airport', 'FIXED', 15000, 'In my car, on time also at night.'],
  ],
  Mover: [
    ['Moving a flat', 'PER_PROJECT', 80000, 'Three people who pack, carry and set up again.', 'Boxes'],
    ['A strong helper', 'HOURLY', 2500, 'For heavy furniture, up to the fifth floor.'],
  ],
  Tailor: [
    ['Dress made to measure', 'STARTING_FROM', 18000, 'Kitenge or plain cloth, with one fitting.', 'Cloth'],
    ['Alterations', 'FIXED', 2500, 'Shorter, narrower, or a new zip.'],
  ],
};

/** From 201 on. What people write about themselves stays in their own language. */
// prettier-ignore
const workers: [name: string, photo: string | null, trade: string, districts: string, years: number, bio: string][] = [
  ['Théogène Mbarushimana', 'm2', 'Mason', 'Nyarugenge, Gasabo', 24,
    'Nubaka inzu kuva mu 2002. Inkuta zanjye ziragororotse, kandi sinsiga umucanga mu rugo rwawe.'],
  ['Immaculée Nyiransabimana', 'w3', 'Cook', 'Gasabo, Kicukiro', 15,
    'I cook as for my own family: isombe, brochettes, pilau, and a cake when there is a birthday.'],
  ['Kevin Ishimwe', 'm7', 'Hairdresser', 'Nyarugenge', 6,
    'Coupes et tresses à domicile, pour toute la famille. Je travaille aussi le dimanche.'],
  ['Vincent Hakizimana', 'm1', 'Electrician', 'Gasabo, Kicukiro', 11,
    'Certified electrician. I label every switch and explain what I did, so that you are never in the dark.'],
  ['Jeannette Mukandayisenga', 'w8', 'Painter', 'Kicukiro', 7,
    'Nsiga amarangi neza, ngatwikira ibikoresho byawe kandi ngasiga hasukuye. Baza abakiriya banjye.'],
  ['Claude Ndagijimana', 'm3', 'Mason', 'Bugesera, Rwamagana', 13,
    'Tiles, plaster and foundations. My team of three builds a small house in two months.'],
  ['Divine Uwamahoro', 'w5', 'Nanny', 'Gasabo', 4,
    'J’aime les enfants et j’ai appris les premiers secours. Je parle français et kinyarwanda avec eux.'],
  ['Jean Bosco Sibomana', 'm5', 'Driver', 'Nyarugenge, Gasabo, Kicukiro', 19,
    'Nineteen years without an accident. I know every road from Rusizi to Nyagatare.'],
  ['Honorine Mukagatare', 'w6', 'Tailor', 'Huye, Nyanza', 27,
    'Ndoda imyenda y’ubukwe, iy’ishuri n’iy’akazi. Nigishije abakobwa cumi na babiri kudoda.'],
  ['Innocent Twagirayezu', 'm6', 'Gardener', 'Gasabo', 9,
    'Lawns, hedges and vegetables. Tell me what you like to eat, and I will grow it for you.'],
  ['Sandrine Ishimwe', 'w1', 'Hairdresser', 'Kicukiro, Gasabo', 8,
    'Braids that last and don’t hurt. I come to your home with everything that I need.'],
  ['Aimable Nkurunziza', 'm10', 'Welder', 'Nyarugenge', 12,
    'Portails, grilles et escaliers. Je prends les mesures chez vous et je livre à la date promise.'],
  ['Séraphine Nyirabahizi', 'w2', 'Cleaner', 'Musanze', 5,
    'Nkora isuku mu ngo no mu biro i Musanze. Ngera ku kazi mbere y’igihe.'],
  ['Patience Mugiraneza', 'm4', 'Painter', 'Rubavu, Nyabihu', 6,
    'Interior and exterior painting by the lake. Colours that stand sun and rain.'],
  ['Alphonse Nzeyimana', 'm9', 'Tailor', 'Nyarugenge', 16, 'Chemises et costumes sur mesure, retouches en un jour.'],
  ['Béata Mukarugwiza', null, 'Cleaner', 'Huye', 10, 'I clean guest houses during the week and homes on Saturdays.'],
  ['Gilbert Habiyambere', null, 'Plumber', 'Musanze, Burera', 14,
    'Amazi yawe arava? Mpamagara. Nsana impombo, robine n’ibyuma bishyushya amazi.'],
  ['Emmanuel Ntawukuriryayo', null, 'Plumber', 'Rubavu', 8,
    'Hotels and homes in Gisenyi trust me with their bathrooms.'],
  ['Fidèle Munyaneza', null, 'Carpenter', 'Gasabo, Nyarugenge', 18,
    'Meubles en bois massif. Je répare aussi ce que d’autres jettent.'],
  ['Jean de Dieu Uwizeyimana', null, 'Carpenter', 'Muhanga, Kamonyi', 11,
    'Nkora ibitanda, ameza n’inzugi mu giti gikomeye. Mbigeza aho utuye.'],
  ['Callixte Gatete', null, 'Electrician', 'Kayonza, Rwamagana', 7,
    'Solar panels for homes and farms, and honest advice about what you need.'],
  ['Florence Mukamusoni', null, 'Cook', 'Karongi', 20,
    'Fish from the lake, prepared as your guests will remember it.'],
  ['Angélique Nyirahabineza', null, 'Nanny', 'Kicukiro', 12,
    'Nareze abana banjye batanu, ubu ndera n’abandi. Abana barankunda.'],
  ['Félicien Rurangwa', null, 'Driver', 'Rusizi, Nyamasheke', 9,
    'Kigali and back in a day, with goods or with guests.'],
  ['Dieudonné Bizumuremyi', null, 'Mover', 'Gasabo, Kicukiro, Nyarugenge', 6,
    'My brothers and I move your home in one morning. Nothing breaks.'],
  ['Eugène Karangwa', null, 'Mover', 'Rwamagana, Kayonza', 3,
    'Mfasha abimuka gupakira no gupakurura. Mfite imodoka nto.'],
  ['Jacqueline Uwineza', null, 'Gardener', 'Nyagatare', 13, 'Trees, fences and kitchen gardens in the dry east.'],
  ['Damascène Kubwimana', null, 'Welder', 'Muhanga', 10, 'Gates, water tanks and repairs, also on your field.'],
  ['Alice Umuhoza', null, 'Tailor', 'Gicumbi', 2,
    'I have just opened my workshop in Byumba. School uniforms are my speciality.'],
  ['Celestin Ndikumana', null, 'Mason', 'Ngoma, Kirehe', 5,
    'Nubaka inkuta n’ibigega by’amazi. Mfite ibikoresho byanjye.'],
];

/** From 301 on. */
// prettier-ignore
const professionals: [name: string, photo: string | null, title: string, district: string][] = [
  ['Arsène Mugwaneza', 'p1', 'Project manager', 'Gasabo'],
  ['Nadine Ingabire', 'p2', 'Marketing officer', 'Kicukiro'],
  ['Herve Manzi', 'p3', 'Data analyst', 'Gasabo'],
  ['Odette Uwase', 'p4', 'Human resources officer', 'Nyarugenge'],
  ['Ketia Ishimwe', 'p5', 'Software developer', 'Gasabo'],
  ['Bruno Kamana', 'p6', 'Civil engineer', 'Musanze'],
  ['Lilian Umubyeyi', 'p7', 'Graphic designer', 'Kicukiro'],
  ['Jean Paul Rwigema', 'm8', 'Logistics officer', 'Rubavu'],
  ['Christelle Gatesi', 'w4', 'Customer service agent', 'Gasabo'],
  ['Yvonne Mukeshimana', 'w7', 'Nurse', 'Huye'],
  ['Olive Nyinawumuntu', null, 'Teacher', 'Muhanga'],
  ['Gaspard Nshimiyimana', null, 'Accountant', 'Rwamagana'],
  ['Solange Umurerwa', null, 'Office administrator', 'Nyarugenge'],
  ['Maurice Habimana', null, 'Sales representative', 'Musanze'],
  ['Diane Uwimbabazi', null, 'Teacher', 'Nyagatare'],
  ['Prosper Iyakaremye', null, 'Civil engineer', 'Bugesera'],
  ['Francine Mutoni', null, 'Nurse', 'Kicukiro'],
  ['Thacien Nsabimana', null, 'Logistics officer', 'Kayonza'],
  ['Benitha Keza', null, 'Graphic designer', 'Gasabo'],
  ['Aristide Gashugi', null, 'Software developer', 'Huye'],
];

/** Private clients, from 101 on. */
const clients =
  'Marie Uwase, Thierry Gasana, Aline Mukamana, Robert Kayitare, Josiane Nyirahabimana, David Rukundo, Béatrice Umulisa, Samuel Tuyishime, Clémence Ingabire, Pascal Ntwali'.split(
    ', ',
  );
/**
 * This is the same array that seedNeighbours walks, not a copy, so sorting or changing it
 * elsewhere would give the clients other ids. The name at index 3 belongs to account 104.
 */
export const CLIENTS = clients;
/**
 * A separate array, built once when the module loads, in the order of the table: index 0 is
 * account 201. Changing it leaves the table alone. The names also serve as keys for `named`, which
 * returns the first account that matches, so a name used twice would hide the later account.
 */
export const WORKERS = workers.map(([name]) => name);

/** Everybody by their whole name, so that stories read like stories. */
export const named = (world: World, name: string) =>
  [...world.accounts.values()].find((account) => account.name === name)!;

/**
 * Spread into the accounts of all three groups, so a flag added here reaches every one of them.
 * The spread copies the two fields, and no account holds this object itself.
 */
const proved = { phoneProved: true, contactVerified: true };

/**
 * Ids come in blocks: clients from 101, workers from 201, professionals from 301. A list of
 * clients or workers may therefore have at most 100 rows; the 101st client would get id 201, which
 * is the first worker's. Append new people at the end of a list, because a row put in the middle
 * moves the id of everyone after it.
 */
export function seedNeighbours(world: World) {
  // Clients get an account and no profile, since they hire and don't offer anything. Ten names
  // make the ids 101 to 110.
  clients.forEach((name, index) => {
    addAccount(world, { id: 101 + index, name, goal: 'HIRE_FOR_TASK', ...proved });
  });
  // The index counts from 0 and steers everything that the row doesn't say. Moving a worker to
  // another row therefore changes not only the id but also prices, services, publishing date and
  // identity check.
  workers.forEach(([name, photo, title, districts, yearsExperience, bio], index) => {
    // The account comes before the profile, because the profile is stored under the id of the
    // account returned here.
    const user = addAccount(world, { id: 201 + index, name, goal: 'FIND_LOCAL_WORK', ...proved });
    // These members override the defaults of seedWorker, among them its publishing date of 60 days
    // ago. For the date, index 0 gives 6 steps of 5 days on top of 30, so 60 days ago; index 1
    // gives 23 steps, so 145 days; index 12 gives 0 steps and is the newest, at 30 days. As 17 and
    // 30 have no common factor, the 30 workers get 30 different dates, the oldest 175 days back; a
    // 31st would repeat the first. The workers at index 2, 5, 8 and so on have no identity check.
    // A null photo stays null, and no picture is read.
    seedWorker(world, user.id, title, {
      photo: photo && picture(world, photo),
      bio,
      yearsExperience,
      workLocation: areaOf(...districts.split(', ')),
      serviceOfferings: servicesOf(world, title, index),
      // Not in the order of the table: a search starts with the newest, and they should have faces and ratings.
      publishedAt: instant(world, -(30 + ((index * 17 + 6) % 30) * 5) * DAY),
      identityVerification:
        index % 3 === 2 ? null : { status: 'APPROVED', documentType: 'NATIONAL_ID', document: null },
    });
  });
  // Here the index gives only the id, so a changed order of rows moves ids and nothing else.
  // Twenty rows make the ids 301 to 320.
  professionals.forEach(([name, photo, title, district], index) => {
    // `as const` keeps the goal as its literal type. In a variable of its own it would otherwise
    // widen to string and no longer fit a parameter that takes only certain goals. Job seekers
    // also get a proved email, which the other two groups don't.
    const account = { id: 301 + index, name, goal: 'FIND_PROFESSIONAL_JOBS', emailProved: true } as const;
    // The two spreads share no key, so their order doesn't matter. A flag that stood in both would
    // take its value from `proved`, which comes last.
    const user = addAccount(world, { ...account, ...proved });
    // The title must be one that the professional taxonomy knows, since the skills are looked up
    // by it. Unlike a worker's districts, the district is a single name and isn't split.
    seedProfessional(world, user.id, title, district, { photo: photo && picture(world, photo) });
  });
}

/** Every third worker offers one service, the others both; prices differ by up to a fifth. */
function servicesOf(world: World, trade: string, index: number): Worker['serviceOfferings'] {
  // The workers at index 1, 4, 7 and so on offer only the first service of their trade, so the
  // more typical one belongs at the top of each list. A trade without an entry in `services`
  // throws here, as the `!` only quiets the type checker. The full list is the table's own array,
  // but the map below builds new records and leaves it as it was.
  const offered = index % 3 === 1 ? services[trade]!.slice(0, 1) : services[trade]!;
  // The factor runs through 9, 10, 11 and 12 tenths as the index grows, and the result goes to the
  // nearest 500. At index 0 a price of 12000 becomes 108000 / 5000 = 21.6, rounded to 22, so
  // 11000. On small prices the rounding weighs more: 1500 stays 1500 at index 0 but becomes 2000
  // at index 3. A null price never gets here, because the `&&` below passes it on, and so a quote
  // on visit keeps no price.
  const rounded = (price: number) => Math.round((price * (9 + (index % 4))) / 5000) * 500;
  return offered.map(([title, model, price, text, without]) =>
    service(world, title, model, price && rounded(price), text, without),
  );
}
