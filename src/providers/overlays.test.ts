/*
 * Checks the order in which `dismissTop` closes what lies on the page, using plain elements that
 * carry just the members it relies on.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it } from 'vitest';
import { Overlays } from './overlays';
import { PAGE_TABLE } from './page-table';

/**
 * Rises with each element opened, since `Overlays` sorts by `overlayIndex` and takes the highest
 * as the top.
 */
let count = 0;

/** Stands for one of the toolkit's, which is gone a moment after it was told to go. */
function open(kind: string): void {
  const overlay = document.createElement(kind);
  Object.assign(overlay, {
    overlayIndex: ++count,
    presented: true,
    dismiss: async () => {
      await Promise.resolve();
      overlay.remove();
      return true;
    },
  });
  document.body.append(overlay);
}

const standing = () => [...document.body.children].map(({ localName }) => localName);

async function back(): Promise<boolean> {
  const isClosed = TestBed.inject(Overlays).dismissTop();
  // The timer fires after the pending promise steps, so the elements are gone before the next
  // look.
  await new Promise((resolve) => setTimeout(resolve));
  return isClosed;
}

beforeEach(() => {
  document.body.replaceChildren();
  TestBed.configureTestingModule({ providers: [{ provide: PAGE_TABLE, useValue: [] }] });
});

it('closes dialogs from the top, then all notices at once', async () => {
  ['ion-modal', 'ion-alert', 'ion-toast', 'ion-loading', 'ion-toast'].forEach((kind) => open(kind));
  const left = [];
  // The fifth call finds nothing and answers false, which ends the loop with four entries.
  while (await back()) left.push(standing().join(' '));
  expect(left).toEqual([
    'ion-modal ion-alert ion-toast ion-toast',
    'ion-modal ion-toast ion-toast',
    'ion-toast ion-toast',
    '',
  ]);
});
