const phone = require('./e2e/phones/project');

// Far from UTC and not by whole hours, so that a time that is taken for another zone's shows.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  reporters: ['<rootDir>/scripts/countReporter.js', 'default'],
  projects: [
    {
      displayName: 'logic',
      preset: 'jest-expo/web',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,backend}/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/scripts/jestSetup.ts'],
      moduleNameMapper: {
        // Libraries that come compiled ask for these by their phone's or their browser's name.
        '^react-native$': 'react-native-web',
        '^lucide-react-native/icons/(.*)$':
          '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
      },
    },
    {
      displayName: 'journeys',
      preset: 'jest-expo/web',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/e2e/**/*.journey.ts'],
      globalSetup: '<rootDir>/e2e/support/build.ts',
      setupFiles: ['<rootDir>/scripts/jestSetup.ts'],
      setupFilesAfterEnv: ['<rootDir>/e2e/support/patience.ts'],
    },
    phone('android'),
    phone('ios'),
  ],
};
