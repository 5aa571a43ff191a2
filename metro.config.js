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
config.resolver.blockList = [/\/(services|e2e|bench|art|dist)\/.*/, ...[].concat(config.resolver.blockList ?? [])];

module.exports = config;
