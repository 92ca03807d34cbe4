import { inject, Injectable } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { LoadingController } from '@ionic/angular/loading-controller';
import { ToastController } from '@ionic/angular/toast-controller';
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

/** Ends a wait indicator; ending it twice does no harm. */
export type EndWait = () => void;

export const STANDARD_WAIT: Wait = { spinner: 'bubbles' };

/** Short notices, alerts and wait indicators. What they show is text, never HTML. */
@Injectable({ providedIn: 'root' })
export class Notices {
  private readonly toasts = inject(ToastController);
  private readonly alerts = inject(AlertController);
  private readonly waits = inject(LoadingController);
  private serverDown?: Promise<void>;

  presentToast(message: string, duration = 3000, position: Position = 'top'): void {
    void this.toasts
      .create({
        message,
        duration,
        position,
        positionAnchor: position === 'top' ? topBar() : undefined,
      })
      .then((toast) => toast.present());
  }

  /** A failure's own text, its tags removed; without a text there is no notice. */
  presentError(text: string | undefined, duration = 6000, position: Position = 'top'): void {
    const message = text?.replace(/<[^>]+>/g, '').trim();
    if (message) this.presentToast(message, duration, position);
  }

  presentLoading(wait: Wait = STANDARD_WAIT): EndWait {
    const { spinner, content, enableBackdropDismiss = true } = wait;
    let ended = false;
    const shown = this.waits
      .create({ spinner, message: content, backdropDismiss: enableBackdropDismiss })
      .then(async (indicator) => {
        // One that never showed cannot be dismissed, only taken away.
        if (ended) indicator.remove();
        else await indicator.present();
        return indicator;
      });
    return () => {
      ended = true;
      void shown.then((indicator) => indicator.dismiss());
    };
  }

  /** Answers when the alert has closed, whichever way. */
  async presentAlert(
    header: string,
    message?: string,
    buttons: readonly AlertButton[] = [{ text: 'Ok', role: 'cancel' }],
  ): Promise<void> {
    const alert = await this.alerts.create({ header, message, buttons: [...buttons] });
    const closed = alert.onDidDismiss();
    await alert.present();
    await closed;
  }

  /** Several requests may find the server down; one alert tells of it. */
  showServerDownAlert(): void {
    this.serverDown ??= this.presentAlert(environment.solr_title, environment.solr_down).finally(
      () => (this.serverDown = undefined),
    );
  }
}

/** Notices at the top hang below the page's header, so that they hide no button. */
function topBar(): HTMLElement | undefined {
  const bars = document.querySelectorAll<HTMLElement>('.ion-page:not(.ion-page-hidden) ion-header');
  return [...bars].filter((bar) => bar.offsetParent).at(-1);
}
