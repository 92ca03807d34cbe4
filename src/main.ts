import { provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideIonicAngular } from '@ionic/angular';
import { ConferenceApp } from './app/app';
import { pages } from './app/pages';
import { PAGE_TABLE } from './providers/page-table';
import { registerIcons } from './ui/icons';

registerIcons();

bootstrapApplication(ConferenceApp, {
  providers: [
    provideZonelessChangeDetection(),
    // The app's own back-button handler takes the place of the toolkit's.
    provideIonicAngular({ useSetInputAPI: true, hardwareBackButton: false, mode: 'md' }),
    { provide: PAGE_TABLE, useValue: pages },
  ],
}).catch(console.error);
