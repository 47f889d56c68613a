// npm start: the backend and the app's development server, until Ctrl-C.
import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';

import { setUp } from './setup.mjs';

const appPort = process.env.APP_PORT ?? '8081';
const backendPort = process.env.BACKEND_PORT ?? '4007';
const app = `http://localhost:${appPort}`;
const backend = `http://localhost:${backendPort}`;

setUp();
const environment = {
  ...process.env,
  PORT: backendPort,
  EXPO_PUBLIC_API_URL: process.env.EXPO_PUBLIC_API_URL ?? `${backend}/api/v1`,
  EXPO_NO_TELEMETRY: '1',
};
const children = [
  run('node_modules/tsx/dist/cli.mjs', 'backend/start.ts'),
  run('node_modules/expo/bin/cli', 'start', '--port', appPort, '--offline'),
];
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
for (const child of children) child.on('exit', (code) => stop(code ?? 1)); // one without the other is of no use

if (await firstPage()) {
  console.log(`
  App        ${app}
  The desk   ${backend}/desk   demo accounts, their one-time codes, and buttons for what nobody in the app can do
  Sign in with 0788 000 001 (Alice, who hires) or 0788 000 002 (Jean, a plumber): the code appears at the desk.
  Ctrl-C ends both.
`);
}

function run(...command) {
  return spawn(process.execPath, command, { stdio: ['ignore', 'inherit', 'inherit'], env: environment });
}

function stop(code) {
  process.exitCode ??= code;
  for (const child of children) child.kill();
  setTimeout(() => children.forEach((child) => child.kill('SIGKILL')), 3000).unref();
}

/** Builds the first page before its address is printed. */
async function firstPage() {
  const get = (url) =>
    fetch(url).then(
      (response) => response.text(),
      () => '',
    );
  while (process.exitCode === undefined) {
    const script = /src="([^"]+\.bundle[^"]*)"/.exec(await get(app))?.[1].replaceAll('&amp;', '&');
    if (script) return get(new URL(script, app));
    await wait(300);
  }
}
