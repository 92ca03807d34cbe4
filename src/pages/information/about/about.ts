/*
 * Holds the data and the one action behind a page whose markup stands in about.html. The fields
 * give that template its icons, a starting date, a date format and a choice of places, all fixed
 * in the code and not loaded. The method hands the event it receives to the overlays provider,
 * which opens the visitor menu.
 */
import { Component, inject } from '@angular/core';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { IonDatetimeButton } from '@ionic/angular/ion-datetime-button';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonModal } from '@ionic/angular/ion-modal';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { calendarOutline, ellipsisVertical, locationOutline } from 'ionicons/icons';
import { Overlays } from '../../../providers/overlays';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { PopoverPage } from '../../../ui/visitor-menu';

/** Presents the sample event. */
@Component({
  selector: 'page-about',
  imports: [
    IonButton,
    IonContent,
    IonDatetime,
    IonDatetimeButton,
    IonIcon,
    IonItem,
    IonLabel,
    IonList,
    IonModal,
    IonSelect,
    IonSelectOption,
    PageHeader,
  ],
  templateUrl: './about.html',
  styles: `
    header {
      padding: calc(2 * var(--gap));
      background: #1f3a5f;
      text-align: center;
    }
    h2 {
      margin: var(--gap);
      font-size: 1.125rem;
    }
    ion-datetime {
      --background: var(--surface);
      --ion-text-color-step-350: var(--text-soft);
      --background-rgb: var(--ion-background-color-rgb, 255, 255, 255);
    }
    ion-datetime-button::part(native) {
      background: var(--page);
      color: var(--text);
    }
    p {
      margin: var(--gap);
    }
  `,
})
export class AboutPage {
  protected readonly icons = { calendarOutline, ellipsisVertical, locationOutline };
  private readonly overlays = inject(Overlays);
  /**
   * An ISO date without time or zone, a form that Ionic's date picker takes as its value. The
   * field is not readonly, unlike its neighbours, so it can be assigned anew.
   */
  protected conferenceDate = '2047-05-17';
  /**
   * The const assertion keeps 'short', '2-digit' and 'numeric' as literal types. Widened to
   * string, they would no longer fit the options of Intl.DateTimeFormat.
   */
  protected readonly format = {
    date: { month: 'short', day: '2-digit', year: 'numeric' },
  } as const;
  protected readonly places = [
    { value: 'madison', name: 'Madison, WI' },
    { value: 'austin', name: 'Austin, TX' },
    { value: 'chicago', name: 'Chicago, IL' },
    { value: 'seattle', name: 'Seattle, WA' },
  ];

  protected presentPopover(event: Event): void {
    void this.overlays.popover(PopoverPage, {}, event);
  }
}
