import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { cp, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.join(__dirname, '../..');
const modules = path.join(root, 'node_modules');
const read = (file: string) => readFileSync(path.join(root, file), 'utf8');

/** Bundled as the app is: same Babel settings, inline requires and tree shaking. */
const FILES = {
  'package.json': '{"name":"baseline","version":"1.0.0","main":"index.tsx"}',
  'app.json':
    '{"expo":{"name":"baseline","slug":"baseline","web":{"bundler":"metro","output":"single"}}}',
  'index.tsx': read('bench/lib/BaselineApp.tsx'),
  'babel.config.js': `module.exports = require(${JSON.stringify(path.join(modules, '../babel.config.js'))});`,
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.watchFolders = [${JSON.stringify(modules)}];
    config.transformer.getTransformOptions = async () => ({
      transform: { experimentalImportSupport: true, inlineRequires: true },
    });
    module.exports = config;`,
};

/** What else decides the export. */
const INPUTS = ['package-lock.json', 'babel.config.js'];

/** The folder of the exported baseline page. An export is reused until its sources, the Babel settings or the packages change. */
export async function exportBaselinePage(): Promise<string> {
  const hash = createHash('sha1').update(JSON.stringify([FILES, INPUTS.map(read)]));
  const dist = path.join(root, 'dist', `baseline-${hash.digest('hex').slice(0, 8)}`);
  if (existsSync(dist)) return dist;

  console.log('Exporting the baseline page …');
  const project = await mkdtemp(path.join(tmpdir(), 'baseline-page-'));
  try {
    for (const [name, text] of Object.entries(FILES)) {
      await writeFile(path.join(project, name), text);
    }
    await symlink(modules, path.join(project, 'node_modules'));
    execFileSync(path.join(modules, '.bin/expo'), ['export', '--platform', 'web'], {
      cwd: project,
      stdio: 'pipe',
      env: {
        ...process.env,
        EXPO_NO_TELEMETRY: '1',
        EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
        EXPO_UNSTABLE_TREE_SHAKING: '1',
      },
    });
    await cp(path.join(project, 'dist'), dist, { recursive: true });
    return dist;
  } finally {
    await rm(project, { recursive: true, force: true });
  }
}
