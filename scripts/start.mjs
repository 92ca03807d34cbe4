// Builds the app and serves it with the development server. `npm start -- --watch` builds anew after each change.
import { spawn } from 'node:child_process';
import { build, installPackages, root, tool } from './setup.mjs';

installPackages();
if (!build('app')) process.exit(1);
if (process.argv.includes('--watch')) {
  spawn('npx', ['ng', 'build', 'app', '--watch'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
}
process.exit(tool('tsx', ['server/main.ts']) ? 0 : 1);
