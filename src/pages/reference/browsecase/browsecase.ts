/*
 * Offers the years, fetches the journals of the tapped year, lets the user pick one in a dialog
 * and pushes the page of courts with both. Each wait may outlast the user's interest, so toggle()
 * checks before going on.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { MainServer } from '../../../providers/main-server';
import { ownSight, ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { BrowseStep, choicesOf } from '../browse-step';

/** The first step to a judgement: its year, and then one of the journals of that year. */
@Component({
  selector: 'page-browsecase',
  imports: [BrowseStep],
  template: `<browse-step title="Select year" from="years" (chosen)="toggle($event)" />`,
})
export class BrowsecasePage {
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly alerts = inject(AlertController);
  private readonly stack = ownStack();
  private readonly isSeen = ownSight();
  private readonly life = inject(DestroyRef);
  private taps = 0;

  protected async toggle(year: string): Promise<void> {
    // Numbers this tap. If a second year is tapped while the first request runs, taps is 2 and the
    // first call still holds 1, so it counts as overtaken.
    const tap = ++this.taps;
    const outcome = await choicesOf(this.server, 'yearJournals', {
      query: [['years', year]],
      wait: true,
      notices: {},
      isOvertaken: () => tap !== this.taps || this.life.destroyed,
    });
    // The user may have left during the request, and the dialog would then open over another page.
    if (!outcome.ok || !(await this.isSeen())) return;
    const journals = outcome.reply.rows;
    if (!journals.length) {
      return this.notices.presentToast(`Your subscription has no journals of ${year}.`);
    }
    // Undefined after a cancel, in which case the page simply stays.
    const journal = await this.chooseJournal(journals);
    if (journal) void this.stack.push('BrowsecasecourtPage', { courttype: journal, yearr: year });
  }

  private async chooseJournal(journals: readonly string[]): Promise<string | undefined> {
    const dialog = await this.alerts.create({
      header: 'Select Journals',
      inputs: journals.map((journal, index) => ({
        type: 'radio',
        label: journal,
        value: journal,
        checked: index === 0,
      })),
      buttons: [{ text: 'Cancel', role: 'cancel' }, { text: 'OK' }],
    });
    await dialog.present();
    // With radio inputs, Ionic hands back the value of the chosen one under values. The first
    // journal is preselected, so OK works without a further tap.
    const { role, data } = await dialog.onDidDismiss<{ values?: string }>();
    // OK has no role of its own; a tap beside the dialog reports "backdrop" and counts as a
    // cancel.
    return role === 'cancel' || role === 'backdrop' ? undefined : data?.values;
  }
}
