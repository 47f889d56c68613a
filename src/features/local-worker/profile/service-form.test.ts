import { serviceOffering } from '../../../../test/records';
import { isSameOffering } from '../offering';
import { serviceFormOf, serviceOf, serviceProblems, withTag, type ServiceForm } from './service-form';

const form = (changes: Partial<ServiceForm> = {}) => ({ ...serviceFormOf(serviceOffering()), ...changes });

test('a service is saved as it was opened, but for what was changed', () => {
  const { id: _id, ...saved } = serviceOffering();
  expect(serviceOf(form())).toEqual(saved);
  const typed = { title: ' Taps ', description: ' New ones. ', price: '12,345', newTag: 'Taps, Pipes, ' };
  expect(serviceOf(form(typed))).toEqual({
    ...saved,
    title: 'Taps',
    description: 'New ones.',
    price: 12_345,
    tags: ['Pipes', 'Taps'], // the one that was still being typed comes along
  });
  expect(serviceOf(form({ pricingModel: 'QUOTE_ON_VISIT' }))).toMatchObject({ price: null });
  expect(serviceOf(serviceFormOf())).toMatchObject({ notIncluded: '', tags: [], pricingModel: 'HOURLY' });
});

test.each([
  [{}, []],
  [{ title: '', description: ' ', price: '' }, ['title', 'description', 'price']],
  [{ price: '0' }, ['price']],
  [{ price: '', pricingModel: 'QUOTE_ON_VISIT' as const }, []],
])('%j lacks %j', (changes, fields) => {
  expect(Object.keys(serviceProblems(form(changes)))).toEqual(fields);
});

test.each([
  ['Lights', ['Wiring', 'Lights']],
  ['Sockets, Switches', ['Wiring', 'Sockets', 'Switches']],
  ['Wiring', ['Wiring']],
  [' ', ['Wiring']],
])('"%s" makes the tags %j', (typed, tags) => {
  expect(withTag(['Wiring'], typed)).toEqual(tags);
});

test.each([{ price: 6000 }, { tags: [] }, { pricingModel: 'FIXED' as const }])(
  'a service without the change %j is not what was sent',
  (change) => {
    const sent = { ...serviceOf(form()), ...change };
    expect([isSameOffering(serviceOffering(), sent), isSameOffering(serviceOffering(change), sent)]).toEqual([
      false,
      true,
    ]);
  },
);
