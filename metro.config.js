const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const path = require('path');

const config = getDefaultConfig(__dirname);

// Phones swap left and right in a mirrored layout; react-native-web does not. These two files take the place of its own.
const mirroredStyles = {
  './preprocess': path.join(__dirname, 'platform/mirror/preprocess.js'),
  './compiler': path.join(__dirname, 'platform/mirror/compiler.js'),
};
const styleSheet = /react-native-web.dist.exports.StyleSheet.index\.js$/;

// The measures of pdf-lib's built-in fonts, 120 KB. The app stamps a picture on a PDF and never writes text there.
const pdfFontMeasures = /^\.\/(Courier|Helvetica|Times|Symbol|ZapfDingbats)[\w-]*\.compressed\.json$/;

// Settings are written into the code, so builds that differ in them must not share transformed files.
config.cacheVersion = Object.keys(process.env)
  .filter(name => name.startsWith('EXPO_PUBLIC_'))
  .sort()
  .map(name => `${name}=${process.env[name]}`)
  .concat(JSON.stringify(getConfig(__dirname).exp.extra))
  .join(' ');

// Arabic as it is: escaped, its texts were three times as long.
config.transformer.minifierConfig.output.ascii_only = false;

// A module runs when something of it is first used: most of the app's code is not needed for its first screens.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...about) => {
  const options = await getTransformOptions(...about);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Measurements build this project from an entry of their own.
const { ENTRY } = process.env;
const isEntry = (name, origin) =>
  path.resolve(path.dirname(origin), name) === path.join(__dirname, 'index.ts');

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath } = context;
  if (ENTRY && isEntry(name, originModulePath)) return { type: 'sourceFile', filePath: path.resolve(ENTRY) };
  if (platform === 'web' && mirroredStyles[name] && styleSheet.test(originModulePath)) {
    return { type: 'sourceFile', filePath: mirroredStyles[name] };
  }
  if (pdfFontMeasures.test(name)) return { type: 'empty' };
  if (name === 'react-freeze') {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'platform/navigation/Freeze.tsx') };
  }
  // What tslib offers to imports otherwise expects Node's way of reading it.
  if (name === 'tslib') {
    return context.resolveRequest({ ...context, unstable_conditionNames: ['module'] }, name, platform);
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
