import { execFileSync } from 'node:child_process';
import { mkdtemp, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.join(__dirname, '../..');
const modules = path.join(root, 'node_modules');

const FILES = {
  'package.json': '{"name":"empty","version":"1.0.0","main":"index.js"}',
  'app.json':
    '{"expo":{"name":"empty","slug":"empty","web":{"bundler":"metro","output":"single"}}}',
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { Text } from 'react-native';
    registerRootComponent(() => <Text testID="text">empty</Text>);`,
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.watchFolders = [${JSON.stringify(modules)}];
    module.exports = config;`,
};

/** Exports a page of the app's toolkit with one word on it, and gives the temporary folder of its project. */
export async function exportEmptyPage(): Promise<string> {
  const folder = await mkdtemp(path.join(tmpdir(), 'empty-page-'));
  for (const [name, text] of Object.entries(FILES)) {
    await writeFile(path.join(folder, name), text);
  }
  await symlink(modules, path.join(folder, 'node_modules'));
  execFileSync(
    path.join(modules, '.bin/expo'),
    ['export', '--platform', 'web', '--output-dir', 'dist'],
    { cwd: folder, stdio: 'pipe', env: { ...process.env, EXPO_NO_TELEMETRY: '1' } },
  );
  return folder;
}
