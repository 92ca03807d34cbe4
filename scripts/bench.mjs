// Figures of speed, each beside its plain baseline measured in the same run.
import { build, findChromium, installPackages, tool } from './setup.mjs';

installPackages();
const ok =
  build('app') &&
  build('empty') &&
  tool('tsx', ['bench/measure.ts'], { CHROMIUM_PATH: findChromium() });
process.exit(ok ? 0 : 1);
