/*
 * Runs PdfFiles and the real Files beneath it over a faked native bridge; only Notices is
 * replaced. Each case lets the viewer succeed or reject with a code, then checks which path
 * reached it and what the user was told.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import { Notices, SOMETHING_WRONG } from './notices';
import { PdfFiles } from './pdf-files';

describe('a PDF on a phone', () => {
  afterEach(() => {
    vi.restoreAllMocks();
    // restoreAllMocks undoes the spy, but not what Object.assign wrote on the shared Capacitor
    // object.
    Object.assign(Capacitor, { PluginHeaders: undefined });
  });

  it.each([
    ['opens', undefined, undefined],
    ['has no program', 'OS-PLUG-FLVW-0010', /no app/],
    ['does not open', 'OS-PLUG-FLVW-0008', SOMETHING_WRONG],
  ])('that %s', async (_, code, told) => {
    // Capacitor sends a plugin method to nativePromise only if its header names it with this
    // return type.
    const methodsOf = (...names: string[]) => names.map((name) => ({ name, rtype: 'promise' }));
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    const opened: unknown[] = [];
    Object.assign(Capacitor, {
      PluginHeaders: [
        { name: 'Filesystem', methods: methodsOf('writeFile', 'getUri') },
        { name: 'FileViewer', methods: methodsOf('openDocumentFromLocalPath') },
      ],
      nativePromise: async (_plugin: string, method: string, { path }: { path: string }) => {
        if (method !== 'openDocumentFromLocalPath') return { uri: `file:///data/${path}` };
        opened.push(path);
        if (code) throw Object.assign(new Error(), { code });
        return undefined;
      },
    });
    const tell = vi.fn();
    // Both ways of telling end in one mock, so a single count covers them.
    const notices = { tell: ({ text }: { text: string }) => tell(text), presentToast: tell };
    TestBed.configureTestingModule({ providers: [{ provide: Notices, useValue: notices }] });
    await TestBed.inject(PdfFiles).open('A 1/2.pdf', new Uint8Array([37]));
    // The slash became a hyphen; left in, it would part a folder from a file.
    expect(opened).toEqual(['file:///data/A 1-2.pdf']);
    if (told) expect(tell).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(told));
    else expect(tell).not.toHaveBeenCalled();
  });
});
