/*
 * Shows one speaker, looked up by id in the conference data each time the page is about to enter.
 * The outcome is kept in two signals, one for the speaker and one for a search that found nobody,
 * and the template chooses between portrait and note by them. The header and the text about the
 * speaker read the same signal and stay empty until it is set.
 */
import { Component, inject, input, signal } from '@angular/core';
import { logoGithub, logoInstagram, logoTwitter } from 'ionicons/icons';
import { ConferenceData, type Speaker } from '../../../providers/conference-data';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';

/** One speaker of the sample event. */
@Component({
  selector: 'page-speaker-detail',
  imports: [IonButton, IonContent, IonIcon, PageHeader, PictureNote],
  template: `
    <page-header [title]="speaker()?.name ?? ''" />
    <ion-content class="ion-padding">
      @if (speaker(); as speaker) {
        <div class="ion-text-center">
          <img width="96" height="96" [src]="speaker.profilePic" [alt]="speaker.name" />
          <div>
            @for (site of sites; track site) {
              <ion-button fill="clear" size="small" [attr.aria-label]="site.name">
                <ion-icon slot="icon-only" aria-hidden="true" [icon]="site.icon" />
              </ion-button>
            }
          </div>
        </div>
      } @else if (isMissing()) {
        <picture-note text="The programme has no such speaker." />
      }
      <p>{{ speaker()?.about }}</p>
    </ion-content>
  `,
  styles: `
    img {
      border-radius: 50%;
    }
  `,
})
export class SpeakerDetailPage {
  readonly speakerId = input<unknown>();
  /**
   * The names are not visible on the page: the buttons show just the icon, and the name becomes
   * their aria-label.
   */
  protected readonly sites = [
    { name: 'Twitter', icon: logoTwitter },
    { name: 'GitHub', icon: logoGithub },
    { name: 'Instagram', icon: logoInstagram },
  ];
  protected readonly speaker = signal<Speaker | undefined>(undefined);
  /**
   * Separates "not found" from "still loading", since the speaker is undefined in both.
   */
  protected readonly isMissing = signal(false);
  private readonly conference = inject(ConferenceData);

  protected async ionViewWillEnter(): Promise<void> {
    // A rejected load is turned into undefined, so the lines below still run and the note appears.
    const data = await this.conference.load().catch(() => undefined);
    // Takes the first speaker whose id is strictly equal, so the input must have the type of the
    // id in the data, not merely the same digits.
    this.speaker.set(data?.speakers.find(({ id }) => id === this.speakerId()));
    this.isMissing.set(!this.speaker());
  }
}
