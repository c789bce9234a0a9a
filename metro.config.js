const path = require('path');
const { getDatadogExpoConfig } = require('@datadog/mobile-react-native/metro');

// Expo's own, with an id in each bundle by which crash reports find its source map.
const config = getDatadogExpoConfig(__dirname);

// The settings are compiled into the bundle, so changed settings must not use the old cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The widget gallery and the bench are built as the app is, with their own root component.
const entry = path.join(__dirname, 'src/app/index.ts');
const root = process.env.APP_ROOT && path.join(__dirname, process.env.APP_ROOT);

config.resolver.resolveRequest = (context, name, platform) => {
  const isRoot = name === './App' && context.originModulePath === entry;
  if (root && isRoot) return { type: 'sourceFile', filePath: root };
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
