/*
 * Checks that acceptedBy narrows a record of parameters to the inputs a component class declares,
 * read from its metadata without creating the component.
 */
import { Component, input } from '@angular/core';
import { expect, it } from 'vitest';
import { acceptedBy } from './page-table';

it('hands a page what it reads, one by one or as a whole, and leaves the rest its defaults', () => {
  @Component({ template: '' })
  class Form {
    readonly year = input('2020');
    readonly court = input('');
  }
  @Component({ template: '' })
  class Results {
    readonly params = input({});
  }
  const given = { court: 'A', year: null, endyear: undefined, other: 0 };
  expect(acceptedBy(Form, given)).toEqual({ court: 'A' });
  // Zero stays, since just null and undefined count as not set.
  expect(acceptedBy(Results, given)).toEqual({ params: { court: 'A', other: 0 } });
});
