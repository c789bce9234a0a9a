module.exports = {
  reporters: ['default', '<rootDir>/scripts/countReporter.js'],
  projects: [
    {
      displayName: 'logic',
      preset: 'jest-expo/web',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,backend}/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/scripts/jestSetup.ts'],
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
  ],
};
