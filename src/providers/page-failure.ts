import { inject, Injectable } from '@angular/core';
import { isOutdated } from '../device/release';
import { Notices, SOMETHING_WRONG } from './notices';

/** Tells the user that a page did not open, most likely since its code could not be fetched. */
@Injectable({ providedIn: 'root' })
export class PageFailure {
  private readonly notices = inject(Notices);

  /** Where nothing but a blank screen is left, loading the app again is the only way on. */
  async tell({ isBlank = false } = {}): Promise<void> {
    const isNewer = await isOutdated();
    if (!isNewer && !isBlank) return this.notices.presentError(SOMETHING_WRONG);
    const what = isNewer ? 'There is a newer version of the app.' : SOMETHING_WRONG;
    const next = 'To go on, the app must be loaded again.';
    if (await this.notices.confirm(what, next, ['Later', 'Load again'])) location.reload();
  }
}
