// npm test: everything. Types, lint, import rules and unit tests; the web export; the Android export to bytecode, and
// its start without a phone; then whole journeys in a browser, on the exported app with a backend of their own.
import { browserOrInstall } from './browser.mjs';
import { setUp } from './setup.mjs';
import { fastSteps, runSteps, unitTests } from './steps.mjs';
import { journeyBuild } from './journey-build.mjs';

setUp();
const browser = browserOrInstall();
const steps = { ...fastSteps, ...unitTests };
const exports = {
  'android export': [
    process.execPath,
    'node_modules/expo/bin/cli',
    'export',
    '--platform',
    'android',
    '--output-dir',
    'dist-android',
  ],
};
const androidStart = {
  'android start': [process.execPath, 'node_modules/tsx/dist/cli.mjs', 'test/android-start.mjs'],
};
const journeys = { journeys: [process.execPath, 'node_modules/@playwright/test/cli.js', 'test'] };
const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...journeyBuild.env };

let failed = await runSteps(steps);
failed += await runSteps({ 'web export': journeyBuild.command }, quiet);
failed += await runSteps(exports, quiet);
failed += await runSteps(androidStart, quiet);
failed += await runSteps(journeys, { CHROMIUM: browser });

const all = Object.keys({ ...steps, ...exports, ...androidStart, ...journeys }).length + 1;
console.log(`\n${all - failed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
