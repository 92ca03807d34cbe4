import { Component, computed, inject, input, signal } from '@angular/core';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { assumed } from '../../../environments/assumptions';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { asSent, asText, optional, recordOf } from '../../../providers/reading';
import { PROCESSING, segment, Shop } from '../../../providers/shop';
import { required } from '../../../providers/validators';
import { ConnectionPane } from '../../../ui/connection-pane';
import { FieldForm, FormFields, formOf, type Field } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { SearchableSelect } from '../../../ui/searchable-select';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { shopAddress, type DeliveryParams, type OrderLine, type ShopAddress } from '../purchase';

const COUNTRY = assumed.shop.country;

function field(label: string, message: string, more: Partial<Field> = {}): Field {
  return { label, rules: [required], messages: { required: message }, ...more };
}

/** The country is told by its id: its name goes along only where the list of countries has come. */
const isSame = (known: ShopAddress, entered: ShopAddress) =>
  Object.entries(entered).every(
    ([name, value]) => name === 'country' || asText(known[name]) === asText(value),
  );

/** The first step of the checkout: where the order goes. */
@Component({
  selector: 'page-checkoutshop',
  imports: [
    ConnectionPane,
    FieldForm,
    FormFields,
    IonButton,
    IonContent,
    IonRadio,
    IonRadioGroup,
    IonSelect,
    IonSelectOption,
    PageHeader,
    SearchableSelect,
  ],
  templateUrl: './checkoutshop.html',
  styleUrl: '../shop.css',
  styles: `
    ion-radio {
      min-height: 48px;
    }
    ion-radio-group {
      display: block;
      margin-bottom: var(--gap-small);
    }
    ion-select {
      margin-bottom: var(--gap);
    }
    ion-select::part(text),
    ion-select::part(placeholder) {
      white-space: normal;
    }
    searchable-select {
      display: block;
      margin-bottom: var(--gap);
    }
  `,
})
export class CheckoutshopPage {
  readonly total = input<number | string>(0);
  readonly discount = input(0);
  readonly code = input<string | number>(0);
  readonly cart = input<readonly OrderLine[]>([]);
  readonly checkout = input('');

  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly customer = this.shop.customer;

  protected readonly choice = signal<'addcurrent' | 'addexist' | undefined>(undefined);
  protected readonly addresses = new Answer<readonly ShopAddress[]>(() => {
    const path = `address/${segment(this.customer.customer_id)}`;
    return this.shop.list('address', { path, read: shopAddress, wait: {} });
  });
  protected readonly chosen = signal<ShopAddress | undefined>(undefined);
  protected readonly isUsable = computed(() => Number(this.chosen()?.address_id ?? 0) !== 0);

  private readonly countries = new Answer(() =>
    this.shop.list('country', { read: recordOf({ country_id: asText, name: asText }) }),
  );
  protected readonly states = new Answer(() =>
    this.shop.list('country', {
      path: `state/${COUNTRY}`,
      read: recordOf({ zone_id: asText, name: asText }),
    }),
  );
  protected readonly stateOptions = computed(
    () => this.states.reply()?.map(({ zone_id: id, name }) => ({ id, name })) ?? [],
  );
  protected readonly state = signal<readonly { id: string; name: string }[]>([]);

  protected readonly fields = {
    firstname: field('First Name', 'Firstname required', { autocomplete: 'given-name' }),
    lastname: field('Last Name', 'Lastname required', { autocomplete: 'family-name' }),
    company: field('Company', 'Company required', { autocomplete: 'organization' }),
    address_1: field('Address 1', 'Address 1 required', { autocomplete: 'address-line1' }),
    address_2: field('Address 2', 'Address 2 required', { autocomplete: 'address-line2' }),
    city: field('City', 'City', { autocomplete: 'address-level2' }),
    district: field('District', 'District', { capitals: 'words' }),
  };
  /** It follows the State. */
  protected readonly postcode = field('Pin Code', 'Pin', {
    inputmode: 'numeric',
    autocomplete: 'postal-code',
  });
  /** Keeps what was typed while the customer looks at the stored addresses. */
  protected readonly form = formOf({ ...this.fields, postcode: this.postcode });

  /** Whether the answer to one was lost, so that only the shop's list can tell whether it is there. */
  private isInDoubt = false;

  constructor() {
    void this.addresses.load();
    this.loadPlaces();
  }

  /** Asks for each list that has not come; an address can be sent without either. */
  protected loadPlaces(): void {
    for (const list of [this.countries, this.states]) {
      if (!list.reply()) void list.load();
    }
  }

  protected labelOf({ firstname, lastname, address_2, city }: ShopAddress): string {
    return [firstname, lastname, address_2, city].join(' ');
  }

  protected exAdd(all: ShopAddress): void {
    this.goOn({ all, add: all.address_id });
  }

  protected async newAdd(): Promise<void> {
    const country = this.countries.reply()?.find(({ country_id }) => country_id === COUNTRY);
    const [state] = this.state();
    const all = await this.kept({
      ...this.form.getRawValue(),
      country_id: COUNTRY,
      country: country?.name,
      zone_id: state?.id,
      zone_name: state?.name,
    });
    if (all) this.goOn({ all, addd: all.address_id });
  }

  /** The address as the shop keeps it; one that it does not know yet is stored. */
  private async kept(address: ShopAddress): Promise<ShopAddress | undefined> {
    if (this.isInDoubt && !(await this.addresses.load())?.ok) {
      this.shop.tell('Your addresses could not be looked through. Please try again.');
      return undefined;
    }
    this.isInDoubt = false;
    const same = this.addresses.reply()?.find((one) => isSame(one, address));
    if (same) return same;
    const body = {
      customer_id: this.customer.customer_id,
      ...address,
      price: this.total(),
      cart: this.cart(),
      coupon_code: this.code(),
    };
    const read = recordOf({ address_id: optional(asSent) });
    const outcome = await this.shop.post('address', body, {
      read,
      wait: PROCESSING,
      notices: {},
    });
    this.isInDoubt = !outcome.ok;
    if (!outcome.ok) return undefined;
    const stored = { ...address, ...outcome.reply };
    this.addresses.reply.update((known = []) => [...known, stored]);
    return stored;
  }

  private goOn(delivery: DeliveryParams): void {
    void this.stack.push('CashdeliveryPage', {
      ...delivery,
      coupon: this.discount(),
      code: this.code(),
      cartt: this.cart(),
      checkout: this.checkout(),
    });
  }
}
