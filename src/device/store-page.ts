/*
 * Opens the Google Play page of the app with the given package name.
 */
import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class StorePage {
  open(packageName: string): void {
    const id = encodeURIComponent(packageName);
    window.open(`https://play.google.com/store/apps/details?id=${id}`, '_blank', 'noopener');
  }
}
