import { scrub } from './scrub';

test('a report keeps what crashed and loses whose it was', () => {
  const report = {
    type: undefined,
    message: 'Jean +250788000002',
    exception: { values: [{ type: 'TypeError', value: 'Jean', stacktrace: { frames: [] } }] },
    breadcrumbs: [{ message: 'Jean' }],
    contexts: { device: { name: 'Jean' } },
    extra: { name: 'Jean' },
    request: { url: 'https://example.com/Jean' },
    user: { id: 'Jean' },
    tags: { flow: 'root' },
  };
  const sent = scrub(report);
  expect(JSON.stringify(sent)).not.toContain('Jean');
  expect(sent).toEqual({
    type: undefined,
    message: 'An app error occurred',
    exception: { values: [{ type: 'TypeError', value: 'Details removed', stacktrace: { frames: [] } }] },
    tags: { flow: 'root' },
  });
  expect(scrub({ type: undefined })).not.toHaveProperty('message');
});
