// Imports point one way, and never in a circle.
const layers = ['platform', 'i18n', 'core', 'design', 'data', 'components', 'features', 'root', 'routes'];
const features = [
  ...['account', 'notifications', 'bookings', 'messaging', 'local-worker', 'professional', 'jobs'],
  ...['local-jobs', 'applications', 'explore', 'talent', 'post-job', 'posted-jobs'],
  ...['both-shells', 'worker-shell', 'employer-shell', 'dev'],
];
const late = '^src/platform/(crash-client|socket|phone-metadata)[.]ts$'; // each holds a heavy library
const inApp = { path: '^src/', pathNot: '[.]test[.]tsx?$' };

const rule = (name, from, to) => ({ name, severity: 'error', from, to });
const oneWay = (folders, root) =>
  folders
    .slice(0, -1)
    .map((folder, index) =>
      rule(
        `${folder} imports nothing above it`,
        { ...inApp, path: `^${root}${folder}/` },
        { path: `^${root}(${folders.slice(index + 1).join('|')})/` },
      ),
    );

module.exports = {
  forbidden: [
    ...oneWay(layers, 'src/'),
    ...oneWay(features, 'src/features/'),
    rule(
      'no screens of another feature',
      { path: '^src/features/([^/]+)/', pathNot: '[.]test[.]tsx?$' },
      { path: '^src/features/.+Screen[.]tsx$', pathNot: '^src/features/$1/' },
    ),
    rule('no backend in the app', inApp, { path: '^(backend|test)/' }),
    rule(
      'the backend takes records',
      { path: '^backend/', pathNot: '[.]test[.]ts$' },
      { path: '^src/', pathNot: '^src/(data|core)/[^/]+/records[.]ts$' },
    ),
    rule(
      'and only as types',
      { path: '^backend/', pathNot: '[.]test[.]ts$' },
      { path: '^src/', dependencyTypesNot: ['type-only'] },
    ),
    rule('heavy libraries load late', inApp, {
      path: late,
      dynamic: false,
      dependencyTypesNot: ['type-only', 'type-import'],
    }),
    rule('no circles', {}, { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } }),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
};
