// Builds the app and serves it with the development server. `npm start -- --watch` builds for development,
// and follows each change of the app or of the server.
import { statSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { build, installPackages, startTool, tool } from './setup.mjs';

installPackages();
process.exit(process.argv.includes('--watch') ? await watch() : serve());

function serve() {
  return build('app') && tool('tsx', ['server/main.ts']) ? 0 : 1;
}

async function watch() {
  const start = Date.now();
  const builder = startTool('ng', ['build', 'app', '--configuration=development', '--watch']);
  const app = 'dist/development/browser';
  const page = join(app, 'index.html');
  while (!(statSync(page, { throwIfNoEntry: false })?.mtimeMs > start)) await wait(200);
  const ok = tool('tsx', ['watch', '--clear-screen=false', 'server/main.ts'], { APP: app });
  builder.kill();
  return ok ? 0 : 1;
}
