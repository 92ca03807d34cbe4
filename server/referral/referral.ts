export interface Person {
  readonly fname: string;
  readonly lname: string;
  readonly email: string;
  readonly mobile: string;
}

export interface Purchase {
  readonly journal: string;
  /** In rupees, before tax. */
  readonly price: number;
  readonly ends: string;
}

export interface Referral {
  readonly id: string;
  /** The address of the account that referred the person. */
  readonly by: string;
  person: Person;
  readonly referred: Date;
  registered?: Date;
  purchase?: Purchase & { readonly date: Date };
}
