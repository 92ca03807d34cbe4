import { computed, DestroyRef, inject, signal } from '@angular/core';

/** Counts seconds down by the clock, so that a device that slept shows the right time after. */
export class Countdown {
  readonly remainingTime = signal(0);
  readonly running = computed(() => this.remainingTime() > 0);
  readonly displayTime = computed(() => getSecondsAsDigitalClock(this.remainingTime()));

  private timer?: ReturnType<typeof setInterval>;

  constructor() {
    inject(DestroyRef).onDestroy(() => clearInterval(this.timer));
  }

  start(seconds: number): void {
    clearInterval(this.timer);
    const end = Date.now() + seconds * 1000;
    this.remainingTime.set(seconds);
    this.timer = setInterval(() => {
      this.remainingTime.set(Math.max(0, Math.round((end - Date.now()) / 1000)));
      if (!this.running()) clearInterval(this.timer);
    }, 1000);
  }
}

/** 90 as "01:30"; whole hours are not shown. */
function getSecondsAsDigitalClock(inputSeconds: number): string {
  const parts = [Math.floor(inputSeconds / 60) % 60, inputSeconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
