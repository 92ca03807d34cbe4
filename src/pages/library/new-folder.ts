/*
 * Builds a form for a new folder out of the drafts in its config and sends it to the server. The
 * drafts own the controls; the form group only gathers them, for validity and for reading the
 * texts. Submitting goes through the title's draft, which runs the request, and its saving state
 * disables the button for the whole form. After success the drafts are told what was sent, a toast
 * appears and the overlay closes.
 */
import { Component, computed, DestroyRef, inject, input } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import type { Draft } from '../../providers/draft';
import type { Call } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { Overlays } from '../../providers/overlays';
import { PageHeader } from '../../ui/page-header';
import { TextField } from '../../ui/text-field';
import { IonButton, IonContent } from '../../ui/toolkit';
import { folderMaker, type Cabinet } from './cabinet';

interface Field {
  readonly label: string;
  readonly placeholder?: string;
  readonly draft: Draft;
  readonly lines?: number;
  readonly messages?: Readonly<Record<string, string>>;
}

export interface NewFolderConfig {
  readonly cabinet: Cabinet;
  readonly heading: string;
  /** By the names under which they are sent. */
  readonly fields: { readonly title: Field; readonly description?: Field };
  /**
   * Toast after success.
   */
  readonly done: string;
  /**
   * Passed on to the folder maker as the message for a title already in use.
   */
  readonly taken: string;
}

/** The form for a new folder. It closes with `true` once the server has made the folder. */
@Component({
  selector: 'new-folder',
  imports: [IonButton, IonContent, PageHeader, ReactiveFormsModule, TextField],
  template: `
    <page-header [title]="config().heading" />
    <ion-content class="ion-padding">
      <form [formGroup]="form()" (ngSubmit)="onSubmit()">
        @for (field of fields(); track field.label) {
          <text-field
            enterkeyhint="done"
            [label]="field.label"
            [placeholder]="field.placeholder"
            [control]="field.draft.control"
            [lines]="field.lines"
            [messages]="field.messages ?? {}"
          />
        }
        <ion-button
          type="submit"
          expand="block"
          [disabled]="form().invalid || config().fields.title.draft.isSaving()"
          >Add</ion-button
        >
      </form>
    </ion-content>
  `,
})
export class NewFolder {
  readonly config = input.required<NewFolderConfig>();

  /**
   * Shown in the order in which the config writes its keys.
   */
  protected readonly fields = computed(() => Object.values<Field>(this.config().fields));
  /**
   * Each control is registered under its key in the config, and that key becomes the name of the
   * form field sent.
   */
  protected readonly form = computed(() => {
    const fields = Object.entries<Field>(this.config().fields);
    return new FormGroup(
      Object.fromEntries(fields.map(([name, { draft }]) => [name, draft.control])),
    );
  });

  private readonly makeFolder = folderMaker();
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly life = inject(DestroyRef);

  protected async onSubmit(): Promise<void> {
    const { fields } = this.config();
    await fields.title.draft.once(() => this.send());
  }

  private async send(): Promise<void> {
    const { cabinet, fields, done, taken } = this.config();
    const texts = this.form().getRawValue();
    // The title travels twice: a title "Land" gives the query pair title=Land and also stands in
    // the form, beside the description if there is one.
    const call: Call = { query: [['title', texts['title']]], form: texts };
    const { ok } = await this.makeFolder(cabinet, call, taken);
    // After a failure the form stays open and the drafts keep their texts, so the user can try
    // again.
    if (!ok) return;
    // These are the texts read before the request, not what the fields may contain by now.
    fields.title.draft.sent(texts['title']);
    fields.description?.draft.sent(texts['description']);
    this.notices.presentToast(done, 3000, 'bottom');
    // If the user has already left the form, closing now could hit another overlay. The toast
    // above appears either way.
    if (!this.life.destroyed) void this.overlays.close(true);
  }
}
