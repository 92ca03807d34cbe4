/*
 * Answers HTTP requests for the library's services, for the control addresses under dev/ and for
 * the files of the built app. handle splits the address and picks one of the three. Service
 * requests go on to serve, which records them, applies a fault if one is set, and otherwise asks
 * the route and passes its answer through shaped. Nearly all replies leave through send; the
 * exceptions are connections broken off on purpose or after an error.
 */
import {
  createServer as createHttpServer,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import { fileURLToPath } from 'node:url';
import { control, remember } from './dev/control';
import { sitOut, takeFault } from './dev/faults';
import { shaped } from './dev/shapes';
import type { Answer } from './http';
import { findRoute } from './routes';
import { sessionOf } from './sessions';
import { readStatic } from './static-files';

const builtApp = fileURLToPath(new URL('../dist/app/browser', import.meta.url));
/**
 * Unknown addresses with these beginnings still go to serve, so they are recorded and get 404
 * instead of the app's start page.
 */
const servicePath = /^(api|opi|MobileApp)\//;

/** Clients name every case of a bulk request in its address. */
const longestHead = 1024 * 1024;

/** The library's servers and the built app on one origin. */
export function createServer(appFolder = builtApp): Server {
  return createHttpServer({ maxHeaderSize: longestHead }, (incoming, response) => {
    handle(incoming, response, appFolder).catch((error: unknown) => {
      console.error(error);
      // Once the head is out, the status can no longer change, so cutting the connection is the
      // one way left to show the failure.
      if (response.headersSent) response.destroy();
      else send(response, { status: 500, text: 'The server failed.' });
    });
  });
}

async function handle(
  incoming: IncomingMessage,
  response: ServerResponse,
  appFolder: string,
): Promise<void> {
  const method = incoming.method ?? 'GET';
  // Only the first question mark parts path and query: 'a?b?c' gives 'a' and 'b?c'.
  const [start = '', ...queryParts] = (incoming.url ?? '/').split('?');
  const address = start.replace(/^\/+/, '');
  const path = decodePath(address);
  const query = queryParts.join('?');
  if (path === undefined) return send(response, { status: 400, text: 'Unreadable address.' });

  if (path.startsWith('dev/'))
    return send(response, await control(method, path, await readBody(incoming)));
  if (servicePath.test(path) || findRoute(method, path, address))
    return serve(incoming, response, { method, path, address, query });

  const isRead = method === 'GET' || method === 'HEAD';
  const file = isRead ? await readStatic(appFolder, path, incoming.headers) : undefined;
  send(response, file ?? { status: 404, text: 'Not found.' });
}

interface Asked {
  readonly method: string;
  readonly path: string;
  /** The path as it was sent, still encoded. */
  readonly address: string;
  readonly query: string;
}

async function serve(
  incoming: IncomingMessage,
  response: ServerResponse,
  { method, path, address, query }: Asked,
): Promise<void> {
  const { headers } = incoming;
  const body = await readBody(incoming);
  // Recording comes before the fault, so requests that are delayed or dropped are listed too.
  remember({ method, path, query, headers, body });

  const fault = takeFault(path, query, body);
  if (fault?.delay) await sitOut(fault.delay);
  if (fault?.drop === true) return void response.destroy();
  // An errCode without a status goes out with 200. A fault that has only a delay passes both
  // checks below and gets the route's normal answer, late. An empty body still counts as a body.
  const { status = 200, errCode, body: text } = fault ?? {};
  if (errCode) return send(response, { status, json: { err_code: errCode } });
  if (fault?.status || text !== undefined)
    return send(response, { status, text: text ?? `The server answered ${status}.` });

  const route = findRoute(method, path, address);
  if (!route) return send(response, { status: 404, text: 'No such service.' });
  // With other content types the form stays empty; such routes read the raw body.
  const isForm = headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  const answer = route.answer({
    parameter: address.slice(address.lastIndexOf('/') + 1),
    query: new URLSearchParams(query),
    headers,
    body,
    form: new URLSearchParams(isForm ? body : ''),
    account: sessionOf(path, headers.authorization),
  });
  // The route has already run here, so its effects remain although the client gets no usable
  // answer.
  if (fault?.drop === 'answer') breakOff(response);
  else send(response, shaped(path, answer));
}

/** Sends the head first: browsers repeat a request by themselves when nothing at all came back. */
function breakOff(response: ServerResponse): void {
  // The head promises 100 bytes and one follows. Waiting for the write callback lets both go out
  // before the connection is cut.
  response.writeHead(200, { 'Content-Length': 100 });
  response.write('{', () => response.destroy());
}

function decodePath(path: string): string | undefined {
  try {
    return decodeURIComponent(path);
  } catch {
    return undefined;
  }
}

async function readBody(incoming: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk as Buffer);
  // Chunks are joined before decoding because a character of several bytes may be split between
  // two of them.
  return Buffer.concat(chunks).toString('utf8');
}

function send(response: ServerResponse, answer: Answer): void {
  const { status = 200, headers } = answer;
  const [type, content] = contentOf(answer);
  response
    .writeHead(status, { 'Content-Type': type, 'Cache-Control': 'no-store', ...headers })
    .end(content);
}

function contentOf(answer: Answer): [type: string, content: string | Uint8Array] {
  if ('bytes' in answer) return [answer.type, answer.bytes];
  if ('text' in answer) return ['text/plain; charset=utf-8', answer.text];
  return ['application/json; charset=utf-8', JSON.stringify(answer.json)];
}
