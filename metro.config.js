const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A release bundle holds the settings themselves: other settings must not meet the old cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The list asks for all of react-native at once, which runs every widget of the browser's side.
const reactNativeOfLists = path.join(__dirname, 'src/platform/reactNativeOfLists.ts');
const listLibrary = path.join('node_modules', '@shopify', 'flash-list');

// The widget gallery and the bench are built as the app is, with their own root component.
const entry = path.join(__dirname, 'src/app/index.ts');
const root = process.env.APP_ROOT && path.join(__dirname, process.env.APP_ROOT);

config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  if (name === 'react-native-web/dist/index' && from.includes(listLibrary)) {
    return { type: 'sourceFile', filePath: reactNativeOfLists };
  }
  if (root && name === './App' && from === entry) return { type: 'sourceFile', filePath: root };
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
