module.exports = {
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
    },
  ],
};
