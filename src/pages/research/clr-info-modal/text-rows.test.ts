/*
 * Drives the rows through their real buttons and fields and checks which texts the model ends up
 * with.
 */
import { TestBed } from '@angular/core/testing';
import { expect, it } from 'vitest';
import { TextRows } from './text-rows';

it('hands on what was typed, emptied rows too, but no removed row and none left alone', () => {
  const fixture = TestBed.createComponent(TextRows);
  fixture.componentRef.setInput('label', 'Facts: ');
  fixture.componentRef.setInput('what', 'fact');
  fixture.componentRef.setInput('texts', ['one']);
  fixture.detectChanges();
  const page = fixture.nativeElement as HTMLElement;
  const fields = () => [...page.querySelectorAll('ion-textarea')];
  const type = (row: number, text: string) => {
    fields()[row].value = text;
    fields()[row].dispatchEvent(new CustomEvent('ionInput'));
  };
  const press = (name: string) => {
    page.querySelector<HTMLElement>(`[aria-label="${name}"]`)!.click();
    fixture.detectChanges();
  };

  // One row stands for 'one' already, so three presses make four rows.
  for (let row = 2; row <= 4; row++) press('Add fact');
  expect(fields()[0].value).toBe('one');
  type(2, 'three');
  // A field typed in and then emptied still counts as typed.
  type(2, '');
  type(3, 'four');
  press('Remove last fact');
  expect(fields()).toHaveLength(3);
  // The second row was never typed in, so it is left out; 'four' went with its row.
  expect(fixture.componentInstance.texts()).toEqual(['one', '']);

  press('Add fact');
  // The new row starts blank and does not bring 'four' back.
  expect(fields()[3].value).toBe('');
});
