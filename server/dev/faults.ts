export interface Fault {
  readonly path: string;
  /** Text that the query or the body must hold. */
  readonly match?: string;
  readonly status?: number;
  readonly errCode?: string;
  readonly body?: string;
  /** In milliseconds; it also ends when the faults are mended. */
  readonly delay?: number;
  /** Sends nothing; with "answer" the request is served first and only its answer is lost. */
  readonly drop?: boolean | 'answer';
  /** How many requests it answers; all of them when left out. */
  readonly times?: number;
}

let faults: readonly Fault[] = [];
/** What ends each delay under way. */
const delays = new Set<() => void>();

export function addFault(fault: Fault): void {
  faults = [
    ...faults.filter(({ path, match }) => path !== fault.path || match !== fault.match),
    fault,
  ];
}

export function clearFaults(): void {
  faults = [];
  for (const end of delays) end();
}

export function sitOut(delay: number): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(clock);
      delays.delete(end);
      resolve();
    };
    const clock = setTimeout(end, delay);
    delays.add(end);
  });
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
