const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are written into the code as it is transformed: without them in the cache key, an export would keep
// those of the one before.
config.cacheVersion += process.env.EXPO_PUBLIC_SETTINGS ?? '';

config.resolver.assetExts.push('woff2');

// A module is evaluated at its first use, not at the start: so are its side effects.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Servers, tests and drawings are no part of the app.
const outside = ['services', 'e2e', 'bench', 'art', 'dist'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[.\\/]/g, '\\$&')}/`),
);
config.resolver.blockList = [config.resolver.blockList ?? [], outside].flat();

const { APP_ENV } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
const gallery = path.join(__dirname, 'src/screens/developer/gallery');

// A phone's release bundle leaves out what it never runs.
config.resolver.resolveRequest = (context, name, platform) => {
  const resolved = context.resolveRequest(context, name, platform);
  if (platform === 'web' || context.dev) return resolved;
  // Reanimated calls this script, which needs semver, only under `__DEV__`.
  if (name === 'react-native-reanimated/scripts/validate-worklets-version')
    return { type: 'empty' };
  // Only the menu of a test build leads to the component gallery.
  if (resolved.filePath === path.join(gallery, 'pages.ts') && !['dev', 'test'].includes(APP_ENV)) {
    return { type: 'sourceFile', filePath: path.join(gallery, 'noPages.ts') };
  }
  return resolved;
};

module.exports = config;
