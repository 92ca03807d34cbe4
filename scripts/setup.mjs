// What every command needs before it can run; uses nothing but Node.js and npm.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

const options = (env) => ({
  cwd: root,
  // Fewer and larger files make the built app start faster.
  env: { ...process.env, NG_BUILD_OPTIMIZE_CHUNKS: '1', ...env },
  shell: process.platform === 'win32',
});

/** Runs a command where the project lies and answers whether it succeeded. */
export function run(command, args, env) {
  return spawnSync(command, args, { ...options(env), stdio: 'inherit' }).status === 0;
}

const toolPath = (name) => join(root, 'node_modules', '.bin', name);

/** Runs a tool of the project's own packages. */
export const tool = (name, args, env) => run(toolPath(name), args, env);

/** Starts a tool that runs beside others. */
export const startTool = (name, args, { stdio = 'inherit', env } = {}) =>
  spawn(toolPath(name), args, { ...options(env), stdio });

/** Runs a tool beside others; answers whether it succeeded, and what it printed. */
export function toolAside(name, args) {
  return new Promise((resolve, reject) => {
    let output = '';
    const child = startTool(name, args, { stdio: ['ignore', 'pipe', 'pipe'] });
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => (output += text));
    }
    child.on('error', reject).on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** The one way to build for use: in the browser, on a phone and for the figures. */
export const build = (project) => tool('ng', ['build', project]);

/** Installs the packages unless those of the present lock file are there. */
export function installPackages() {
  const stamp = join(root, 'node_modules', '.installed');
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages …');
  if (!run('npm', ['ci'])) process.exit(1);
  writeFileSync(stamp, wanted);
}

/** A Chromium without windows of its own: it does the same with a third of the work. */
const headlessShell = 'chromium-headless-shell';

/** The path of a Chromium: the one set, or one on the PATH; without either, Playwright knows its own. */
export const chromiumPath = () =>
  process.env.CHROMIUM_PATH ||
  onPath([headlessShell, 'chromium', 'chromium-browser', 'google-chrome']);

/** Installs a browser unless there is one. */
export function installChromium() {
  if (chromiumPath()) return;
  console.log('Installing a browser …');
  if (process.getuid?.() === 0 && onPath(['apt-get'])) {
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', headlessShell]);
    if (chromiumPath()) return;
  }
  if (!tool('playwright', ['install', 'chromium'])) process.exit(1);
}

function onPath(names) {
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {
        // Not in this folder.
      }
    }
  }
  return undefined;
}
