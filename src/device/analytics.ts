/*
 * Collects start, view and event records in memory, in the order in which they are reported.
 */
import { Injectable } from '@angular/core';

export interface AnalyticsRecord {
  readonly kind: 'start' | 'view' | 'event';
  readonly name: string;
  readonly details?: Readonly<Record<string, string | number>>;
}

/** Records what the pages report; nothing leaves the device. */
@Injectable({ providedIn: 'root' })
export class Analytics {
  private readonly kept: AnalyticsRecord[] = [];
  /**
   * The same array as kept under a read-only type, so a reader sees later records without asking
   * again.
   */
  readonly records: readonly AnalyticsRecord[] = this.kept;

  start(id: string): void {
    this.kept.push({ kind: 'start', name: id });
  }

  view(name: string): void {
    this.kept.push({ kind: 'view', name });
  }

  event(name: string, details?: AnalyticsRecord['details']): void {
    this.kept.push({ kind: 'event', name, details });
  }
}
