const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// `npm run gallery` builds the same bundle with the widget gallery in the place of the app.
if (process.env.GALLERY) {
  const gallery = path.join(__dirname, 'e2e/gallery/Gallery.tsx');
  config.resolver.resolveRequest = (context, name, platform) =>
    name === './App' && context.originModulePath === path.join(__dirname, 'src/app/index.ts')
      ? { type: 'sourceFile', filePath: gallery }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
