module.exports = {
  dependencies: {
    // Only Apple's sheet is taken from it; on Android it would bring Google's wallet along.
    '@rnw-community/react-native-payments': { platforms: { android: null } },
  },
};
