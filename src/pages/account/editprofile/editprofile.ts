/*
 * Edits the name and address of the account through one draft per field, so that unsaved text and
 * the server's values can be told apart. Loading hands the server's values to the drafts, and the
 * form shows the drafts' own controls. Saving goes through the first draft together with the
 * others, which gets a way to look at the server and a way to send. Once the server has accepted,
 * the new values are passed to the rest of the app. Email and mobile are shown and sent along, but
 * not edited.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { draftOf, type Way } from '../../../providers/draft';
import { Entitlement, type UserProfile } from '../../../providers/entitlement';
import { MainServer, type Call, type Outcome } from '../../../providers/main-server';
import { Menus } from '../../../providers/menus';
import { CONNECTION_AT_FOOT, Notices } from '../../../providers/notices';
import { Profile } from '../../../providers/profile';
import { Session } from '../../../providers/session';
import { email, exactly, required } from '../../../providers/validators';
import { AnswerState } from '../../../ui/answer-state';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { pinCode } from '../../../ui/pin-code';
import { IonContent } from '../../../ui/toolkit';

/** The address and the number of an account stay as they were registered. */
const EDITABLE = ['fname', 'lname', 'address', 'city', 'state', 'pincode'] as const;

/** Corrects the name and the address that the server keeps. */
@Component({
  selector: 'page-editprofile',
  imports: [AnswerState, FieldForm, IonContent, PageHeader],
  template: `
    <page-header title="Edit Profile" />
    <ion-content class="ion-padding">
      @if (profile.reply()) {
        <field-form submit="Update" [fields]="fields" [form]="todo" (submitted)="logForm()" />
      }
      <answer-state [of]="profile" />
    </ion-content>
  `,
})
export class Editprofile {
  /** By the names under which the server keeps and takes them. */
  protected readonly fields = {
    fname: {
      label: 'First name:',
      autocomplete: 'given-name',
      rules: [required],
      messages: { required: 'Firstname required' },
    },
    lname: {
      label: 'Last name:',
      autocomplete: 'family-name',
      rules: [required],
      messages: { required: 'Lastname required' },
    },
    email: { label: 'Email:', type: 'email', rules: [required, email], readonly: true },
    mobile: { label: 'Mobile no:', type: 'tel', rules: [required, ...exactly(10)], readonly: true },
    address: {
      label: 'Address:',
      autocomplete: 'street-address',
      rules: [required],
      messages: { required: 'Address required' },
    },
    city: {
      label: 'City:',
      autocomplete: 'address-level2',
      rules: [required],
      messages: { required: 'City required' },
    },
    state: {
      label: 'State:',
      autocomplete: 'address-level1',
      rules: [required],
      messages: { required: 'State required' },
    },
    pincode: {
      label: 'Pincode:',
      ...pinCode,
    },
  } as const;
  /**
   * Built with a control for each field; the constructor then replaces the six editable ones,
   * while email and mobile keep theirs.
   */
  protected readonly todo = formOf(this.fields);
  /** Only what the reader has changed takes the place of what the server has by then. */
  private readonly drafts = EDITABLE.map((name) =>
    draftOf(`${name} of profile`, ...this.fields[name].rules),
  );

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly profiles = inject(Profile);
  private readonly entitlement = inject(Entitlement);
  private readonly menus = inject(Menus);
  private readonly session = inject(Session);
  /**
   * Serves the first load; saving calls look by itself, with other notices.
   */
  protected readonly profile = new Answer(() => this.look());

  constructor() {
    // The drafts were made in the order of EDITABLE, so the same index finds the right one. This
    // comes before the load, so that the form already shows the controls the reply will fill.
    EDITABLE.forEach((name, index) => this.todo.setControl(name, this.drafts[index].control));
    void this.profile.load();
    // Whoever goes back gives the changes up; a session that ends, or the app, takes none with it.
    inject(DestroyRef).onDestroy(() => {
      // The first draft answers for all, since logForm saves the others through it.
      const [{ isSaving }] = this.drafts;
      // Without a token the session has ended, and the drafts are kept; while a save is under way
      // they are still needed.
      if (this.session.token && !isSaving()) this.drafts.forEach((draft) => draft.drop());
    });
  }

  protected async logForm(): Promise<void> {
    const endWait = this.notices.presentLoading();
    // Looking reports just whether it succeeded: the values themselves reach the drafts inside
    // look.
    const way: Way = {
      look: async () => (await this.look({ notices: CONNECTION_AT_FOOT })).ok,
      send: (texts) => this.send(texts),
    };
    const [first, ...others] = this.drafts;
    // All six go in one save, and the texts must reach send in this order, the first draft's in
    // front.
    const saved = await first.save(way, ...others);
    endWait();
    if (saved === 'saved') {
      this.notices.presentToast('Profile updated successfully', 3000, 'bottom');
    }
  }

  private async look(call?: Call): Promise<Outcome<{ user: UserProfile }>> {
    // Taken before the request, so the values are never dated later than they were asked for. This
    // clock does not jump when the device's time is set.
    const asOf = performance.now();
    const outcome = await this.profiles.getSubscription(call);
    if (outcome.ok) {
      const { user } = outcome.reply;
      // These two have no draft and are simply overwritten with what the server has.
      this.todo.patchValue({ email: user.email, mobile: user.mobile });
      this.drafts.forEach((draft, index) => {
        // Spaces at the ends are dropped, so "Pune " from the server is handed over as "Pune".
        draft.savedIs(user[EDITABLE[index]].trim(), asOf);
        draft.keepOwn();
      });
    }
    return outcome;
  }

  /**
   * Returns whether the server took the texts, which the draft's save relies on.
   */
  private async send(texts: readonly string[]): Promise<boolean> {
    const { email, mobile } = this.todo.getRawValue();
    // Pairs names with texts by position: texts[0] is fname and texts[5] is pincode. The cast
    // restores the keys, which fromEntries loses, so a change to the order of EDITABLE must hold
    // for the drafts too.
    const changed = Object.fromEntries(EDITABLE.map((name, index) => [name, texts[index]])) as Pick<
      UserProfile,
      (typeof EDITABLE)[number]
    >;
    const entered = { ...changed, country: 'IND' };
    // The values travel twice, in the query with an empty mobile and in the form with the real
    // one. In the form the later keys win, so the trimmed first name replaces the one spread
    // before it.
    const { ok } = await this.server.post('api/user/profileupd', {
      success: 'SUCCESS',
      query: Object.entries({ ...entered, mobile: '' }),
      form: { ...entered, email, mobile, fname: changed.fname.trim() },
      notices: { ...CONNECTION_AT_FOOT, '*': 'Something went wrong. Please try Again.' },
      manner: { position: 'bottom' },
    });
    // Nothing kept on the device changes unless the server has accepted.
    if (!ok) return false;
    this.entitlement.keepReader(changed);
    this.menus.rename();
    // An account page still open beneath this one merges these fields into the user it shows.
    this.profiles.changed.next(changed);
    return true;
  }
}
