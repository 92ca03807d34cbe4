// Everything that must hold: style, types, logic and whole flows in the browser. Ends with a count.
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, findChromium, installPackages, tool } from './setup.mjs';

installPackages();
const reports = mkdtempSync(join(tmpdir(), 'reports-'));
const report = (name) => join(reports, `${name}.json`);
const total = { passed: 0, failed: 0, skipped: 0 };

check('style', tool('eslint', ['.']) && tool('prettier', ['--check', '--log-level=warn', '.']));
check(
  'types',
  ['tsconfig.node.json', 'tsconfig.test.json'].every((project) =>
    tool('tsc', ['--noEmit', '-p', project]),
  ),
);

const json = (name) => ['--reporters=default', '--reporters=json', `--output-file=${report(name)}`];
check('app', tool('ng', ['test', 'app', ...json('app')]));
countLogic('app');
const serverReport = ['--reporter=default', '--reporter=json', `--outputFile=${report('server')}`];
check('server', tool('vitest', ['run', '--dir', 'server', ...serverReport]));
countLogic('server');

if (check('build', build('app'))) {
  const env = { CHROMIUM_PATH: findChromium(), PLAYWRIGHT_JSON_OUTPUT_NAME: report('flows') };
  check('flows', tool('playwright', ['test', '--reporter=list,json'], env));
  countFlows();
}

console.log(`\n${total.passed} passed, ${total.failed} failed, ${total.skipped} skipped`);
process.exit(total.failed ? 1 : 0);

/** A step that failed without a failed test counts as one. */
function check(name, ok) {
  check.failed ??= new Set();
  if (ok) return true;
  console.error(`\n✗ ${name}`);
  check.failed.add(name);
  if (!['app', 'server', 'flows'].includes(name)) total.failed++;
  return false;
}

function countLogic(name) {
  count(name, ({ numPassedTests, numFailedTests, numPendingTests }) => [
    numPassedTests,
    numFailedTests,
    numPendingTests,
  ]);
}

function countFlows() {
  count('flows', ({ stats }) => [stats.expected + stats.flaky, stats.unexpected, stats.skipped]);
}

function count(name, read) {
  let counts = [0, 0, 0];
  try {
    counts = read(JSON.parse(readFileSync(report(name), 'utf8')));
  } catch {
    check(name, false);
  }
  total.passed += counts[0];
  total.failed += counts[1] || (check.failed.has(name) ? 1 : 0);
  total.skipped += counts[2];
}
