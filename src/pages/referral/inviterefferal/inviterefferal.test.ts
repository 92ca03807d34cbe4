import { TestBed } from '@angular/core/testing';
import { Share } from '../../../device/share';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { InviterefferalPage } from './inviterefferal';

// The source sent to the server is the capitalised name, except for `whatsapp`, which is lower
// case in both columns.
it.each([
  ['shareviaInstagram', 'Instagram', 'instagram'],
  ['shareviaFacebook', 'Facebook', 'facebook'],
  ['shareviaTwitter', 'Twitter', 'twitter'],
  ['shareviaWhatsapp', 'whatsapp', 'whatsapp'],
] as const)(
  '%s asks for a link of its own, and says when there is no way',
  async (way, source, to) => {
    const get = vi.fn().mockResolvedValue({ ok: true, reply: 'https://example.com/r/7' });
    const share = { to: vi.fn().mockResolvedValue(false) };
    const tell = vi.fn();
    TestBed.configureTestingModule({
      providers: [
        { provide: MainServer, useValue: { get } },
        { provide: Share, useValue: share },
        { provide: Notices, useValue: { tell } },
      ],
    });
    // The page calls `inject` in its field initialisers, so it has to be built inside an injection
    // context.
    await TestBed.runInInjectionContext(() => new InviterefferalPage())[way]();
    expect(get.mock.lastCall?.[1]).toMatchObject({ query: [['source', source]] });
    expect(share.to).toHaveBeenCalledWith(to, expect.any(String), 'https://example.com/r/7');
    // `\w+` matches a program name of a single word.
    expect(tell.mock.lastCall?.[0].text).toMatch(/^You don't have \w+ installed/);
  },
);
