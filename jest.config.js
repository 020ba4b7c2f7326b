const { availableParallelism } = require('node:os');
const preset = require('jest-expo/jest-preset');

process.env.TZ = 'Africa/Johannesburg'; // as in a customer's phone: after midnight there it is still yesterday elsewhere

const sources = '\\.[jt]sx?$';
const [babel, options] = preset.transform[sources];
const plugins = ['./test/dynamicImport.js'];
// Tests see what runs in the app: the React Compiler decides anew what a memoised value depends on.
const compiled = { ...options.caller, supportsReactCompiler: true };

module.exports = {
  preset: 'jest-expo',
  transform: {
    '^(?!.*/node_modules/).*/src/(?!.*\\.test\\.).*\\.tsx?$': [babel, { ...options, caller: compiled, plugins }],
    [sources]: [babel, { ...options, plugins }],
  },
  setupFiles: ['./test/setup.js'],
  moduleNameMapper: { '^halwen-settings$': '<rootDir>/settings/development.json' },
  // Packages that ship only as ES modules must pass through Babel.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', '(?!@noble/|react-redux|redux|hono|@hono/|'),
  ),
  maxWorkers: availableParallelism() + 1, // screens wait more than they compute
  testTimeout: 20_000, // a busy machine takes its time
  testPathIgnorePatterns: ['/node_modules/', '/dist', '/test/journeys/', '/android/', '/ios/'],
};
