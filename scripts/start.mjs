import { spawn } from 'node:child_process';
import net from 'node:net';
import path from 'node:path';

import { OS, PORT, readOptions } from './lib/options.mjs';
import { END_SIGNALS, prepare, root, stop } from './lib/prepare.mjs';

const USAGE = `Starts the app with its stand-in servers and prints one address.

  npm start [-- options]
    --port N   the address's port; N+1 is a third-party page, N+2 the bundler (default 7000, or PORT)
    --host H   name or address under which phones reach this machine (default localhost, or HOST)
    --env E    dev, test (default), staging or prod
    --os O     the phone OS that a browser simulates: ios (default) or android`;

const { values } = readOptions(USAGE, {
  options: {
    port: PORT,
    host: { type: 'string', default: process.env.HOST ?? 'localhost' },
    env: { type: 'string', default: 'test', choices: ['dev', 'test', 'staging', 'prod'] },
    os: { ...OS, default: 'ios' },
  },
});

function isFree(port) {
  return new Promise((resolve) => {
    const probe = net.createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

const port = Number(values.port);
const { host } = values;
if (!(port > 0 && port < 65534)) stop('--port takes a number from 1 to 65533.');
const metroPort = port + 2;
for (const needed of [port, port + 1, metroPort]) {
  if (!(await isFree(needed))) {
    stop(`Port ${needed} is in use: stop what runs there, or choose another with --port.`);
  }
}

await prepare();

const children = [];
let stopping = false;

/** Kills every spawned process and its children. */
function stopAll(code) {
  if (stopping) return;
  stopping = true;
  for (const child of children) {
    try {
      process.kill(-child.pid, 'SIGTERM');
    } catch {
      // It has already exited.
    }
  }
  process.exit(code);
}

function run(name, command, childArgs, env = {}) {
  const child = spawn(command, childArgs, {
    cwd: root,
    detached: true,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let last = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (chunk) => (last = (last + chunk).slice(-4000)));
  }
  child.on('exit', (code) => {
    if (stopping) return;
    console.error(`${last}\n${name} has stopped (code ${code}).`);
    stopAll(1);
  });
  children.push(child);
}

for (const signal of END_SIGNALS) process.on(signal, () => stopAll(0));

const bin = (name) => path.join(root, 'node_modules/.bin', name);
// Like the stand-in servers, the bundler listens on loopback unless a host is named.
const reach = ['localhost', '127.0.0.1', '[::1]'].includes(host) ? '--localhost' : '--lan';
run('The bundler', bin('expo'), ['start', '--port', String(metroPort), reach], {
  // The --offline flag can't be combined with these.
  EXPO_OFFLINE: '1',
  // One bundle, so that no screen has to be waited for.
  EXPO_NO_METRO_LAZY: '1',
});
run('The stand-in server', bin('tsx'), [
  'services/main.ts',
  ...['--port', String(port), '--host', host, '--app', `http://localhost:${metroPort}`, '--live'],
  ...['--env', values.env, '--os', values.os, '--warm'],
]);

const url = `http://${host}:${port}`;
/** The bundler works on demand: without this, the first visit would see an empty page. */
async function buildStart() {
  const page = await (await fetch(url, { headers: { accept: 'text/html' } })).text();
  const [, script] = /<script src="([^"]+)"/.exec(page);
  await (await fetch(new URL(script, url))).arrayBuffer();
}

const isUp = (address) => fetch(address).then(Boolean, () => false);

/** Counts the seconds: in place on a terminal, and with a line now and then in a log. */
function showProgress(label) {
  const { stdout } = process;
  const started = Date.now();
  const show = () => {
    const line = `${label} ${Math.round((Date.now() - started) / 1000)} s`;
    stdout.write(stdout.isTTY ? `\r${line}` : `${line}\n`);
  };
  show();
  const timer = setInterval(show, stdout.isTTY ? 1000 : 5000);
  return () => {
    clearInterval(timer);
    if (stdout.isTTY) stdout.write('\n');
  };
}

const endProgress = showProgress('Building the app …');
while (!(await isUp(`http://localhost:${metroPort}/status`)) || !(await isUp(`${url}/account`))) {
  await new Promise((resolve) => setTimeout(resolve, 300));
}
await buildStart().catch(() => {});
endProgress();
console.log(`\n  ${url}\n`);
