/*
 * Runs the PDF service against a fake server and records the paths it asks for, which show whether
 * a price was requested, a file fetched, or neither. Each request starts with a new injector while
 * localStorage stays, as after a restart of the app, so a payment counts only if it outlasts the
 * service instances.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it, vi } from 'vitest';
import { MainServer } from '../../../providers/main-server';
import { Notices, type AlertButton } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { PdfFiles } from '../../../providers/pdf-files';
import { Profile } from '../../../providers/profile';
import { PaidPdfs } from '../../../providers/purchase/paid-pdfs';
import type { Read } from '../../../providers/reading';
import { Session } from '../../../providers/session';
import { PdfDownload } from './pdf-download';

let asked: string[];
let arrives: boolean;
let description: string;
const modal = vi.fn();
const open = vi.fn();
/**
 * Presses the last button, which is 'proceed' in the price alert, so the payment begins without a
 * tap.
 */
const presentAlert = vi.fn(async (_title: string, _text: string, buttons: AlertButton[]) =>
  buttons.at(-1)?.handler?.(),
);
const isSeen = vi.fn();

const server = {
  get: async (path: string, { read }: { read: Read<unknown> }) => {
    asked.push(path);
    const sent = { perPdfPrice: 50, totalAmount: '1,180.00', postParams: { reference_no: 12 } };
    return { ok: true, reply: read(sent) };
  },
  pdf: async (path: string) => {
    asked.push(path);
    return arrives
      ? { ok: true, reply: new Uint8Array() }
      : { ok: false, failure: { kind: 'offline' } };
  },
};

/** The service as a new start of the app has it, for a reader who agrees to every price. */
function started(email: string): PdfDownload {
  const user = { email, fname: 'Asha', lname: 'V', mobile: '1', subscriptions: [{ description }] };
  TestBed.resetTestingModule().configureTestingModule({
    providers: [
      { provide: MainServer, useValue: server },
      {
        provide: Profile,
        useValue: { getSubscription: async () => ({ ok: true, reply: { user } }) },
      },
      { provide: Session, useValue: {} },
      { provide: Overlays, useValue: { modal } },
      { provide: PdfFiles, useValue: { open } },
      { provide: Notices, useValue: { presentAlert } },
    ],
  });
  return TestBed.inject(PdfDownload);
}

const ask = async (email: string, id: string) => {
  asked = [];
  await started(email).createPdf({ citation: 'A 1', id, type: 'pdf', isSeen });
  // The alert's handler starts the payment without awaiting it, so createPdf may resolve earlier.
  // One turn of the timer queue lets the rest finish.
  await new Promise((resolve) => setTimeout(resolve));
  // Cuts off the common start, so a price request reads '/download/price' and a download reads ''.
  return asked.map((path) => path.replace('api/case/pdf', ''));
};

beforeEach(() => {
  localStorage.clear();
  vi.clearAllMocks();
  arrives = true;
  isSeen.mockResolvedValue(true);
  description = 'Free Trial';
});

it('asks a trial reader for the price first, and no second time once the case is paid for', async () => {
  modal.mockResolvedValue(undefined);
  expect(await ask('a@example.com', '1')).toEqual(['/download/price']);

  modal.mockImplementation(async () => {
    // The purchase is recorded before the modal answers 'success', and by the modal, not by
    // PdfDownload.
    await TestBed.inject(PaidPdfs).add('a@example.com', '1');
    return 'success';
  });
  // The download fails after the payment, yet the next start must go straight to the file: the
  // purchase decides, not whether a file ever arrived.
  arrives = false;
  expect(await ask('a@example.com', '1')).toEqual(['/download/price', '']);
  expect(modal).toHaveBeenLastCalledWith('UserDetailsModalPage', {
    data: expect.objectContaining({ reference_no: '12', perPdfPrice: '50', totalAmount: 1180 }),
  });
  arrives = true;
  expect(await ask('a@example.com', '1')).toEqual(['']);
  expect(open).toHaveBeenCalledWith('A 1.pdf', new Uint8Array());

  // A purchase holds for one case and one email; another case or another reader is asked for the
  // price again.
  expect(await ask('a@example.com', '2')).toContain('/download/price');
  expect(await ask('b@example.com', '1')).toContain('/download/price');
});

it('asks nobody else for a price', async () => {
  description = '';
  expect(await ask('a@example.com', '1')).toEqual(['']);
});

it('neither offers nor downloads anything to whoever has left the case', async () => {
  // The first look, after the profile, still finds the case on screen, and the second, after the
  // price, does not: the price is fetched but no alert appears. In the second request below every
  // look fails, so not even the download starts.
  isSeen.mockResolvedValueOnce(true).mockResolvedValue(false);
  expect(await ask('a@example.com', '1')).toEqual(['/download/price']);
  expect(presentAlert).not.toHaveBeenCalled();
  description = '';
  expect(await ask('a@example.com', '1')).toEqual([]);
});
