import { Injectable } from '@angular/core';

export type SystemAddress = `${'tel' | 'mailto' | 'geo' | 'maps'}:${string}`;

/** Hands an address to the system's dialler, mail program or map application. */
@Injectable({ providedIn: 'root' })
export class Links {
  open(address: SystemAddress): void {
    window.open(address, '_self');
  }
}
