// npm run check: the fast part of the tests, for daily work. Names of files or folders limit the unit tests.
import { setUp } from './setup.mjs';
import { fastSteps, runSteps, unitTests } from './steps.mjs';

setUp();
const [, [program, ...words]] = Object.entries(unitTests)[0];
const related = process.argv.slice(2);
process.exitCode = (await runSteps({ ...fastSteps, 'unit tests': [program, ...words, ...related] })) ? 1 : 0;
