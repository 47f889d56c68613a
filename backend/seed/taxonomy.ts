/*
 * Fills the languages, industries, categories and skills of a world from two literal tables.
 * seedTaxonomy walks the tables from top to bottom, labelsOf splits a text into its three
 * languages, and skillId turns the labels of a skill into an id that titles can share. No id is
 * written in the tables: each follows from a position or from the size of a map at that moment, so
 * the order of the entries decides it. The code expects maps that are still empty, as it neither
 * clears them nor looks for earlier industries or titles.
 */
import type { TitleType } from '@/data/taxonomy/records';
import type { Labels } from '../tables/taxonomy';
import type { World } from '../world';

/** An industry, and its trades or titles with the skills that belong to them. Labels: English | French | Kinyarwanda. */
type Industry = [name: string, type: TitleType, titles: Record<string, string[]>];

/**
 * The order is part of the data. An entry put in the middle moves the ids of the industries and
 * titles after it, and of skills first met later; one put at the end leaves earlier ids alone. The
 * industry name is one plain text and is never split, while titles and skills need all three
 * parts. A skill that several titles share must be written the same way each time, since its
 * English part decides whether it is the same skill.
 */
const industries: Industry[] = [
  [
    'Home services',
    'informal',
    {
      'Cleaner | Agent de nettoyage | Ukora isuku': [
        'House cleaning | Ménage | Isuku yo mu nzu',
        'Laundry | Lessive | Kumesa',
        'Ironing | Repassage | Gutera ipasi',
        'Window cleaning | Nettoyage de vitres | Koza amadirishya',
        'Office cleaning | Nettoyage de bureaux | Isuku yo mu biro',
      ],
      'Gardener | Jardinier | Ukora ubusitani': [
        'Lawn mowing | Tonte de pelouse | Gukata ibyatsi',
        'Planting | Plantation | Gutera ibiti n’indabo',
        'Hedge trimming | Taille de haies | Gukata uruzitiro',
        'Watering | Arrosage | Kuhira',
      ],
      'Cook | Cuisinier | Umutetsi': [
        'Rwandan dishes | Cuisine rwandaise | Amafunguro ya Kinyarwanda',
        'Baking | Pâtisserie | Gukora imigati na keke',
        'Event catering | Traiteur | Gutegura amafunguro y’ibirori',
        'Meal planning | Planification des repas | Gutegura indyo',
      ],
      'Nanny | Garde d’enfants | Urera abana': [
        'Infant care | Soins aux nourrissons | Kwita ku mpinja',
        'Homework help | Aide aux devoirs | Gufasha abana imikoro',
        'First aid | Premiers secours | Ubutabazi bw’ibanze',
        'Meal preparation | Préparation des repas | Gutegura ifunguro',
      ],
      'Hairdresser | Coiffeur | Utunganya imisatsi': [
        'Braiding | Tressage | Gusuka',
        'Haircuts | Coupe de cheveux | Kogosha',
        'Hair colouring | Coloration | Gusiga imisatsi ibara',
        'Bridal styling | Coiffure de mariage | Gutunganya abageni',
      ],
    },
  ],
  [
    'Building and repairs',
    'informal',
    {
      'Plumber | Plombier | Umutekinisiye w’amazi': [
        'Leak repair | Réparation de fuites | Gusana ahava amazi',
        'Pipe installation | Pose de tuyaux | Gushyiraho impombo',
        'Water heaters | Chauffe-eau | Ibyuma bishyushya amazi',
        'Drain cleaning | Débouchage | Gufungura imiyoboro',
        'Toilet installation | Pose de toilettes | Gushyiraho ubwiherero',
      ],
      'Electrician | Électricien | Umutekinisiye w’amashanyarazi': [
        'House wiring | Câblage domestique | Gushyira insinga mu nzu',
        'Fault finding | Recherche de pannes | Gushaka ahapfuye',
        'Lighting | Éclairage | Gushyiraho amatara',
        'Solar panels | Panneaux solaires | Imirasire y’izuba',
      ],
      'Painter | Peintre | Usiga amarangi': [
        'Interior painting | Peinture intérieure | Gusiga irangi imbere',
        'Exterior painting | Peinture extérieure | Gusiga irangi inyuma',
        'Wall preparation | Préparation des murs | Gutegura inkuta',
        'Wood varnishing | Vernissage du bois | Gusiga verini ku biti',
      ],
      'Carpenter | Menuisier | Umubaji': [
        'Furniture making | Fabrication de meubles | Gukora ibikoresho byo mu nzu',
        'Door fitting | Pose de portes | Gushyiraho inzugi',
        'Roofing | Charpente | Gusakara',
        'Furniture repair | Réparation de meubles | Gusana ibikoresho byo mu nzu',
      ],
      'Mason | Maçon | Umwubatsi': [
        'Bricklaying | Pose de briques | Kubaka amatafari',
        'Plastering | Enduit | Gutera sima',
        'Tiling | Carrelage | Gushyiraho amakaro',
        'Foundations | Fondations | Imisingi',
      ],
      'Welder | Soudeur | Umusuderi': [
        'Gate making | Fabrication de portails | Gukora inzugi z’ibyuma',
        'Window grilles | Grilles de fenêtres | Gukora ibyuma by’amadirishya',
        'Metal repair | Réparation de métal | Gusana ibyuma',
        'Arc welding | Soudure à l’arc | Gusudira',
      ],
    },
  ],
  [
    'Transport and crafts',
    'informal',
    {
      'Driver | Chauffeur | Umushoferi': [
        'City driving | Conduite en ville | Gutwara mu mujyi',
        'Long-distance trips | Longs trajets | Ingendo ndende',
        'Airport transfers | Transferts aéroport | Kujyana no kuvana ku kibuga cy’indege',
        'Deliveries | Livraisons | Kugeza ibintu aho bijya',
      ],
      'Mover | Déménageur | Ufasha kwimuka': [
        'Packing | Emballage | Gupakira',
        'Loading | Chargement | Gupakira imodoka',
        'Heavy furniture | Meubles lourds | Gutwara ibikoresho biremereye',
        'Unpacking | Déballage | Gupakurura',
      ],
      'Tailor | Tailleur | Umudozi': [
        'Alterations | Retouches | Gusana imyenda',
        'Made-to-measure clothes | Vêtements sur mesure | Kudoda ku bipimo',
        'Curtains | Rideaux | Kudoda rido',
        'Uniforms | Uniformes | Kudoda impuzankano',
      ],
    },
  ],
  [
    'Finance and administration',
    'professional',
    {
      'Accountant | Comptable | Umubaruramari': [
        'Bookkeeping | Tenue de livres | Ibaruramari',
        'Tax returns | Déclarations fiscales | Kumenyekanisha imisoro',
        'Financial reporting | Rapports financiers | Raporo z’imari',
        'Microsoft Excel | Microsoft Excel | Microsoft Excel',
        'Payroll | Paie | Imishahara',
        'Budgeting | Budgétisation | Gutegura ingengo y’imari',
      ],
      'Human resources officer | Chargé des ressources humaines | Ushinzwe abakozi': [
        'Recruitment | Recrutement | Gushaka abakozi',
        'Payroll | Paie | Imishahara',
        'Labour law | Droit du travail | Amategeko y’umurimo',
        'Staff training | Formation du personnel | Guhugura abakozi',
      ],
      'Office administrator | Assistant administratif | Ushinzwe imirimo y’ibiro': [
        'Microsoft Excel | Microsoft Excel | Microsoft Excel',
        'Scheduling | Planification | Gutegura gahunda',
        'Record keeping | Archivage | Kubika inyandiko',
        'Front desk | Accueil | Kwakira abashyitsi',
      ],
    },
  ],
  [
    'Technology',
    'professional',
    {
      'Software developer | Développeur logiciel | Ukora porogaramu za mudasobwa': [
        'JavaScript | JavaScript | JavaScript',
        'Python | Python | Python',
        'Databases | Bases de données | Ububiko bw’amakuru',
        'Mobile apps | Applications mobiles | Porogaramu za telefoni',
        'Testing | Tests | Kugerageza porogaramu',
      ],
      'Data analyst | Analyste de données | Usesengura amakuru': [
        'Microsoft Excel | Microsoft Excel | Microsoft Excel',
        'SQL | SQL | SQL',
        'Statistics | Statistiques | Ibarurishamibare',
        'Python | Python | Python',
      ],
      'Graphic designer | Graphiste | Ukora ibishushanyo kuri mudasobwa': [
        'Logo design | Création de logos | Gukora ibirango',
        'Page layout | Mise en page | Gutunganya impapuro',
        'Photo editing | Retouche photo | Gutunganya amafoto',
        'Social media content | Contenu pour réseaux sociaux | Ibyo ku mbuga nkoranyambaga',
      ],
    },
  ],
  [
    'Sales and customer care',
    'professional',
    {
      'Customer service agent | Agent du service client | Ushinzwe kwita ku bakiriya': [
        'Customer care | Relation client | Kwita ku bakiriya',
        'Phone support | Assistance téléphonique | Gufasha kuri telefoni',
        'Complaint handling | Gestion des plaintes | Gukemura ibibazo by’abakiriya',
        'Front desk | Accueil | Kwakira abashyitsi',
      ],
      'Sales representative | Représentant commercial | Ushinzwe kugurisha': [
        'Negotiation | Négociation | Kumvikana ku giciro',
        'Field sales | Vente sur le terrain | Kugurisha hanze y’ibiro',
        'Customer care | Relation client | Kwita ku bakiriya',
        'Sales reporting | Rapports de vente | Raporo z’ibyagurishijwe',
      ],
      'Marketing officer | Chargé de marketing | Ushinzwe kwamamaza': [
        'Social media content | Contenu pour réseaux sociaux | Ibyo ku mbuga nkoranyambaga',
        'Market research | Étude de marché | Kwiga isoko',
        'Event planning | Organisation d’événements | Gutegura ibirori',
        'Copywriting | Rédaction | Kwandika ibyamamaza',
      ],
    },
  ],
  [
    'Health and education',
    'professional',
    {
      'Nurse | Infirmier | Umuforomo': [
        'Patient care | Soins aux patients | Kwita ku barwayi',
        'First aid | Premiers secours | Ubutabazi bw’ibanze',
        'Vaccination | Vaccination | Gukingira',
        'Medical records | Dossiers médicaux | Dosiye z’abarwayi',
      ],
      'Teacher | Enseignant | Umwarimu': [
        'Lesson planning | Préparation de cours | Gutegura amasomo',
        'Classroom management | Gestion de classe | Kuyobora abanyeshuri mu ishuri',
        'Mathematics | Mathématiques | Imibare',
        'English teaching | Enseignement de l’anglais | Kwigisha Icyongereza',
      ],
    },
  ],
  [
    'Engineering and logistics',
    'professional',
    {
      'Civil engineer | Ingénieur civil | Injeniyeri w’ubwubatsi': [
        'AutoCAD | AutoCAD | AutoCAD',
        'Site supervision | Suivi de chantier | Kugenzura aho bubaka',
        'Cost estimation | Estimation des coûts | Kubara ikiguzi',
        'Road works | Travaux routiers | Kubaka imihanda',
      ],
      'Project manager | Chef de projet | Umuyobozi w’umushinga': [
        'Project planning | Planification de projet | Gutegura umushinga',
        'Budgeting | Budgétisation | Gutegura ingengo y’imari',
        'Team leadership | Encadrement d’équipe | Kuyobora itsinda',
        'Risk management | Gestion des risques | Gucunga ibyago',
      ],
      'Logistics officer | Chargé de logistique | Ushinzwe ubwikorezi n’ububiko': [
        'Stock control | Gestion des stocks | Kugenzura ububiko',
        'Procurement | Achats | Amasoko',
        'Fleet planning | Gestion de flotte | Gutegura ingendo z’imodoka',
        'Customs papers | Documents de douane | Impapuro za gasutamo',
      ],
    },
  ],
];

/**
 * The position gives the id: Kinyarwanda is 1 and Arabic is 10. The three parts are the name of
 * the language in English, in French and in Kinyarwanda, so the first two can be equal.
 */
const languages = [
  'Kinyarwanda | Kinyarwanda | Ikinyarwanda',
  'English | Anglais | Icyongereza',
  'French | Français | Igifaransa',
  'Swahili | Swahili | Igiswahili',
  'Luganda | Luganda | Ikigande',
  'Kirundi | Kirundi | Ikirundi',
  'Lingala | Lingala | Ilingala',
  'German | Allemand | Ikidage',
  'Chinese | Chinois | Igishinwa',
  'Arabic | Arabe | Icyarabu',
];

/**
 * Meant to run once for a world. A second run would write the same languages over themselves and
 * find the known skills again, but would add every industry and title a second time under new ids,
 * because those two are numbered by size and never looked up.
 */
export function seedTaxonomy(world: World) {
  for (const [index, text] of languages.entries()) {
    // The index starts at 0 and ids at 1, hence the addition. The key of the map and the id in the
    // record must stay equal, here and in the three other maps.
    world.languages.set(index + 1, { id: index + 1, labels: labelsOf(text) });
  }
  // The type stands once for each industry and is handed down to all its titles, so an industry
  // can't mix informal and professional ones.
  for (const [name, type, titles] of industries) {
    // The size is read before the entry is added: with three industries in the map, the fourth,
    // 'Finance and administration', gets 4. This gives a free id only while ids run from 1 without
    // gaps; after a deletion it could hit one in use.
    const industryId = world.industries.size + 1;
    // The industry keeps only a yes or no made from the type; its titles keep the type itself.
    world.industries.set(industryId, { id: industryId, name, isInformalWork: type === 'informal' });
    // Object.entries gives text keys in the order in which they were written, which keeps the ids
    // stable. A key that looked like a whole number would come first instead.
    for (const [title, skills] of Object.entries(titles)) {
      // Titles are numbered through all industries, not from 1 in each: the five of 'Home
      // services' take 1 to 5, so 'Plumber' gets 6.
      const id = world.categories.size + 1;
      // The calls must run one after the other, as each adds its skill before the next reads the
      // size. The cleaner's five skills get 1 to 5 and the gardener's four get 6 to 9. The ids
      // keep the order of the list.
      const skillIds = skills.map((skill) => skillId(world, labelsOf(skill)));
      // By now the industry and the skills are in their maps, so the ids stored here already lead
      // to records.
      world.categories.set(id, { id, type, industryId, labels: labelsOf(title), skillIds });
    }
  }
}

/** Several titles may ask for the same skill. */
function skillId(world: World, labels: Labels) {
  // Only the English label is compared, exactly and with its case. 'First aid' gets 16 at the
  // nanny and is found again at the nurse, whereas 'Meal planning' and 'Meal preparation' stay two
  // skills. Two meanings under one English label would become one skill. The values are copied to
  // an array for its find method.
  const known = [...world.skills.values()].find((skill) => skill.labels.en === labels.en);
  // A known skill keeps its id; a new one takes the next number, under the same condition of no
  // gaps as the other maps.
  const id = known?.id ?? world.skills.size + 1;
  // This also runs for a known skill: the size stays the same, but the labels are replaced. If two
  // entries differed in their French or Kinyarwanda part, the later one would win for every title
  // that has the skill.
  world.skills.set(id, { id, labels });
  return id;
}

function labelsOf(text: string): Labels {
  // The separator includes its spaces, so 'A|B' would stay whole as the English label. A missing
  // part falls back to its default instead of undefined, and a fourth part would be dropped
  // without an error.
  const [en = '', fr = '', rw = ''] = text.split(' | ');
  // The order in the text is fixed as English, French, Kinyarwanda; swapped parts would go
  // unnoticed, and a wrong first part would also upset the comparison in skillId.
  return { en, fr, rw };
}
