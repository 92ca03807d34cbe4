import type { AsyncStore } from '../providers/async-store';
import type { PageName } from '../providers/page-names';

/** The first page of a run, by the stored flags; they count only with their exact types. */
export function firstPage(hasSeenTutorial: unknown, hasLoggedOut: unknown): PageName {
  if (hasSeenTutorial === null && hasLoggedOut === null) return 'Tutorial';
  return hasSeenTutorial === 'true' && hasLoggedOut === 'false' ? 'TabsPage' : 'LatestPage';
}

/** The page that the user then sees: the tabs are only a frame, and begin with the dashboard. */
export function pageWithin(first: PageName): PageName {
  return first === 'TabsPage' ? 'Schedule' : first;
}

/** Chooses the first page of this run; it never fails. */
export async function chooseFirstPage(store: AsyncStore): Promise<PageName> {
  try {
    return firstPage(await store.get('hasSeenTutorial'), await store.get('hasLoggedOut'));
  } catch {
    return 'LatestPage';
  }
}
