/* global __dirname */
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const expo = require('eslint-config-expo/flat');

// A layer imports only from the layers below it: app → features → ui → core → platform.
// A feature, too, imports only from the features that come after it in this list.
const features = [
  'orders',
  'bidding',
  'chat',
  'writers',
  'draftWizard',
  'orderForm',
  'balance',
  'deposits',
  'account',
  'auth',
  'files',
];
const above = {
  platform: ['core', 'ui', 'app', ...features],
  core: ['ui', 'app', ...features],
  ui: ['app', ...features],
};
/** The screens of a feature: files named `*Screen.tsx`, and all files that its routes load. */
function screensOf(feature) {
  const routes = `${__dirname}/src/${feature}/routes.tsx`;
  const table = existsSync(routes) ? readFileSync(routes, 'utf8') : '';
  const loaded = [...table.matchAll(/import\('\.\/([^']+)'\)/g)];
  const screens = loaded.map(([, file]) => `./src/${feature}/${file}.*`);
  return [...new Set([`./src/${feature}/**/*Screen.tsx`, ...screens])];
}
const zones = [
  ...Object.entries(above).map(([layer, upper]) => ({
    target: `./src/${layer}`,
    from: upper.map((name) => `./src/${name}`),
    message:
      'A layer does not import from the layers above it: take a parameter or listen to an app event.',
  })),
  ...features.map((feature) => ({
    target: `./src/${feature}`,
    from: './src/app',
    message: 'Features do not import from src/app: use a route name or an app event.',
  })),
  ...features.slice(1).map((feature, index) => ({
    target: `./src/${feature}`,
    from: features.slice(0, index + 1).map((name) => `./src/${name}`),
    message:
      'Features import each other in one direction only: see their order in eslint.config.js.',
  })),
  // A feature may import widgets of the features after it, but never a screen.
  ...features.map((feature) => ({
    target: `./src/${feature}`,
    from: features.filter((other) => other !== feature).flatMap(screensOf),
    message: "Another feature's screen is opened by its route name.",
  })),
];
const noBackend = {
  target: './src',
  from: ['./backend', './e2e'],
  message: 'The app never contains its test backend.',
};

// In the backend, too, a folder imports only from the folders that come after it in this list.
const backendFolders = [
  'devPages',
  'bidding',
  'writers',
  'orders',
  'chats',
  'accounts',
  'money',
  'application',
  'files',
  'notifications',
  'directory',
  'server',
  'records',
];
const backendZones = backendFolders.slice(1).map((folder, index) => ({
  target: `./backend/${folder}`,
  from: backendFolders.slice(0, index + 1).map((name) => `./backend/${name}`),
  message:
    'Folders of the backend import each other in one direction only: see their order in eslint.config.js.',
}));

/** Rejects file names that differ only in case: on a Mac, importing one can load the other. */
const nameOnce = {
  create: (context) => ({
    Program(node) {
      const nameOf = (file) => path.basename(file).split('.')[0];
      const name = nameOf(context.filename);
      const twin = readdirSync(path.dirname(context.filename))
        .map(nameOf)
        .find((other) => other !== name && other.toLowerCase() === name.toLowerCase());
      if (twin) context.report({ node, message: `'${twin}' differs from '${name}' only in case.` });
    },
  }),
};

module.exports = [
  { ignores: ['dist/', 'android/', 'ios/', 'node_modules/', '.expo/'] },
  ...expo,
  {
    plugins: { files: { rules: { 'name-once': nameOnce } } },
    rules: { 'files/name-once': 'error' },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
    rules: {
      'import/no-restricted-paths': ['error', { zones: [...zones, ...backendZones, noBackend] }],
      'import/no-cycle': ['error', { maxDepth: 6 }],
      // Packages, then `@/` imports, then relative ones, each group in alphabetical order.
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling', 'index'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'never',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'import/newline-after-import': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      // Interfaces may be empty, because other modules add members to them.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          name: 'lucide-react-native',
          allowTypeImports: true,
          message: 'That bundles 1,800 icons: import the one from lucide-react-native/icons/NAME.',
        },
      ],
      eqeqeq: 'error',
      // A promise that is not awaited is marked with `void`.
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': 'error',
    },
  },
  {
    // Failures go to `log` in src/core/log.ts, because others can read the console of a phone.
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/**/*.test.{ts,tsx}'],
    rules: { 'no-console': 'error' },
  },
  {
    // Components of React Native that the app replaces with its own.
    files: ['src/**/*.tsx'],
    ignores: [
      'src/ui/button/Pressable.tsx',
      'src/ui/pickers/date/Wheel.tsx',
      'src/platform/screen/topLayer*.tsx',
    ],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['Pressable', 'TouchableOpacity'],
          message: 'Take the Pressable of @/ui/button: a double tap presses it once.',
        },
        {
          name: 'react-native',
          importNames: ['Modal'],
          message: 'Take the Modal of @/platform/screen/topLayer: two of these can lock an iPhone.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.test.{ts,tsx}'],
    rules: { 'import/no-restricted-paths': ['error', { zones }] },
  },
  {
    // Tests load the services with `require`, after they have set the backend's address.
    files: ['**/*.test.{ts,tsx}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
];
