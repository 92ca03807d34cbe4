/** The first page of a run, by the stored flags; they count only with their exact types. */
export function firstPage(hasSeenTutorial: unknown, hasLoggedOut: unknown): string {
  if (hasSeenTutorial === null && hasLoggedOut === null) return 'Tutorial';
  return hasSeenTutorial === 'true' && hasLoggedOut === 'false' ? 'TabsPage' : 'LatestPage';
}
