/*
 * Command line entry: reads the options, starts the services, prints their addresses and the size
 * of the world, and renders pictures ahead if asked. The servers then keep the process running.
 */
import { parseArgs } from 'node:util';

import { renderAhead } from './media/renderAhead';
import { startServices } from './startServices';

const USAGE = `The stand-in servers of the app, all on one port (the next port is a third-party web page).

  npx tsx services/main.ts --port 7000 [--app http://localhost:8081 | --dist DIR]
    --app   Metro server whose app the page shows
    --live  edits of that app reach the open pages at once
    --warm  renders the first screens' pictures ahead of the first request
    --dist  folder of an exported browser build
    --env   build environment of the app: dev, test (default), staging, prod
    --os    phone OS that a browser simulates: ios (default), android
    --host  name under which phones reach this machine (default localhost)`;

/**
 * Parsed while the module loads, so an unknown option throws here, before `main` and its `catch`.
 * Options are strings or booleans only, which is why the port is converted later.
 */
const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '7000' },
    app: { type: 'string' },
    live: { type: 'boolean' },
    warm: { type: 'boolean' },
    dist: { type: 'string' },
    env: { type: 'string' },
    os: { type: 'string' },
    host: { type: 'string' },
    help: { type: 'boolean', short: 'h' },
  },
});

async function main(): Promise<void> {
  if (values.help) return console.log(USAGE);
  const { url, foreignUrl, world } = await startServices({ ...values, port: Number(values.port) });
  console.log(`${url}  (foreign page ${foreignUrl})`);
  console.log(`${world.players.size} players, ${world.posts.size} posts`);
  // A picture that fails here is tried again when a page asks for it.
  if (values.warm) await renderAhead(world).catch(console.error);
}

// Reached when the start fails, for instance on a port in use. The explicit exit also ends
// whatever was already opened.
main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
