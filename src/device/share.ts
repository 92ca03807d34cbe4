import { Injectable, inject } from '@angular/core';
import { Links } from './links';

export type ShareTarget = 'instagram' | 'facebook' | 'twitter' | 'whatsapp';

export interface Mail {
  readonly subject: string;
  readonly body: string;
}

@Injectable({ providedIn: 'root' })
export class Share {
  private readonly links = inject(Links);

  /** Opens the mail composer with no recipient; answers whether the device has one. */
  byMail({ subject, body }: Mail): Promise<boolean> {
    const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
    return this.links.open(`mailto:?${query}`);
  }

  /** Hands a text and a link to one service; answers whether there is a way to it. */
  async to(target: ShareTarget, text: string, link: string): Promise<boolean> {
    if (target !== 'instagram') {
      const address = shareAddress(target, encodeURIComponent(text), encodeURIComponent(link));
      window.open(address, '_blank', 'noopener');
      return true;
    }
    // It has no share address, so the system's own share sheet offers it.
    const { Share: sheet } = await import('@capacitor/share');
    if (!(await sheet.canShare()).value) return false;
    // Closing the sheet without a choice is no failure.
    await sheet.share({ text: `${text}\n${link}` }).catch(() => undefined);
    return true;
  }
}

function shareAddress(
  target: Exclude<ShareTarget, 'instagram'>,
  text: string,
  link: string,
): string {
  switch (target) {
    case 'facebook':
      return `https://www.facebook.com/sharer/sharer.php?u=${link}`;
    case 'twitter':
      return `https://twitter.com/intent/tweet?text=${text}&url=${link}`;
    case 'whatsapp':
      return `https://wa.me/?text=${text}%0A${link}`;
  }
}
