// Everything that must hold: style, types, logic and whole flows in the browser. Ends with a count.
import { once } from 'node:events';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installChromium, installPackages, startTool, toolAside } from './setup.mjs';

installPackages();
const reports = mkdtempSync(join(tmpdir(), 'reports-'));
const report = (name) => join(reports, `${name}.json`);
const total = { passed: 0, failed: 0, skipped: 0 };

const json = (name) => ['--reporters=default', '--reporters=json', `--output-file=${report(name)}`];
const serverReport = ['--reporter=default', '--reporter=json', `--outputFile=${report('server')}`];
const checks = [
  step('style', ['eslint', '.'], ['prettier', '--check', '--log-level=warn', '.']),
  step(
    'types',
    ['tsc', '--noEmit', '-p', 'tsconfig.node.json'],
    ['tsc', '--noEmit', '-p', 'tsconfig.test.json'],
  ),
  step('app', ['ng', 'test', 'app', ...json('app')]).then((ok) => countLogic('app', ok)),
  step('server', ['vitest', 'run', '--dir', 'server', ...serverReport]).then((ok) =>
    countLogic('server', ok),
  ),
];
const built = step('build', ['ng', 'build', 'app']);
// A browser that is still to be installed comes while the checks run.
installChromium();
if (await built) {
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report('flows') };
  const flows = startTool('playwright', ['test', '--reporter=list,json'], { env });
  const [code] = await once(flows, 'close');
  count('flows', code === 0, ({ stats }) => [
    stats.expected + stats.flaky,
    stats.unexpected,
    stats.skipped,
  ]);
}
const results = await Promise.all([...checks, built]);
total.failed += results.filter((ok) => ok === false).length;

console.log(`\n${total.passed} passed, ${total.failed} failed, ${total.skipped} skipped`);
process.exit(total.failed ? 1 : 0);

/** Runs its commands one after another and shows what they printed if one of them fails. */
async function step(name, ...commands) {
  const start = Date.now();
  const failures = [];
  for (const [command, ...args] of commands) {
    const { ok, output } = await toolAside(command, args);
    if (!ok) failures.push(output);
  }
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log([`${failures.length ? '✗' : '✓'} ${name} (${seconds} s)`, ...failures].join('\n'));
  return !failures.length;
}

function countLogic(name, ok) {
  count(name, ok, ({ numPassedTests, numFailedTests, numPendingTests }) => [
    numPassedTests,
    numFailedTests,
    numPendingTests,
  ]);
}

/** A run that failed without a failed test, or left no report, counts as one failure. */
function count(name, ok, read) {
  let [passed, failed, skipped] = [0, 0, 0];
  try {
    [passed, failed, skipped] = read(JSON.parse(readFileSync(report(name), 'utf8')));
  } catch {
    ok = false;
  }
  total.passed += passed;
  total.failed += failed || (ok ? 0 : 1);
  total.skipped += skipped;
}
