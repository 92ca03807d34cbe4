// Figures of speed, each beside its plain baseline measured in the same run.
import { build, installChromium, installPackages, tool } from './setup.mjs';

installPackages();
installChromium();
const ok = build('app') && build('empty') && tool('tsx', ['bench/measure.ts']);
process.exit(ok ? 0 : 1);
