const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/**
 * Joins two resolvers, as Jest takes only one. Worklets run in plain JavaScript here, as in a
 * browser.
 */
module.exports = (request, options) =>
  worklets(request, {
    ...options,
    defaultResolver: (path, changed) =>
      reactNative(path, { ...changed, defaultResolver: options.defaultResolver }),
  });
