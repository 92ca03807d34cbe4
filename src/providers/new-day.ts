import { DestroyRef, inject } from '@angular/core';

const MINUTE = 60_000;

/**
 * Runs `renew` on each new calendar day while the page lives, also when it began while the phone was
 * asleep; not before there is a network, which takes a moment to wake up.
 */
export function onNewDay(renew: () => void): void {
  const today = () => new Date().toDateString();
  let day = today();
  const look = () => {
    if (day === today() || document.hidden || !navigator.onLine) return;
    day = today();
    renew();
  };
  const timer = setInterval(look, MINUTE);
  document.addEventListener('visibilitychange', look);
  inject(DestroyRef).onDestroy(() => {
    clearInterval(timer);
    document.removeEventListener('visibilitychange', look);
  });
}
