/*
 * Loads the stored bank account, turns it into label and value rows, and posts a new account from
 * a form. A submission passes from the form through `account.sealed` to the server and ends in a
 * reload, so the rows come from the server and not from what was typed. The page also reloads when
 * the shared `account.changes` count moves, which is how a correction made in the edit modal gets
 * here.
 */
import { Component, computed, effect, inject, untracked } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { long, Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { equalto, required } from '../../../providers/validators';
import { AnswerState } from '../../../ui/answer-state';
import { DetailsTable, type Detail } from '../../../ui/details-table';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { BankAccount } from '../bank-account';
import { bankFields } from '../bank-fields';

/** The account to which bonuses are paid: entered once, then shown. */
@Component({
  selector: 'page-pages-banksetail',
  imports: [AnswerState, DetailsTable, FieldForm, IonContent, PageHeader],
  templateUrl: './bankdetail.html',
  styleUrl: '../note.css',
})
export class PagesBankdetailPage {
  /**
   * Spreading `accno` keeps its numeric keyboard for the retyped number, while its own `rules`
   * replace the digit pattern: the format is checked on `accno`, and the copy has to match it.
   */
  protected readonly fields = {
    ifsc: { ...bankFields.ifsc, label: 'IFSC code', placeholder: 'Enter IFSC Code' },
    accno: { ...bankFields.accno, placeholder: 'Enter Account no' },
    reaccno: {
      ...bankFields.accno,
      label: 'Retype Account No',
      placeholder: 'Retype Account no',
      rules: [required, equalto('accno')],
      messages: {
        required: 'Account no is required',
        equalTo: 'Account no and Retype Account no must be same',
      },
    },
    pan: { ...bankFields.pan, placeholder: 'Enter PAN number' },
    aadhar: { ...bankFields.aadhar, placeholder: 'Enter Aadhar no' },
  };
  protected readonly user = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly account = inject(BankAccount);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);

  protected readonly answer = new Answer(() => this.account.load());
  /**
   * Stays undefined until a reply with kept details is there.
   */
  protected readonly kept = computed((): readonly Detail[] | undefined => {
    const kept = this.answer.reply()?.kept;
    return (
      kept && [
        ['IFSC Code', kept.ifsc],
        ['Account Number', kept.accno],
        ['PAN Number', kept.pan],
        ['Aadhar Number', kept.aadhar],
      ]
    );
  });

  constructor() {
    // The effect also runs once at the start, which makes the first load. `untracked` leaves
    // `changes` as its single dependency; otherwise a signal read during the reload could set it
    // off again.
    effect(() => {
      this.account.changes();
      untracked(() => this.reload());
    });
  }

  protected async onSubmit(): Promise<void> {
    const sealed = await this.account.sealed(this.user.getRawValue());
    // Without sealed values nothing is posted, and the form keeps its entries.
    if (!sealed) return;
    // Renames the fields to the keys the server takes, and drops `reaccno`, which serves the
    // comparison in the form.
    const { ifsc: ifsc_code, accno: account, aadhar: adhar, pan } = sealed;
    const outcome = await this.server.post('api/user/referaccountdetails', {
      form: { ifsc_code, account, adhar, pan, status: 1 },
      wait: true,
      notices: { error_exist: long('Bank Detail already Exist!') },
    });
    // An account that already exists is handled like a success without the toast: the form is
    // emptied and the stored details are fetched. After another failure the entries stay for a
    // second try.
    if (!outcome.ok && outcome.failure.code !== 'error_exist') return;
    if (outcome.ok) this.notices.presentToast('Bank Detail added successfully', 5000);
    this.user.reset();
    this.reload();
  }

  protected edit(): void {
    void this.overlays.modal('Editaccount');
  }

  /** The details shown before no longer hold. */
  private reload(): void {
    this.answer.clear();
    void this.answer.load();
  }
}
