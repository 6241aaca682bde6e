const { getDefaultConfig } = require('expo/metro-config');
const path = require('path');

const config = getDefaultConfig(__dirname);

// Phones swap left and right in a mirrored layout; react-native-web does not. These two files take the place of its own.
const mirroredStyles = {
  './preprocess': path.join(__dirname, 'src/core/mirror/preprocess.js'),
  './compiler': path.join(__dirname, 'src/core/mirror/compiler.js'),
};
const styleSheet = /react-native-web.dist.exports.StyleSheet.index\.js$/;

// Public settings are written into the code, so builds that differ in them must not share transformed files.
config.cacheVersion = Object.keys(process.env)
  .filter(name => name.startsWith('EXPO_PUBLIC_'))
  .sort()
  .map(name => `${name}=${process.env[name]}`)
  .join(' ');

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && mirroredStyles[name] && styleSheet.test(context.originModulePath)
    ? { type: 'sourceFile', filePath: mirroredStyles[name] }
    : context.resolveRequest(context, name, platform);

module.exports = config;
