export interface Fault {
  readonly path: string;
  /** Text that the query or the body must hold. */
  readonly match?: string;
  readonly status?: number;
  readonly errCode?: string;
  readonly body?: string;
  readonly delay?: number;
  /** Sends nothing; with "answer" the request is served first and only its answer is lost. */
  readonly drop?: boolean | 'answer';
  /** How many requests it answers; all of them when left out. */
  readonly times?: number;
}

let faults: readonly Fault[] = [];

export function addFault(fault: Fault): void {
  faults = [
    ...faults.filter(({ path, match }) => path !== fault.path || match !== fault.match),
    fault,
  ];
}

export function clearFaults(): void {
  faults = [];
}

/** The fault that answers this request, counted as used. */
export function takeFault(path: string, query: string, body: string): Fault | undefined {
  const found = faults.find(
    (fault) =>
      fault.path === path &&
      (!fault.match || query.includes(fault.match) || body.includes(fault.match)),
  );
  if (found?.times) {
    const left = found.times - 1;
    faults = faults.flatMap((fault) =>
      fault !== found ? [fault] : left ? [{ ...fault, times: left }] : [],
    );
  }
  return found;
}
