const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The tabs' pager is native; the browser gets a module of our own with the same interface.
const webModules = {
  'react-native-pager-view': path.join(__dirname, 'src/platform/pagerView.web.tsx'),
};

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (platform === 'web' && webModules[moduleName]) {
    return { type: 'sourceFile', filePath: webModules[moduleName] };
  }
  return context.resolveRequest(context, moduleName, platform);
};
config.resolver.assetExts.push('woff2');

// Servers, tests and drawings are no part of the app.
const outside = ['services', 'e2e', 'bench', 'art', 'dist'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[.\\/]/g, '\\$&')}/`),
);
config.resolver.blockList = [config.resolver.blockList ?? [], outside].flat();

module.exports = config;
