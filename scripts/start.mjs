// Builds the app and serves it with the development server. `npm start -- --watch` builds anew after each change.
import { build, installPackages, startTool, tool } from './setup.mjs';

installPackages();
if (!build('app')) process.exit(1);
const watcher = process.argv.includes('--watch') && startTool('ng', ['build', 'app', '--watch']);
const ok = tool('tsx', ['server/main.ts']);
if (watcher) watcher.kill();
process.exit(ok ? 0 : 1);
