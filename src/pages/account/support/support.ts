import { Component, inject, signal } from '@angular/core';
import { Validators } from '@angular/forms';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { build, calendar, chatbubbles, helpCircle } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { required } from '../../../providers/validators';
import { AnswerState } from '../../../ui/answer-state';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent, IonIcon } from '../../../ui/toolkit';

interface FeedbackReply {
  readonly feedbacks: string;
  readonly feedbackResponse: string;
  readonly feedbackType: string;
  readonly feedbackResponseDate: string;
}

/** Takes feedback and shows what the publisher answered to earlier words. */
@Component({
  selector: 'page-support',
  imports: [
    AnswerState,
    FieldForm,
    IonContent,
    IonIcon,
    IonItem,
    IonRadio,
    IonRadioGroup,
    PageHeader,
    PictureNote,
  ],
  templateUrl: './support.html',
  styleUrl: './support.css',
})
export class SupportPage {
  protected readonly icons = { build, calendar, chatbubbles, helpCircle };
  protected readonly types = [
    ['suggestion', 'Suggestions'],
    ['data', 'Report Incorrect Data'],
    ['bug', 'Bug Report'],
  ] as const;
  protected readonly feedbackType = signal('suggestion');
  protected readonly fields = {
    nameb: {
      label: 'Message: ',
      lines: 3,
      rules: [required, Validators.minLength(10)],
      messages: {
        required: 'Please enter your Details',
        minlength: 'Minimum 10 characters',
      },
    },
  };
  protected readonly feedbackForm = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  protected readonly replies = new Answer(() =>
    this.server.get<{ usersFeedback: readonly FeedbackReply[] }>(
      'api/legal/getuserfeedbackresponse',
      { success: 'SUCCESS', needs: ['usersFeedback'] },
    ),
  );

  protected ionViewDidEnter(): void {
    void this.replies.load();
  }

  /** What was written stays until the server has it. */
  protected async onSubmit(): Promise<void> {
    const { nameb: details } = this.feedbackForm.getRawValue();
    const outcome = await this.server.post('api/user/feedback', {
      form: { type: this.feedbackType(), details },
      wait: true,
      notices: {
        err_wrong_ip: 'Please type maximum of 200 words',
        '*': 'Something went wrong Please try again',
      },
    });
    if (!outcome.ok) return;
    if (this.feedbackForm.value.nameb === details) this.feedbackForm.reset();
    this.notices.presentToast('Thank you,Your Feedback has been Submitted.', 3000, 'bottom');
  }
}
