/*
 * Builds a map address from the configured coordinates and hands it to `Links`, without waiting
 * for the outcome.
 */
import { inject, Injectable } from '@angular/core';
import { Links } from '../device/links';
import { Platform } from '../device/platform';
import { environment } from '../environments/environment';

/** Shows the office in the system's map application. */
@Injectable({ providedIn: 'root' })
export class OfficeMap {
  private readonly links = inject(Links);
  private readonly platform = inject(Platform);

  open(): void {
    const { latitude, longitude, name } = environment.office;
    const place = `${latitude},${longitude}`;
    // Outside iOS the coordinates go into the query, since the name in brackets labels that point.
    void this.links.open(
      this.platform.is('ios') ? `maps://?q=${place}` : `geo:0,0?q=${place}(${encodeURI(name)})`,
    );
  }
}
