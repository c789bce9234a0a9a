// Libraries that are published as ES modules only and that the preset does not know.
const MODULES = '@gorhom|@intercom';

/** The Jest project that loads the app as Android or iOS does, without the native side. */
module.exports = (platform) => {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${platform}/jest-preset`);
  const [libraries, ...tools] = transformIgnorePatterns;
  const scripts = Object.keys(transform).find((pattern) => pattern.includes('[jt]sx'));
  const [babel, options] = transform[scripts];
  return {
    displayName: platform,
    preset: `jest-expo/${platform}`,
    testMatch: ['<rootDir>/e2e/phones/*.phone.tsx'],
    setupFiles: ['<rootDir>/e2e/phones/setup.ts'],
    setupFilesAfterEnv: ['<rootDir>/e2e/phones/patience.ts'],
    resolver: '<rootDir>/e2e/phones/resolver.js',
    transform: {
      [scripts]: [babel, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }],
    },
    transformIgnorePatterns: [libraries.replace('(?!(', `(?!(${MODULES}|`), ...tools],
    moduleNameMapper: {
      '^lucide-react-native/icons/(.*)$':
        '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
      // For a file that a package exports, Jest does not look for the variant of the platform.
      '^(@react-native-firebase/app/dist/module/internal/nativeModule)$':
        '<rootDir>/node_modules/$1AndroidIos.js',
    },
  };
};
