/*
 * Sends feedback of a chosen type and fetches the replies to earlier feedback. Type and message
 * are two separate drafts, and submitting reads both. They are reported as sent only after the
 * server has accepted them, so a failed attempt does not cost the user the words. The replies are
 * loaded apart from this, whenever the page is entered.
 */
import { Component, computed, inject } from '@angular/core';
import { FormGroup, Validators } from '@angular/forms';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { build, calendar, chatbubbles, helpCircle } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { draftOf } from '../../../providers/draft';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { asText, fieldOf, listOf, recordOf } from '../../../providers/reading';
import { required } from '../../../providers/validators';
import { AnswerState } from '../../../ui/answer-state';
import { FieldForm } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent, IonIcon } from '../../../ui/toolkit';

const feedbackReply = recordOf({
  feedbacks: asText,
  feedbackResponse: asText,
  feedbackType: asText,
  feedbackResponseDate: asText,
});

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
  /**
   * The text for `minlength` belongs to the validator of `message` below; Angular reports
   * `Validators.minLength` under this key in small letters.
   */
  protected readonly fields = {
    nameb: {
      label: 'Message: ',
      lines: 3,
      rules: [required],
      messages: {
        required: 'Please enter your Details',
        minlength: 'Minimum 10 characters',
      },
    },
  };
  private readonly type = draftOf('type of feedback');
  /**
   * An empty draft counts as 'suggestion', so a type is posted even if none was ever chosen.
   */
  protected readonly feedbackType = computed(() => this.type.text() || 'suggestion');
  protected readonly message = draftOf('feedback', required, Validators.minLength(10));
  /**
   * Uses the draft's own control, so what is typed into the form is what `send` reads.
   */
  protected readonly feedbackForm = new FormGroup({ nameb: this.message.control });

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  protected readonly replies = new Answer(() =>
    this.server.get('api/legal/getuserfeedbackresponse', {
      success: 'SUCCESS',
      read: fieldOf('usersFeedback', listOf(feedbackReply)),
    }),
  );

  /**
   * Ionic runs this hook again when the user comes back to a page kept in the stack, where a
   * constructor would not run.
   */
  protected ionViewDidEnter(): void {
    void this.replies.load();
  }

  protected chooseType(type: string): void {
    this.type.control.setValue(type);
  }

  protected async onSubmit(): Promise<void> {
    await this.message.once(() => this.send());
  }

  private async send(): Promise<void> {
    // Both values are taken before the request, since the user may go on typing while it runs.
    // Only these values are reported as sent afterwards.
    const type = this.feedbackType();
    const details = this.message.control.value;
    const outcome = await this.server.post('api/user/feedback', {
      form: { type, details },
      wait: true,
      notices: {
        err_wrong_ip: 'Please type maximum of 200 words',
        '*': 'Something went wrong Please try again',
      },
      manner: { position: 'bottom' },
    });
    if (!outcome.ok) return;
    // The next one, if it has been begun, has its own type.
    if (this.message.text() === details) this.type.sent(type);
    // Has to follow the comparison above, which needs the draft's text as it stood before this
    // call.
    this.message.sent(details);
    this.notices.presentToast('Thank you,Your Feedback has been Submitted.', 3000, 'bottom');
  }
}
