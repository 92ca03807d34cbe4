/*
 * Starts a minimal Ionic app that shows one page: a navigation stack whose root has a titled
 * header and blank content.
 */
import { Component, provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import {
  IonApp,
  IonContent,
  IonHeader,
  IonNav,
  IonTitle,
  IonToolbar,
  provideIonicAngular,
} from '@ionic/angular';

@Component({
  selector: 'page-empty',
  imports: [IonContent, IonHeader, IonTitle, IonToolbar],
  template: `
    <ion-header
      ><ion-toolbar><ion-title>Empty</ion-title></ion-toolbar></ion-header
    >
    <ion-content />
  `,
})
class Empty {}

@Component({
  selector: 'app-root',
  imports: [IonApp, IonNav],
  template: `<ion-app><ion-nav [root]="first" /></ion-app>`,
})
class App {
  protected readonly first = Empty;
}

// The mode is fixed, so the same look is drawn whatever the platform is.
void bootstrapApplication(App, {
  providers: [provideZonelessChangeDetection(), provideIonicAngular({ mode: 'md' })],
});
