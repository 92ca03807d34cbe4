import { provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideIonicAngular } from '@ionic/angular/provide';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- it has no path of its own, and adds nothing
import { mdTransitionAnimation } from '@ionic/core/components';
import { ConferenceApp } from './app/app';
import { chooseFirstPage, pageWithin } from './app/first-page';
import { fetchPage, pages } from './app/pages';
import { AsyncStore } from './providers/async-store';
import { PAGE_TABLE } from './providers/page-table';

// The first page's code is on its way while the app starts.
void chooseFirstPage(new AsyncStore()).then((first) =>
  [first, pageWithin(first)].forEach((page) => void fetchPage(page)),
);

bootstrapApplication(ConferenceApp, {
  providers: [
    provideZonelessChangeDetection(),
    // The app's own back-button handler takes the place of the toolkit's.
    provideIonicAngular({
      useSetInputAPI: true,
      hardwareBackButton: false,
      // The app makes room for the keyboard by itself; the toolkit knows only some of the fields.
      inputShims: false,
      mode: 'md',
      // The toolkit would fetch it for the first change of page, when the network may be gone.
      navAnimation: mdTransitionAnimation,
    }),
    { provide: PAGE_TABLE, useValue: pages },
  ],
}).catch(console.error);
