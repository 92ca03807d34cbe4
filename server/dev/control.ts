/*
 * Carries out the commands that steer the server under development: planting faults, switching the
 * shape of answers, reading back what was asked, resetting state and taking payments. `control`
 * picks a case by the method and path joined with a space. Cases that only change something break
 * out to a shared `{ ok: true }`; the others return their own answer. The log of requests is
 * module state, which `remember` fills and `control` reads and empties.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingHttpHeaders } from 'node:http';
import { fileURLToPath } from 'node:url';
import type { Answer } from '../http';
import { findPayment, takePayment } from '../purchase/payments';
import { resetAll } from '../routes';
import { answerNow } from '../staff';
import { addFault, clearFaults, type Fault } from './faults';
import { setShapes, shapesOf } from './shapes';

export interface SeenRequest {
  readonly method: string;
  readonly path: string;
  readonly query: string;
  readonly headers: IncomingHttpHeaders;
  readonly body: string;
}

const mostKept = 5000;

let seen: SeenRequest[] = [];

export function remember(request: SeenRequest): void {
  seen.push(request);
  // One call adds one entry, so dropping one is enough to hold the log at 5000; the oldest goes
  // first.
  if (seen.length > mostKept) seen.shift();
}

/** The addresses under dev/, for tests and for trying failures; no part of the app's own traffic. */
export async function control(method: string, path: string, body: string): Promise<Answer> {
  switch (`${method} ${path}`) {
    case 'PUT dev/faults': {
      const fault = readFault(body);
      if (!fault)
        return { status: 400, json: { error: 'A fault is a JSON object with a "path".' } };
      addFault(fault);
      break;
    }
    case 'DELETE dev/faults':
      clearFaults();
      break;
    case 'PUT dev/shapes': {
      const shapes = shapesOf(body);
      if (!shapes) return { status: 400, json: { error: 'Shapes are "usual" or "other".' } };
      setShapes(shapes);
      break;
    }
    case 'DELETE dev/shapes':
      setShapes();
      break;
    case 'GET dev/requests':
      return { json: seen };
    case 'DELETE dev/requests':
      seen = [];
      break;
    case 'POST dev/reset':
      resetAll();
      // Without an argument this goes back to the shape read from SHAPES at start, which need not
      // be "usual".
      setShapes();
      break;
    case 'POST dev/answers':
      answerNow();
      break;
    case 'POST dev/payments':
      return { json: { payment_id: takePayment(...(JSON.parse(body) as [number, string?])) } };
    case 'POST dev/payments/find':
      return { json: { payment_id: findPayment(body) } };
    case 'GET dev/checkout':
      return page('checkout.html');
    case 'GET dev/efiling':
      return page('efiling.html');
    default:
      return { status: 404, json: { error: 'No such control address.' } };
  }
  return { json: { ok: true } };
}

async function page(name: string): Promise<Answer> {
  // Resolved against this module, so the page is found whatever the working directory is.
  const file = fileURLToPath(new URL(name, import.meta.url));
  return { bytes: await readFile(file), type: 'text/html; charset=utf-8' };
}

function readFault(body: string): Fault | undefined {
  try {
    const fault = JSON.parse(body) as Partial<Fault> | null;
    // Only `path` is checked; the other fields pass through as sent. The `?.` is for a body of
    // `null`, which parses without an error.
    return typeof fault?.path === 'string' ? { ...fault, path: fault.path } : undefined;
  } catch {
    return undefined;
  }
}
