/*
 * Times the app against plain baselines and prints both medians in milliseconds with their ratio.
 * Two servers listen, one for the app and one over the folder of the built empty app, and one
 * browser serves the whole run. Each measurement gets a browser context of its own, so that
 * nothing cached or stored carries over to the next.
 */
import { chromium, type Page } from '@playwright/test';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { chromiumPath } from '../scripts/setup.mjs';
import { createServer } from '../server/server';
import {
  answerInList,
  answerInPlainPage,
  scrollList,
  scrollPlainPage,
  typeInPlainField,
  typeInSheet,
} from './case-list';
import { insertLongJudgement, openLongJudgement } from './judgement';
import { firstStart, laterStart, readerStart, slowFirstStart, visitorStart } from './start';

/**
 * An odd number, so that the median is a time that was really measured: of 11 sorted values, the
 * one at index 5.
 */
const ROUNDS = 11;

/** One figure beside its plain baseline, each measured in turn with the other. */
interface Figure {
  readonly name: string;
  readonly app: (page: Page, origin: string) => Promise<number>;
  readonly baseline: (page: Page, origin: string) => Promise<number>;
}

const figures: readonly Figure[] = [
  {
    name: 'First start, beside an empty app of the same toolkit',
    app: firstStart,
    // The baseline is also handed the app's origin but leaves it aside. emptyOrigin is read when
    // the round runs, by which time the servers listen.
    baseline: (page) => firstStart(page, emptyOrigin),
  },
  {
    name: 'First start on a slow phone and network, beside the empty app',
    app: slowFirstStart,
    baseline: (page) => slowFirstStart(page, emptyOrigin),
  },
  {
    name: "A visitor's later start, beside that of the empty app",
    app: visitorStart,
    baseline: (page) => laterStart(page, emptyOrigin),
  },
  {
    name: "A signed-in reader's later start, beside that of the empty app",
    app: readerStart,
    baseline: (page) => laterStart(page, emptyOrigin),
  },
  {
    name: 'Judgement of 1 MB readable with its words marked, beside plain insertion',
    app: openLongJudgement,
    baseline: insertLongJudgement,
  },
  {
    name: 'Cases on screen after the answer, beside plain insertion',
    app: answerInList,
    baseline: answerInPlainPage,
  },
  {
    name: 'Longest frame while 1,000 cases are scrolled, beside a plain page of them',
    app: scrollList,
    baseline: scrollPlainPage,
  },
  {
    name: 'Longest frame while typing in the filter sheet, beside a plain field',
    app: typeInSheet,
    baseline: typeInPlainField,
  },
];

const servers = [
  createServer(),
  createServer(fileURLToPath(new URL('../dist/empty/browser', import.meta.url))),
];
const [origin, emptyOrigin] = await Promise.all(servers.map(listen));
const browser = await chromium.launch({ executablePath: chromiumPath() });

for (const { name, app, baseline } of figures) {
  const times = { app: [] as number[], baseline: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    // App and baseline take turns, so that a machine slowing down weighs on both.
    times.app.push(await inFreshPage((page) => app(page, origin)));
    times.baseline.push(await inFreshPage((page) => baseline(page, origin)));
  }
  const [mine, plain] = [median(times.app), median(times.baseline)];
  console.log(
    `${name}: ${mine.toFixed(0)} ms, ${plain.toFixed(0)} ms (${(mine / plain).toFixed(2)} times)`,
  );
}

await browser.close();
servers.forEach((server) => server.close());

async function inFreshPage(measure: (page: Page) => Promise<number>): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  try {
    // Without this await the finally block would close the context while the measurement still
    // runs.
    return await measure(await context.newPage());
  } finally {
    await context.close();
  }
}

async function listen(server: Server): Promise<string> {
  // Port 0 lets the system pick a free port, which address() then tells.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

function median(values: number[]): number {
  // Sorts the given array itself; its order is not needed afterwards.
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
}
