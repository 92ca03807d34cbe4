// Figures of speed, each beside its plain baseline measured in the same run.
import { findChromium, installPackages, tool } from './setup.mjs';

installPackages();
const ok =
  tool('ng', ['build', 'app']) &&
  tool('ng', ['build', 'empty']) &&
  tool('tsx', ['bench/measure.ts'], { CHROMIUM_PATH: findChromium() });
process.exit(ok ? 0 : 1);
