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

  async to(target: ShareTarget, text: string, link: string): Promise<void> {
    if (target === 'instagram') {
      // It has no share address, so the system's own share sheet offers it.
      const plugin = await import('@capacitor/share');
      await plugin.Share.share({ text, url: link });
    } else {
      window.open(
        shareAddress(target, encodeURIComponent(text), encodeURIComponent(link)),
        '_blank',
        'noopener',
      );
    }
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
