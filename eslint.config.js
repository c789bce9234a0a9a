/* global __dirname */
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const expo = require('eslint-config-expo/flat');

// Imports run down the floors only: app → features → ui → core → platform.
// Among the features, too, a room knows only those that stand after it here.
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
/** A room's screens are what its routes load, whatever they are called. */
function screensOf(room) {
  const routes = `${__dirname}/src/${room}/routes.tsx`;
  const table = existsSync(routes) ? readFileSync(routes, 'utf8') : '';
  const loaded = [...table.matchAll(/import\('\.\/([^']+)'\)/g)];
  const screens = loaded.map(([, file]) => `./src/${room}/${file}.*`);
  return [...new Set([`./src/${room}/**/*Screen.tsx`, ...screens])];
}
const zones = [
  ...Object.entries(above).map(([floor, upper]) => ({
    target: `./src/${floor}`,
    from: upper.map((name) => `./src/${name}`),
    message: 'An import that climbs a floor: hand it in as a parameter or an event.',
  })),
  ...features.map((room) => ({
    target: `./src/${room}`,
    from: './src/app',
    message: 'Features do not know the roof: use a route name or an app event.',
  })),
  ...features.slice(1).map((room, index) => ({
    target: `./src/${room}`,
    from: features.slice(0, index + 1).map((name) => `./src/${name}`),
    message: 'Features know each other in one direction: see their order in eslint.config.js.',
  })),
  // Features meet through each other's widgets, never through screens.
  ...features.map((room) => ({
    target: `./src/${room}`,
    from: features.filter((other) => other !== room).flatMap(screensOf),
    message: "Another feature's screen is opened by its route name.",
  })),
];
const noBackend = {
  target: './src',
  from: ['./backend', './e2e'],
  message: 'The app never contains its test backend.',
};

// The backend's rooms, too, know only those that stand after them.
const backendRooms = [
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
const backendZones = backendRooms.slice(1).map((room, index) => ({
  target: `./backend/${room}`,
  from: backendRooms.slice(0, index + 1).map((name) => `./backend/${name}`),
  message:
    'Rooms of the backend know each other in one direction: see their order in eslint.config.js.',
}));

/** On a Mac's disk an import of one such file finds the other. */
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
      // Packages, then the house from its root, then the neighbours; each in alphabetical order.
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
      // Other modules add to such an interface.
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
      // What nobody waits for is marked with `void`.
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': 'error',
    },
  },
  {
    // What goes wrong is told to `log` in src/core/log.ts: others can read the console of a phone.
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/**/*.test.{ts,tsx}'],
    rules: { 'no-console': 'error' },
  },
  {
    // What the house has in place of React Native's own.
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
    // A test names its backend before it loads the services.
    files: ['**/*.test.{ts,tsx}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
];
