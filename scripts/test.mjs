// npm test: every check, side by side but for the journeys: a browser needs the machine to itself, or what waits for a
// page gives up too early. What a check printed is shown only when it failed.
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installChromium, installPackages, run, runJourneys } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);

const results = mkdtempSync(join(tmpdir(), 'halwen-test-'));

/** What a runner counted. One that broke down before it could count has failed once. */
function counted({ code, output }, name, count) {
  const file = join(results, name);
  if (!existsSync(file)) return { passed: 0, failed: 1, output };
  const { failed, ...others } = count(JSON.parse(readFileSync(file, 'utf8')));
  return { ...others, failed: failed || (code ? 1 : 0), output };
}

/** A check that is one question, not many tests: it counts only when it fails. */
const plainCheck = (command) => async () => {
  const { code, output } = await run(command);
  return { passed: 0, failed: code ? 1 : 0, output };
};

async function unitTests() {
  const outcome = await run(['jest', '--json', `--outputFile=${join(results, 'unit')}`, '--silent']);
  return counted(outcome, 'unit', ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
  }));
}

async function journeys() {
  const env = { PLAYWRIGHT_JSON_OUTPUT_FILE: join(results, 'journeys') };
  const outcome = await runJourneys(['--reporter=list,json'], { env });
  return counted(outcome, 'journeys', ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    again: stats.flaky,
  }));
}

const checks = {
  Types: plainCheck(['tsc']),
  Lint: plainCheck(['biome', 'lint']),
  'Unit and screen tests': unitTests,
};

async function perform([name, check]) {
  const start = Date.now();
  const outcome = await check().catch((error) => ({ passed: 0, failed: 1, output: String(error.message) }));
  if (outcome.failed) console.log(`\n${outcome.output.trimEnd()}\n`);
  const seconds = Math.round((Date.now() - start) / 1000);
  const again = outcome.again ? `, ${outcome.again} of them at the second try` : '';
  console.log(
    `${outcome.failed ? '✗' : '✓'} ${name}${outcome.passed ? `: ${outcome.passed} passed` : ''}${again} (${seconds} s)`,
  );
  return outcome;
}

const outcomes = await Promise.all(Object.entries(checks).map(perform));
outcomes.push(await perform(['Journeys', journeys]));
rmSync(results, { recursive: true });

const passed = outcomes.reduce((sum, outcome) => sum + outcome.passed, 0);
const failed = outcomes.reduce((sum, outcome) => sum + outcome.failed, 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
