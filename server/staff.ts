const answerTime = 60_000;
let nothingWaitsBefore = 0;

/** The publisher's people answer what readers write to them a minute later. */
export function isAnswered(written: Date): boolean {
  return written.getTime() <= Math.max(nothingWaitsBefore, Date.now() - answerTime);
}

export function answerNow(): void {
  nothingWaitsBefore = Date.now();
}
