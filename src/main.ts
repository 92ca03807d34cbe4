/*
 * Starts the app without zone.js and, beside that, begins fetching the code of the first page and
 * of the page within it.
 */
import { provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { ConferenceApp } from './app/app';
import { chooseFirstPage, pageWithin } from './app/first-page';
import { fetchPage, pages } from './app/pages';
import { provideToolkit } from './app/toolkit';
import { AsyncStore } from './providers/async-store';
import { PAGE_TABLE } from './providers/page-table';

// The first page's code is on its way while the app starts.
void chooseFirstPage(new AsyncStore()).then((first) =>
  [first, pageWithin(first)].forEach((page) => void fetchPage(page)),
);

// Without zones a view is refreshed by signals and Angular's own events, so changing a plain field
// does not redraw it.
bootstrapApplication(ConferenceApp, {
  providers: [
    provideZonelessChangeDetection(),
    provideToolkit(),
    { provide: PAGE_TABLE, useValue: pages },
  ],
}).catch(console.error);
