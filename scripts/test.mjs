// npm test: every check, side by side. What a check printed is shown only when it failed.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installChromium, installPackages, run, runJourneys } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);

const results = mkdtempSync(join(tmpdir(), 'halwen-test-'));
const readResult = (name) => JSON.parse(readFileSync(join(results, name), 'utf8'));

/** A check that is one question, not many tests: it counts only when it fails. */
const plainCheck = (command) => async () => {
  const { code, output } = await run(command);
  return { passed: 0, failed: code ? 1 : 0, output };
};

async function unitTests() {
  const { code, output } = await run(['jest', '--json', `--outputFile=${join(results, 'unit')}`, '--silent']);
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = readResult('unit');
  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites || (code ? 1 : 0), output };
}

async function journeys() {
  const { code, output } = await runJourneys(['--reporter=list,json'], {
    env: { PLAYWRIGHT_JSON_OUTPUT_FILE: join(results, 'journeys') },
  });
  const { expected, unexpected } = readResult('journeys').stats;
  return { passed: expected, failed: unexpected || (code ? 1 : 0), output };
}

const checks = {
  Types: plainCheck(['tsc']),
  Lint: plainCheck(['biome', 'lint']),
  'Unit and screen tests': unitTests,
  Journeys: journeys,
};

const outcomes = await Promise.all(
  Object.entries(checks).map(async ([name, check]) => {
    const start = Date.now();
    const outcome = await check().catch((error) => ({ passed: 0, failed: 1, output: String(error.message) }));
    if (outcome.failed) console.log(`\n${outcome.output.trimEnd()}\n`);
    const seconds = Math.round((Date.now() - start) / 1000);
    console.log(
      `${outcome.failed ? '✗' : '✓'} ${name}${outcome.passed ? `: ${outcome.passed} passed` : ''} (${seconds} s)`,
    );
    return outcome;
  }),
);
rmSync(results, { recursive: true });

const passed = outcomes.reduce((sum, outcome) => sum + outcome.passed, 0);
const failed = outcomes.reduce((sum, outcome) => sum + outcome.failed, 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
