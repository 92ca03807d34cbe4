import { inject, Injectable, Injector } from '@angular/core';
import { environment } from '../environments/environment';

type Position = 'top' | 'middle' | 'bottom';
type Spinner = 'bubbles' | 'dots' | 'circles' | 'lines';

export interface Wait {
  readonly spinner?: Spinner;
  readonly content?: string;
  /** Whether a tap outside closes the indicator; the request goes on. */
  readonly enableBackdropDismiss?: boolean;
}

export interface AlertButton {
  readonly text: string;
  readonly role?: 'cancel';
  readonly handler?: () => void;
}

/** How something is told: for three seconds at the top, unless it says otherwise. */
export interface Manner {
  readonly duration?: number;
  readonly position?: Position;
  /** Whether it waits for an "OK" instead. */
  readonly asAlert?: boolean;
}

export interface Notice extends Manner {
  readonly text: string;
}

/** Words that take longer to read. */
export const long = (text: string): Notice => ({ text, duration: 5000 });

/** How forms that change what is kept tell of the connection. */
export const CONNECTION_AT_FOOT: Readonly<Record<string, Notice>> = {
  offline: { text: 'No Internet Connection.', position: 'bottom' },
  timeout: { text: 'Request Timeout.', position: 'bottom' },
};

/** Ends a wait indicator; ending it twice does no harm. */
export type EndWait = () => void;

export const STANDARD_WAIT: Wait = { spinner: 'bubbles' };

export const SOMETHING_WRONG = 'Something went wrong, please retry again.';

const controllers = () => import('./overlay-controllers');

/** Short notices, alerts and wait indicators. What they show is text, never HTML. */
@Injectable({ providedIn: 'root' })
export class Notices {
  private readonly injector = inject(Injector);
  private readonly errors = new Set<string>();
  /** What stands on the screen, by its text. */
  private readonly standing = new Map<string, HTMLIonToastElement>();
  private serverDown?: Promise<void>;

  /** Fetches what shows notices and pages over others, so that it is there also when the network is not. */
  async fetch(): Promise<void> {
    await controllers().catch(() => undefined);
  }

  tell({ text, duration, position, asAlert }: Notice): void {
    if (asAlert) void this.presentAlert('', text, [{ text: 'OK', role: 'cancel' }]);
    else this.presentToast(text, duration, position);
  }

  presentToast(message: string, duration = 3000, position: Position = 'top'): void {
    void this.showToast(message, duration, position);
  }

  /** A notice at the bottom that stays until the user closes it by its button. */
  presentLastingToast(message: string, button: string): void {
    void this.presentOffer(message, button, 0);
  }

  /** Takes a notice away that is no longer true. */
  async withdraw(message: string): Promise<void> {
    await this.standing.get(message)?.dismiss();
  }

  /** A notice at the foot with a button that closes it; answers when it has gone, also by itself. */
  presentOffer(message: string, button: string, duration = 3000): Promise<void> {
    return this.showToast(message, duration, 'bottom', [{ text: button, role: 'cancel' }]);
  }

  /**
   * A failure's own text where it is fit to read; without a text there is no notice. Several
   * requests may fail for one reason, which is told once.
   */
  presentError(text: string | undefined, duration = 6000, position: Position = 'top'): void {
    if (text === undefined) return;
    const message = plainWords(text) ?? SOMETHING_WRONG;
    if (this.errors.has(message)) return;
    this.errors.add(message);
    void this.showToast(message, duration, position).finally(() => this.errors.delete(message));
  }

  presentLoading(wait: Wait = STANDARD_WAIT): EndWait {
    const { spinner, content, enableBackdropDismiss = true } = wait;
    const letFormsPass = holdForms();
    let ended = false;
    const shown = controllers()
      .then(({ LoadingController }) =>
        this.injector
          .get(LoadingController)
          .create({ spinner, message: content, backdropDismiss: enableBackdropDismiss }),
      )
      .then(async (indicator) => {
        // One that never showed cannot be dismissed, only taken away.
        if (ended) indicator.remove();
        else await indicator.present();
        return indicator;
      })
      .catch(() => undefined)
      .finally(letFormsPass);
    return () => {
      ended = true;
      letFormsPass();
      void shown.then((indicator) => indicator?.dismiss());
    };
  }

  /** Answers when the alert has closed, whichever way. */
  async presentAlert(
    header: string,
    message?: string,
    buttons: readonly AlertButton[] = [{ text: 'Ok', role: 'cancel' }],
  ): Promise<void> {
    const overlays = await controllers().catch(() => undefined);
    if (!overlays) return tellPlainly([header, message].filter(Boolean).join('\n'), buttons);
    const alert = await this.injector
      .get(overlays.AlertController)
      .create({ header, message, buttons: [...buttons] });
    const closed = alert.onDidDismiss();
    await alert.present();
    await closed;
  }

  /** Asks before something is done that cannot be undone; closing the alert means no. */
  async confirm(
    header: string,
    message: string,
    [no, yes]: readonly [no: string, yes: string] = ['No', 'Yes'],
  ): Promise<boolean> {
    let isConfirmed = false;
    await this.presentAlert(header, message, [
      { text: no, role: 'cancel' },
      { text: yes, handler: () => void (isConfirmed = true) },
    ]);
    return isConfirmed;
  }

  /** Several requests may find the server down; one alert tells of it. */
  showServerDownAlert(): void {
    this.serverDown ??= this.presentAlert(environment.solr_title, environment.solr_down).finally(
      () => (this.serverDown = undefined),
    );
  }

  /** Answers when the notice has gone. */
  private async showToast(
    message: string,
    duration: number,
    position: Position,
    buttons: AlertButton[] = [],
  ): Promise<void> {
    const overlays = await controllers().catch(() => undefined);
    if (!overlays) return tellPlainly(message, buttons);
    const toast = await this.injector
      .get(overlays.ToastController)
      .create({ message, duration, position, buttons });
    // The bar is looked for only now, since the page may have changed.
    toast.positionAnchor = barAt(position);
    const closed = toast.onDidDismiss();
    // Told once more, it takes its own place instead of lying over itself.
    void this.withdraw(message);
    this.standing.set(message, toast);
    await toast.present();
    await closed;
    if (this.standing.get(message) === toast) this.standing.delete(message);
  }
}

/** Until an indicator covers the page, a second tap would send the same form once more. */
function holdForms(): () => void {
  const held = new AbortController();
  const hold = (submit: Event) => {
    submit.preventDefault();
    submit.stopImmediatePropagation();
  };
  window.addEventListener('submit', hold, { capture: true, signal: held.signal });
  return () => held.abort();
}

/** Where the network went right after the start, only the web view's own dialogs can tell anything. */
function tellPlainly(text: string, buttons: readonly AlertButton[]): void {
  const isQuestion = buttons.length > 1;
  if (!isQuestion) window.alert(text);
  const chosen = isQuestion && !window.confirm(text) ? buttons[0] : buttons.at(-1);
  chosen?.handler?.();
}

/** Short plain words, their tags removed; nothing for a web page, a stack trace or a bare number. */
export function plainWords(text: string): string | undefined {
  const words = text.replace(/<[^>]+>/g, '').trim();
  const isPage = /<(!doctype|html|head|body|script|style|pre)\b/i.test(text);
  const isSentence =
    /^[\p{L}\p{M}\p{N} .,:;!?'’"()&/-]{1,160}$/u.test(words) && /\p{L} +\p{L}/u.test(words);
  const isCode = /[a-z]{2}\.[a-z]{2}|[a-z](Exception|Error)\b/.test(words);
  return isSentence && !isPage && !isCode ? words : undefined;
}

const BARS: Readonly<Record<Position, string>> = {
  top: 'ion-header, .page-top',
  middle: '',
  bottom: 'ion-footer, ion-tab-bar',
};

/** Notices hang below the page's header or stand on its foot, so that they hide no button. */
function barAt(position: Position): HTMLElement | undefined {
  const page = '.ion-page:not(.ion-page-hidden)';
  const bars = document.querySelectorAll<HTMLElement>(`${page} :is(${BARS[position]})`);
  return [...bars].filter((bar) => bar.offsetParent).at(-1);
}
