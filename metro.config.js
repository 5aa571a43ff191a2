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

module.exports = config;
