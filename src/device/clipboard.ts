/*
 * Writes text to the clipboard through a plug-in that is imported on demand.
 */
import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class Clipboard {
  async write(text: string): Promise<void> {
    const plugin = await import('@capacitor/clipboard');
    await plugin.Clipboard.write({ string: text });
  }
}
