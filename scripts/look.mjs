// npm run look -- /settings --as alice --lang rw --text 1.3 --width 412: writes a screenshot to look/.
import { spawnSync } from 'node:child_process';

import { setUp } from './setup.mjs';

setUp();
const command = ['node_modules/tsx/dist/cli.mjs', 'e2e/look.ts', ...process.argv.slice(2)];
process.exitCode = spawnSync(process.execPath, command, { stdio: 'inherit' }).status ?? 1;
