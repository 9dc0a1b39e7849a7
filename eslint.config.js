/**
 * Sets the lint rules for the app, its tests and the journeys, and guards how the folders of src
 * may import each other. The list of floors becomes one config entry per floor, each refusing
 * imports from the floors above it. The folders found in src/views become zones that keep the
 * areas apart. Further entries refuse browser globals, certain parts of react-native and a few
 * code patterns, with messages that name what to take instead.
 */
const {readdirSync} = require('node:fs');
const {defineConfig} = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/**
 * Both rules are registered below as a plugin called `own`, which gives them their prefix in
 * `own/late-way` and `own/lazy-floor`.
 */
const lateWay = require('./scripts/lint/late-way');
const lazyFloor = require('./scripts/lint/lazy-floor');

/**
 * Read from the disk at each start, so a new area gets its zone without a change here. The path
 * counts from the working directory, so ESLint has to start at the root of the project. Files
 * beside the folders are left out. An area may import itself, `routeParams.ts` and the `params.ts`
 * of any area; Root gets no zone and may import them all.
 */
const areas = readdirSync('src/views', {withFileTypes: true}).filter((entry) => entry.isDirectory()).map(({name}) => name);

/** What only a browser has; the short ones are also met by a forgotten variable, which the compiler lets pass. */
const browserGlobals = `window document navigator location history localStorage sessionStorage indexedDB matchMedia getComputedStyle
  innerWidth innerHeight devicePixelRatio addEventListener removeEventListener dispatchEvent scrollTo open close print confirm prompt
  Audio Image DOMParser CustomEvent HTMLElement MutationObserver ResizeObserver IntersectionObserver Notification Worker crypto
  event external find focus length name origin parent screen self status stop top`.split(/\s+/);

/**
 * Used by two entries at the end, one for the lower folders and one for the views, because only
 * the lower folders have files that are exempt. Other names from react-native pass.
 */
const ofTheKit = [
  {name: 'react-native', importNames: ['Platform'], message: 'Ask deviceUtils.'},
  {name: 'react-native', importNames: ['StatusBar'], message: 'Take that of utils/device: an iPhone shows no other.'},
  {name: 'react-native', importNames: ['TouchableOpacity'], message: 'Take Touchable: phones keep its role.'},
  {name: 'react-native', importNames: ['ImageBackground'], message: 'Take OnPicture: React Native is going to remove this one.'},
];

/** From the ground up: a file imports from its own floor and from those below. Types may come from anywhere. On top stands what starts the app. */
const floors = [['host'], ['utils'], ['services'], ['models'], ['navigation'], ['components', 'hooks'], ['shared'], ['views'], ['appStore', 'appEntry']];
/** What looks up nevertheless: a message draws itself, the tour draws its buttons, a missing address shows an alert, a sign-in reports the place. */
const looksUp = ['src/utils/Toast.ts', 'src/utils/copilotConfigList/StudyWrapper.tsx', 'src/navigation/signInGate.ts', 'src/models/app/signIn.ts'];

/**
 * For index 5, components and hooks, this gives shared, views, appStore and appEntry. Folders on
 * the same floor are missing from it, so they may import each other.
 */
const above = (index) => floors.slice(index + 1).flat();
const onFloor = (folders, index) => ({
  files: folders.map((folder) => `src/${folder}/**`),
  ignores: ['**/*.test.{ts,tsx}', ...looksUp],
  rules: {
    'own/lazy-floor': ['error', ...above(index)],
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {patterns: [{group: above(index).map((folder) => `**/${folder}`), allowTypeImports: true, message: 'It stands on a higher floor: the README shows them.'}]},
    ],
  },
});

// The order counts: where two entries set the same rule for one file, the later one replaces the
// options of the earlier and doesn't add to them. `no-restricted-syntax` stands here twice, and
// the entry for src leaves out the tests so that theirs survives. The first entry has nothing but
// `ignores`, which makes it hold for the whole config. The top floor has nothing above it, so
// `slice(0, -1)` gives it no entry.
module.exports = defineConfig([
  {ignores: ['dist/', 'node_modules/', '.expo/', 'e2e/results/', 'public/', '**/*.json']},
  ...expo,
  {plugins: {own: {rules: {'late-way': lateWay, 'lazy-floor': lazyFloor}}}},
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: {parserOptions: {projectService: true}},
    settings: {'import/resolver': {typescript: {project: './tsconfig.json'}}},
    rules: {
      'react-hooks/exhaustive-deps': ['error', {additionalHooks: '^(useRequest|usePagedList)$'}],
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', {fixStyle: 'inline-type-imports'}],
      'no-empty': 'off',
      // The compiler checks it.
      'import/namespace': 'off',
      'import/order': ['error', {groups: [['builtin', 'external'], 'parent', ['sibling', 'index']], alphabetize: {order: 'asc', caseInsensitive: true}}],
    },
  },
  {files: ['e2e/**', 'src/testing/**', '**/*.test.{ts,tsx}'], rules: {'react-hooks/rules-of-hooks': 'off'}},
  {
    files: ['**/*.test.{ts,tsx}'],
    ignores: ['src/utils/request/fetchRequest.test.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {selector: 'AssignmentExpression > MemberExpression.left[property.name="fetch"][object.name="globalThis"]', message: 'Take useSchool(): its reply, hold and sent.'},
      ],
    },
  },
  {
    // Phones run it too: what needs a browser stands in a `.web` twin.
    files: ['src/**'],
    ignores: ['**/*.web.{ts,tsx}', '**/*.test.{ts,tsx}', 'src/host/phone/**', 'src/gallery/**', 'src/testing/**'],
    rules: {'no-restricted-globals': ['error', {globals: browserGlobals, checkGlobalObject: true}]},
  },
  {
    files: ['src/**'],
    ignores: ['src/components/shades.ts', 'src/hooks/useParams.ts', '**/*.test.{ts,tsx}', 'src/host/phone/**'],
    rules: {
      'own/late-way': 'error',
      'no-restricted-syntax': [
        'error',
        {selector: 'Literal[value=/^#3(A74|D7E)FF$/i]', message: 'Take shades.accent: there is one blue.'},
        {selector: 'MemberExpression[object.callee.name="useRoute"][property.name="params"]', message: 'Take useParams: a link may leave out any of them.'},
      ],
    },
  },
  ...floors.slice(0, -1).map(onFloor),
  {
    // What two areas need moves to src/shared, or to src/components if it knows nothing of the school.
    files: ['src/views/*/**'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          zones: areas
            .filter((area) => area !== 'Root')
            .map((area) => ({
              target: `./src/views/${area}`,
              from: './src/views',
              except: [`./${area}`, './routeParams.ts', ...areas.map((other) => `./${other}/params.ts`)],
              message: 'An area never imports another area\'s screens.',
            })),
        },
      ],
    },
  },
  {
    files: ['src/{utils,services,models,navigation,components,hooks,shared}/**'],
    ignores: ['src/utils/device/deviceFacts*', 'src/utils/request/loadedFrom*', '**/*.test.tsx', 'src/components/Overlay/Sheet.tsx'],
    rules: {
      'no-restricted-imports': ['error', {paths: ofTheKit}],
    },
  },
  {
    files: ['src/views/**'],
    rules: {
      'no-restricted-imports': ['error', {paths: ofTheKit}],
    },
  },
]);
