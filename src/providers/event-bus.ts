import { Injectable } from '@angular/core';

/** Publish and subscribe by topic; subscribers run at once, inside the publisher's call. */
@Injectable({ providedIn: 'root' })
export class EventBus {
  private readonly subscribers = new Map<string, (() => void)[]>();

  subscribe(topic: string, subscriber: () => void): void {
    this.subscribers.set(topic, [...(this.subscribers.get(topic) ?? []), subscriber]);
  }

  publish(topic: string): void {
    for (const subscriber of this.subscribers.get(topic) ?? []) subscriber();
  }
}
