import { addIcons } from 'ionicons';
import * as icons from './icon-set';

/** Makes the app's icons known by name, `arrowBack` as "arrow-back". */
export function registerIcons(): void {
  addIcons({ ...icons });
}
