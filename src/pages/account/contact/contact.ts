/*
 * Sends a message to the office and shows its address, which opens the map when tapped. The form
 * checks the entries before they are submitted, and a message that was accepted empties it.
 * Leaving is guarded: the page's stack asks first, and a message still in the form makes the page
 * put the question to the user. Emptying the form therefore also lifts the guard.
 */
import { Component, ElementRef, inject } from '@angular/core';
import { Validators } from '@angular/forms';
import { environment } from '../../../environments/environment';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { OfficeMap } from '../../../providers/office-map';
import { letters, required } from '../../../providers/validators';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { OfficeLines } from '../office-lines';

/** Sends the office a message from anybody, and tells where it is to be found. */
@Component({
  selector: 'page-contact',
  imports: [FieldForm, IonContent, OfficeLines, PageHeader],
  template: `
    <page-header title="Contact Us" />
    <ion-content class="ion-padding">
      <p class="lead">Please fill out the form to get in touch with us.</p>
      <field-form [fields]="fields" [form]="contactform" (submitted)="onSubmit()" />
      <office-lines>
        <button type="button" (click)="map.open()">
          <strong>{{ office.name }}</strong>
          @for (line of office.address; track line) {
            <br />{{ line }}
          }
        </button>
      </office-lines>
    </ion-content>
  `,
  styles: `
    .lead {
      margin: 0 0 var(--gap);
      font-weight: 600;
      text-align: center;
    }
    office-lines {
      max-width: 560px;
      margin: 28px auto 0;
    }
    button {
      width: 100%;
      padding: 8px 0;
      background: none;
      color: inherit;
      font: inherit;
      text-align: start;
    }
  `,
})
export class Contact {
  protected readonly office = environment.office;
  protected readonly fields = {
    name: {
      label: 'Name:',
      autocomplete: 'name',
      rules: [required, letters, Validators.minLength(4), Validators.maxLength(30)],
      messages: {
        required: 'Please input your name',
        minlength: 'Minimum 4 characters',
        maxlength: 'Maximum 30 characters',
        pattern: 'Just use alphabet character',
      },
    },
    email: {
      label: 'Email:',
      type: 'email',
      inputmode: 'email',
      autocomplete: 'email',
      rules: [
        required,
        Validators.pattern(/^[a-zA-Z0-9_.+-]+@([a-zA-Z0-9-]+\.)+[a-zA-Z0-9-]{2,}$/),
      ],
      messages: { required: 'Please input your email', pattern: 'Email address invalid' },
    },
    nameb: {
      label: 'Message:',
      lines: 3,
      rules: [required, Validators.minLength(10)],
      messages: { required: 'Please input your Details', minlength: 'Minimum 10 characters' },
    },
  } as const;
  protected readonly contactform = formOf(this.fields);

  protected readonly map = inject(OfficeMap);
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  constructor() {
    // The page's own element is what the guard is registered for; inject works here because the
    // constructor runs in an injection context.
    const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    ownStack().guard(page, () => this.mayLeave());
  }

  protected async onSubmit(): Promise<void> {
    // The form calls the message nameb, while the server takes it as "message".
    const { name, email, nameb: message } = this.contactform.getRawValue();
    const outcome = await this.server.post('opi/o/contactus', {
      success: 'SUCCESS',
      form: { name, email, message },
      wait: true,
      notices: { '*': 'Error Something went wrong Please try again.' },
      manner: { asAlert: true },
    });
    // After a failure the form keeps its text, so nothing has to be typed again.
    if (!outcome.ok) return;
    // Leaving right after a sent message raises no question, since mayLeave finds nameb empty.
    this.contactform.reset();
    this.notices.tell({ text: 'Thank you. We will get in touch with you.', asAlert: true });
  }

  private async mayLeave(): Promise<boolean> {
    // Only the message counts; a name or an email alone does not hold anybody back, nor do mere
    // spaces. The trim relies on nameb being a string, also after a reset.
    if (!this.contactform.getRawValue().nameb.trim()) return true;
    // Set by the Stay button alone, so an alert that ends in another way lets the user go.
    let stays = false;
    await this.notices.presentAlert(
      'Leave this page?',
      'Are you sure you want to leave this page? Your support message will not be submitted.',
      [
        { text: 'Stay', handler: () => void (stays = true) },
        { text: 'Leave', role: 'cancel' },
      ],
    );
    // Read after the alert has been awaited, which requires that the handler has run by then.
    return !stays;
  }
}
