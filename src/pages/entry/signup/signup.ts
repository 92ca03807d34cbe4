/*
 * Registers a new reader. One table describes the fields, and formOf turns it into the controls of
 * the form, to which a tick box is added. A change of the PIN code looks up the state and city and
 * fills them in. signform then posts everything and opens the page for the code with the address
 * and the new id.
 */
import { Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { informationCircleOutline } from 'ionicons/icons';
import { Vibration } from '../../../device/vibration';
import { environment } from '../../../environments/environment';
import { MainServer, SILENT } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import { asText, fieldOf, listOf, needed, recordOf } from '../../../providers/reading';
import { digits, email, exactly, letters, required } from '../../../providers/validators';
import { FormFields, formOf } from '../../../ui/field-form';
import { newPassword } from '../../../ui/new-password';
import { PageHeader } from '../../../ui/page-header';
import { pinCode } from '../../../ui/pin-code';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { EntrySheet } from '../entry-sheet';

const ONLY_LETTERS = 'Just use alphabet character';

/**
 * Serves as both key and text in the table below, so rewording it changes what is matched as well
 * as what is shown.
 */
const NOT_REFERRED = 'you can not register until and unless you are referred by some other user.';

const REFUSALS = {
  err_invalid_pincode: 'Pin Code you entered is invalid',
  err_pass_mismatch: 'Password and confirm password must be same',
  ERR_USR_001: 'Email is already registered with us',
  [NOT_REFERRED]: NOT_REFERRED,
};

/**
 * Takes the list under "UserPincode" and reads state and city from each entry. Both names equal
 * those of form controls, so an entry can be patched into the form as it is.
 */
const places = fieldOf('UserPincode', listOf(recordOf({ state: asText, city: asText })));

@Component({
  selector: 'page-signup',
  imports: [
    EntrySheet,
    FormFields,
    IonButton,
    IonCheckbox,
    IonContent,
    IonIcon,
    PageHeader,
    ReactiveFormsModule,
  ],
  templateUrl: './signup.html',
  styleUrl: './signup.css',
})
export class SignupPage {
  protected readonly icons = { informationCircleOutline };
  /**
   * Each key becomes the name of a control, and signform reads the entries by these names, so
   * renaming one means changing it there too. Within messages the keys are names of validation
   * errors, such as "required" or "pattern".
   */
  protected readonly fields = {
    fname: {
      label: 'First name',
      autocomplete: 'given-name',
      rules: [required, letters],
      messages: { required: 'First Name is required', pattern: ONLY_LETTERS },
    },
    lname: {
      label: 'Last name',
      autocomplete: 'family-name',
      rules: [required, letters],
      messages: { required: 'Last Name is required', pattern: ONLY_LETTERS },
    },
    email: {
      label: 'Email',
      type: 'email',
      inputmode: 'email',
      autocomplete: 'email',
      rules: [required, email],
      messages: {
        required: 'Email is required',
        pattern: 'You have entered an invalid email address.',
      },
    },
    mobile: {
      label: 'Mobile no',
      type: 'tel',
      inputmode: 'numeric',
      autocomplete: 'tel-national',
      rules: [required, digits, ...exactly(10)],
      messages: {
        minlength: 'Minimum 10 digits is required',
        maxlength: 'Maximum 10 digits is required',
        required: 'Please enter a valid Mobile number',
        pattern: 'Please enter a valid Mobile number',
      },
    },
    ...newPassword,
    pincode: {
      label: 'PIN code:',
      ...pinCode,
      // Nobody waits for the lookup, so the user can go on typing while it runs.
      changed: () => void this.onChangeTime(),
    },
    address: {
      label: 'Address',
      autocomplete: 'street-address',
      rules: [required],
      messages: { required: 'Address field is required' },
    },
    state: {
      label: 'State',
      autocomplete: 'address-level1',
      rules: [required, Validators.pattern('[a-zA-Z0-9& ]*')],
      messages: {
        required: 'State field is required',
        pattern: 'Just use letters, digits, blanks and "&"',
      },
    },
    city: {
      label: 'City',
      autocomplete: 'address-level2',
      rules: [required, letters],
      messages: { required: 'City field is required', pattern: ONLY_LETTERS },
    },
  } as const;
  /**
   * The pattern is tested against the value as text: true becomes "true" and passes, false becomes
   * "false" and makes the whole group invalid. The box starts ticked.
   */
  protected readonly sign = new FormGroup({
    ...formOf(this.fields).controls,
    check: new FormControl(true, { nonNullable: true, validators: Validators.pattern('true') }),
  });

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly overlays = inject(Overlays);
  private readonly vibration = inject(Vibration);

  /** Fills in the State and the city that the PIN code belongs to. */
  private async onChangeTime(): Promise<void> {
    const { email, pincode } = this.sign.getRawValue();
    // The reply counts only for the PIN code it was asked for. If 110001 is asked for and the
    // field says 110002 by then, isOvertaken turns true and the places of the first code are out
    // of date.
    const outcome = await this.server.get('opi/user/getPincode', {
      success: null,
      read: places,
      query: [
        ['email', email],
        ['pincode', pincode],
      ],
      // Whoever is typing can fill in both as well.
      notices: SILENT,
      isOvertaken: () => pincode !== this.sign.getRawValue().pincode,
    });
    // Only the first place is used, and patchValue touches just its state and city. An empty list
    // leaves what the user has entered.
    if (outcome.ok && outcome.reply.length) this.sign.patchValue(outcome.reply[0]);
  }

  protected async signform(): Promise<void> {
    this.vibration.vibrate(50);
    const entered = this.sign.getRawValue();
    // Trimmed once for both uses, so the code page later confirms exactly the address that was
    // registered.
    const email = entered.email.trim();
    // Names, mobile number and PIN code lose the blanks around them, while both passwords go out
    // exactly as typed, since a blank can be part of one.
    const outcome = await this.server.post('opi/user/registerM?', {
      read: fieldOf('id', needed(asText)),
      wait: true,
      form: {
        firstname: entered.fname.trim(),
        lastname: entered.lname.trim(),
        email,
        mobile: entered.mobile.trim(),
        password: entered.password,
        repassword: entered.repassword,
        address: entered.address,
        city: entered.city,
        state: entered.state,
        pincode: entered.pincode.trim(),
        country: 'IND',
        tncaccept: 'true',
        domainName: environment.origin,
      },
      notices: REFUSALS,
    });
    // The reply is the id alone, as fieldOf has picked it out. Together with the address it is
    // what the next page needs to confirm the account.
    if (outcome.ok) void this.stack.push('OtpVerifyPage', { email, userid: outcome.reply });
  }

  protected terms(): void {
    void this.overlays.modal('TermsfilterPage');
  }

  protected reset(): void {
    // The box ends up unticked here, unlike in a fresh form, so the user has to tick it again
    // before the form is valid.
    this.sign.reset({ check: false });
  }
}
