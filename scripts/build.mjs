// Builds the app for use, to dist/app.
import { build, installPackages } from './setup.mjs';

installPackages();
process.exit(build('app') ? 0 : 1);
