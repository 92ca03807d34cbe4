import { Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { informationCircleOutline } from 'ionicons/icons';
import { Vibration } from '../../../device/vibration';
import { environment } from '../../../environments/environment';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import {
  digits,
  email,
  exactly,
  letters,
  passwordPair,
  required,
  textControl,
} from '../../../providers/validators';
import { NewPassword } from '../../../ui/new-password';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { EntrySheet } from '../entry-sheet';

const NOT_REFERRED = 'you can not register until and unless you are referred by some other user.';

const REFUSALS = {
  err_invalid_pincode: 'Pin Code you entered is invalid',
  err_pass_mismatch: 'Password and confirm password must be same',
  ERR_USR_001: 'Email is already registered with us',
  [NOT_REFERRED]: NOT_REFERRED,
};

interface PincodeReply {
  readonly UserPincode?: readonly { readonly state: string; readonly city: string }[];
}

@Component({
  selector: 'page-signup',
  imports: [
    EntrySheet,
    IonButton,
    IonCheckbox,
    IonContent,
    IonIcon,
    NewPassword,
    PageHeader,
    ReactiveFormsModule,
    TextField,
  ],
  templateUrl: './signup.html',
  styleUrl: './signup.css',
})
export class SignupPage {
  protected readonly icons = { informationCircleOutline };
  protected readonly sign = new FormGroup({
    fname: textControl(required, letters),
    lname: textControl(required, letters),
    email: textControl(required, email),
    mobile: textControl(required, digits, ...exactly(10)),
    ...passwordPair(),
    pincode: textControl(required, ...exactly(6)),
    address: textControl(required),
    state: textControl(required, Validators.pattern('[a-zA-Z0-9& ]*')),
    city: textControl(required, letters),
    check: new FormControl(true, { nonNullable: true, validators: Validators.pattern('true') }),
  });

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly overlays = inject(Overlays);
  private readonly vibration = inject(Vibration);

  /** Fills in the State and the city that the PIN code belongs to. */
  protected async onChangeTime(pincode: string, email: string): Promise<void> {
    const outcome = await this.server.get<PincodeReply>('opi/user/getPincode', {
      success: null,
      query: [
        ['email', email],
        ['pincode', pincode],
      ],
    });
    const place = outcome.ok && outcome.reply.UserPincode?.[0];
    if (place) this.sign.patchValue({ state: place.state, city: place.city });
  }

  protected async signform(): Promise<void> {
    this.vibration.vibrate(50);
    const entered = this.sign.getRawValue();
    const email = entered.email.trim();
    const outcome = await this.server.post<{ id: string }>('opi/user/registerM?', {
      needs: ['id'],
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
    if (outcome.ok) void this.stack.push('OtpVerifyPage', { email, userid: outcome.reply.id });
  }

  protected terms(): void {
    void this.overlays.modal('TermsfilterPage');
  }

  protected reset(): void {
    this.sign.reset({ check: false });
  }
}
