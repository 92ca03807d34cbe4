import {
  createServer as createHttpServer,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { control, remember } from './control';
import { takeFault } from './faults';
import type { Answer } from './http';
import { findRoute } from './routes';
import { sessionOf } from './sessions';
import { readStatic } from './static-files';

const builtApp = fileURLToPath(new URL('../dist/app/browser', import.meta.url));
const servicePath = /^(api|opi|MobileApp)\//;

/** Clients name every case of a bulk request in its address. */
const longestHead = 1024 * 1024;

/** The library's servers and the built app on one origin. */
export function createServer(appFolder = builtApp): Server {
  return createHttpServer({ maxHeaderSize: longestHead }, (incoming, response) => {
    handle(incoming, response, appFolder).catch((error: unknown) => {
      console.error(error);
      if (response.headersSent) response.destroy();
      else sendText(response, 500, 'The server failed.');
    });
  });
}

async function handle(
  incoming: IncomingMessage,
  response: ServerResponse,
  appFolder: string,
): Promise<void> {
  const method = incoming.method ?? 'GET';
  const [start = '', ...queryParts] = (incoming.url ?? '/').split('?');
  const address = start.replace(/^\/+/, '');
  const path = decodePath(address);
  const query = queryParts.join('?');
  if (path === undefined) return sendText(response, 400, 'Unreadable address.');

  if (path.startsWith('dev/'))
    return send(response, await control(method, path, await readBody(incoming)));
  if (servicePath.test(path) || findRoute(method, path, address)) {
    return serve(incoming, response, { method, path, address, query });
  }

  const file =
    method === 'GET' || method === 'HEAD' ? await readStatic(appFolder, path) : undefined;
  if (!file) return sendText(response, 404, 'Not found.');
  response
    .writeHead(200, { 'Content-Type': file.type, 'Cache-Control': file.cache })
    .end(file.bytes);
}

async function serve(
  incoming: IncomingMessage,
  response: ServerResponse,
  {
    method,
    path,
    address,
    query,
  }: {
    readonly method: string;
    readonly path: string;
    readonly address: string;
    readonly query: string;
  },
): Promise<void> {
  const { headers } = incoming;
  const body = await readBody(incoming);
  remember({ method, path, query, headers, body });

  const fault = takeFault(path, query, body);
  if (fault?.delay) await wait(fault.delay);
  if (fault?.drop === true) return void response.destroy();
  if (fault?.errCode)
    return send(response, { status: fault.status, json: { err_code: fault.errCode } });
  if (fault?.status || fault?.body !== undefined) {
    return sendText(
      response,
      fault.status ?? 200,
      fault.body ?? `The server answered ${fault.status}.`,
    );
  }

  const route = findRoute(method, path, address);
  if (!route) return sendText(response, 404, 'No such service.');
  const account = sessionOf(path, headers.authorization);
  if (!route.open && !account) return sendText(response, 401, 'Please log in.');
  const isForm = headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  const form = new URLSearchParams(isForm ? body : '');
  const answer = await route.answer({
    method,
    path,
    parameter: address.slice(address.lastIndexOf('/') + 1),
    query: new URLSearchParams(query),
    headers,
    body,
    form,
    account,
  });
  if (fault?.drop === 'answer') breakOff(response);
  else send(response, answer);
}

/** Sends the head first: browsers repeat a request by themselves when nothing at all came back. */
function breakOff(response: ServerResponse): void {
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
  return Buffer.concat(chunks).toString('utf8');
}

function send(response: ServerResponse, answer: Answer): void {
  if ('bytes' in answer) {
    response
      .writeHead(200, { 'Content-Type': answer.type, 'Cache-Control': 'no-store' })
      .end(answer.bytes);
  } else {
    response
      .writeHead(answer.status ?? 200, {
        'Content-Type': 'application/json; charset=utf-8',
        'Cache-Control': 'no-store',
      })
      .end(JSON.stringify(answer.json));
  }
}

function sendText(response: ServerResponse, status: number, text: string): void {
  response
    .writeHead(status, { 'Content-Type': 'text/plain; charset=utf-8', 'Cache-Control': 'no-store' })
    .end(text);
}
