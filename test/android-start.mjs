// Starts the Android build without a phone, opens the sign-in, and lets the app crash. This fails when an update
// needs what scripts/left-out.js leaves out, or has moved it, and when the first screen has become heavy.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

import { journeyBuild } from '../scripts/journey-build.mjs';
import { leftOut } from '../scripts/left-out.js';
import { Phone } from './android-phone.mjs';

const folder = 'dist-android-script';
const build = [
  'node_modules/expo/bin/cli',
  'export',
  '--platform',
  'android',
  '--no-bytecode',
  '--output-dir',
];
const { status } = spawnSync(process.execPath, [...build, folder], {
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...process.env, ...journeyBuild.env },
});
assert.equal(status, 0);
const bundle = readdirSync(folder, { recursive: true }).find((file) => file.endsWith('.js'));

const phone = new Phone(`${folder}/${bundle}`);
await phone.shows('Get started');
const { modulesRun } = phone;
assert.ok(modulesRun < 920, `${modulesRun} modules run before the first screen`);

await phone.press('I already have an account');
await phone.shows('Send code');
assert.ok(phone.has('AndroidTextInput') && phone.has('KeyboardControllerView'));

phone.fail(new Error('Jean 0788 000 002'));
const report = atob(await phone.called('RNSentry.captureEnvelope'));
assert.match(report, /Details removed/);
assert.doesNotMatch(report, /Jean/);

const installed = readdirSync('node_modules', { recursive: true }).map(
  (file) => `/${file.replaceAll('\\', '/')}`,
);
for (const place of Object.keys(leftOut)) {
  const start = new RegExp(`^(.*/node_modules)?/${place}`);
  assert.ok(
    installed.some((file) => start.test(file)),
    `nothing lies at ${place} any more`,
  );
}

console.log(`${modulesRun} modules ran before the first screen`);
process.exit();
