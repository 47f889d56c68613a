import { readFileSync } from 'node:fs';
import { withBackend } from '../test/with-backend';

const backend = withBackend({ cvPauseMs: 0 });
beforeEach(() => backend.desk('reset'));

test('a local worker goes from a trade to a published profile', async () => {
  const { access_token: token } = await backend.signIn(13);
  const post = (path: string, body: object = {}) =>
    backend.call(`POST informal-workers/${path}`, { token, body });
  const trades = (await backend.call('GET categories/titles?type=informal', { language: 'rw' })).data;
  const {
    id: category,
    title,
    localizedLabel,
  } = trades.find((row: { title: string }) => row.title === 'Tailor');
  expect(localizedLabel).toBe('Umudozi');
  const skills = (await backend.call('POST categories/skills', { body: { categoryIds: [category] } })).data;

  const body = {
    title,
    categories: [category],
    skills: [skills[0].id],
    languages: ['English'],
    deferPublish: true,
  };
  expect((await post('activate', { ...body, title: 'Astronaut' })).reply.code).toBe('INVALID_TITLE');
  const { id } = (await post('activate', body)).data;
  const own = async () => (await backend.call('GET informal-workers/my-profile', { token })).data;
  expect((await own()).publishedAt).toBeNull();
  expect((await post('activate', body)).status).toBe(409);

  const publish = () => post(`${id}/publish`);
  expect((await publish()).reply).toMatchObject({
    code: 'PROFILE_NOT_READY',
    data: {
      readiness: {
        sections: [
          { key: 'IDENTITY_AND_STORY', isComplete: false },
          { key: 'SERVICES', isComplete: false },
          { key: 'REACH', isComplete: false },
        ],
      },
    },
  });

  const change = (patch: object) => backend.call(`PUT informal-workers/${id}`, { token, body: patch });
  await change({ bio: ' I sew dresses and uniforms, and mend what can be saved. ' });
  await post(`${id}/service-offerings`, {
    ...{ title: 'Dress', description: 'To measure', notIncluded: 'Fabric', tags: [] },
    ...{ price: null, pricingModel: 'QUOTE_ON_VISIT' },
  });
  const workLocation = { city: 'South', areaName: 'Huye', areaNames: ['Huye'], radiusKm: 5 };
  await change({ workLocation, workingDays: ['MON'] });
  expect(await own()).toMatchObject({
    bio: ' I sew dresses and uniforms, and mend what can be saved. ',
    strengthMetrics: { overallPercentage: 75, level: 'ADVANCED', isPromotable: false },
  });
  await publish();
  expect((await own()).publishedAt).toEqual(expect.any(String));
});

test('a profile with skills or languages that don’t exist is refused whole', async () => {
  const { access_token: token } = await backend.signIn(12);
  const location = { country: 'Rwanda', location: 'Huye', district: 'Huye', districts: ['Huye'] };
  const activate = (members: object) =>
    backend.call('POST profiles/activate', {
      token,
      body: { title: 'Teacher', skillIds: [1], location, ...members },
    });
  expect((await activate({ skillIds: [999] })).status).toBe(422);
  expect((await activate({ languages: [{ languageId: 99, proficiency: 'NATIVE' }] })).status).toBe(422);
  const own = () => backend.call('GET profiles/mine', { token });
  expect((await own()).status).toBe(404);
  await activate({ skillIds: [1, 999] });
  expect((await own()).data.skills).toHaveLength(1);
});

test('nobody changes the profile of another', async () => {
  const jean = (await backend.signIn(2)).user.informalWorkerProfile!.id;
  const claudine = (await backend.signIn(3)).user.profile!.id;
  const { access_token: token } = await backend.signIn(4);
  const put = (path: string) => backend.call(`PUT ${path}`, { token, body: { bio: 'Mine now' } });
  expect((await put(`informal-workers/${jean}`)).status).toBe(404);
  expect((await put(`profiles/${claudine}/bio`)).status).toBe(404);
  const { access_token: employer } = await backend.signIn(6);
  expect((await backend.call('GET informal-workers/my-profile', { token: employer })).status).toBe(404);
});

describe('a CV', () => {
  // The PDF reader takes a window for a browser's, and the phone's preset has one.
  beforeAll(() => void Reflect.deleteProperty(globalThis, 'window'));

  async function read(file: string, type: string) {
    const { access_token: token } = await backend.signIn(12);
    const body = new FormData();
    const content = new Uint8Array(readFileSync(`${__dirname}/samples/${file}`));
    body.append('cv', new Blob([content], { type }), file);
    const headers = { Authorization: `Bearer ${token}` };
    const response = await fetch(`${backend.url}/api/v1/profiles/parse-cv`, {
      method: 'POST',
      body,
      headers,
    });
    const lines = (await response.text()).trim().split('\n');
    return { token, lines: lines.map((line) => JSON.parse(line)) };
  }

  test('is read for what it says, and makes a profile', async () => {
    const { token, lines } = await read('solange-cv.pdf', 'application/pdf');
    const { cvUrl, parsedData, ...result } = lines.at(-1).data;
    expect(lines.slice(0, -1)).toEqual([
      { type: 'progress', stage: 'uploaded', fileName: 'solange-cv.pdf' },
      { type: 'progress', stage: 'pages', pageCount: 1 },
      { type: 'progress', stage: 'read', skills: 4, roles: 2, educations: 1 },
      { type: 'progress', stage: 'matched', skillsMatched: 4 },
    ]);
    expect(result.parsingAvailable).toBe(true);
    expect(parsedData).toMatchObject({
      title: 'Customer service agent',
      location: { district: 'Kicukiro' },
      experiences: [
        {
          title: 'Customer service agent',
          company: 'Umurava Telecom',
          start_date: { year: '2021' },
          is_current: true,
        },
        { title: 'Receptionist', company: 'Hotel Amahoro', end_date: { year: '2021' }, is_current: false },
      ],
      educations: [{ degree: 'Bachelor', field: 'Business Administration', school: 'University of Rwanda' }],
    });

    const location = {
      country: 'Rwanda',
      location: 'Kicukiro',
      district: 'Kicukiro',
      districts: ['Kicukiro'],
    };
    const { extractedSkills: _, ...found } = parsedData;
    const body = { ...found, location, source: 'cv_import', cvUrl };
    await backend.call('POST profiles/activate', { token, body });
    const { data } = await backend.call('GET profiles/mine', { token });
    expect(data).toMatchObject({ cvUrl, strengthMetrics: { overallPercentage: 86 } });
    expect(data.experiences[0]).toMatchObject({ startDate: { year: '2021' }, endDate: {}, current: true });
    expect(data.languages[1]).toMatchObject({ level: 'ADVANCED', language: { name: 'English' } });
  });

  test('keeps a gap as a gap, and a picture unread', async () => {
    const word = 'application/octet-stream';
    const unfinished = (await read('solange-cv-unfinished.docx', word)).lines.at(-1).data.parsedData;
    expect(unfinished.experiences[1]).toMatchObject({ title: 'Receptionist', company: '' });
    const scan = (await read('solange-cv-scan.jpg', 'image/jpeg')).lines.at(-1).data;
    expect(scan).toMatchObject({ parsingAvailable: false, failureClass: 'empty', cvUrl: expect.any(String) });
    expect(scan.parsedData).toBeUndefined();
  });

  test('of somebody else can’t be taken for one’s own', async () => {
    const { access_token: claudine } = await backend.signIn(3);
    const { cvUrl, title, skills, location } = (await backend.call('GET profiles/mine', { token: claudine }))
      .data;
    const { access_token: token } = await backend.signIn(12);
    const body = { title, skillIds: [skills[0].id], location, cvUrl };
    expect((await backend.call('POST profiles/activate', { token, body })).status).toBe(422);
  });
});
