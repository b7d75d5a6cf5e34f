const { readdirSync } = require('node:fs');

/** Top to bottom: a layer imports only from the layers after it. */
const LAYERS = [
  'app',
  'dev',
  'features',
  'components',
  'navigation',
  'state',
  'core',
  'graphql',
  'theme|i18n',
  'config',
  'platform',
];

/** Top to bottom, as the layers. When two features need each other, the shared piece moves down. */
const FEATURES = [
  'startup',
  'home',
  'video',
  'catalogue',
  'product-detail',
  'reviews',
  'checkout',
  'account',
  'deposit',
  'orders',
  'address',
  'cart',
  'stock',
  'product',
  'web-view',
  'links',
  'member',
  'branch',
];

const VENDOR_SDKS = [
  '@react-native-(firebase|async-storage|community|masked-view)/',
  '@sentry/',
  '@preeternal/',
  'react-native-(webview|maps|share|blob-util|view-shot)/',
  'expo-(?!image/|linear-gradient/|font/)',
];

const TESTS = '\\.test\\.tsx?$';

function oneWay(name, root, order) {
  const placed = new RegExp(`^(${order.join('|')})$`);
  const missing = readdirSync(`${__dirname}/${root}`).filter((folder) => !placed.test(folder));
  if (missing.length > 0) throw new Error(`Give ${missing} of ${root}/ a place in .dependency-cruiser.js`);

  return order.slice(1).map((folder, index) => ({
    name,
    severity: 'error',
    from: { path: `^${root}/(${folder})/`, pathNot: TESTS },
    to: { path: `^${root}/(${order.slice(0, index + 1).join('|')})/` },
  }));
}

module.exports = {
  forbidden: [
    ...oneWay('layers-point-down', 'src', LAYERS),
    ...oneWay('features-point-down', 'src/features', FEATURES),
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'app-holds-no-test-rig',
      severity: 'error',
      from: { path: '^src/', pathNot: TESTS },
      to: { path: '^(sandbox|test|e2e|bench|scripts)/' },
    },
    {
      name: 'dev-tools-load-on-demand',
      severity: 'error',
      from: { path: '^src/app/', pathNot: TESTS },
      to: { path: '^src/dev/', dependencyTypesNot: ['require', 'type-only'] },
    },
    {
      name: 'vendor-sdks-only-in-platform',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/platform/', TESTS] },
      to: { path: `^node_modules/(${VENDOR_SDKS.join('|')})` },
    },
    {
      name: 'virtual-device-only-on-web',
      severity: 'error',
      from: { path: '^src/', pathNot: ['\\.web\\.tsx?$', '^src/platform/virtual-device/', TESTS] },
      to: { path: '^src/platform/virtual-device/', dependencyTypesNot: ['type-only'] },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    skipAnalysisNotInRules: true,
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'default'],
    },
  },
};
