import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it } from 'vitest';
import { Draft } from './draft';

const readAs = (email: string) => localStorage.setItem('user_details', JSON.stringify({ email }));
const open = (saved: string): Draft => {
  const draft = TestBed.runInInjectionContext(() => new Draft('note'));
  draft.savedIs(saved);
  return draft;
};

beforeEach(() => {
  localStorage.clear();
  readAs('one@example.com');
});

it('keeps what was written over a saved text until that is saved, for its writer alone', () => {
  open('Saved.').control.setValue('Written.');
  readAs('other@example.com');
  expect(open('Saved.').control.value).toBe('Saved.');
  readAs('one@example.com');

  const draft = open('Saved elsewhere.');
  expect(draft.control.value).toBe('Written.');
  expect(draft.isUnsaved()).toBe(true);
  draft.savedIs('Written.');
  expect(draft.isUnsaved()).toBe(false);
  expect(open('Saved later.').control.value).toBe('Saved later.');
});

it('keeps what was written while a save was under way', () => {
  const draft = open('Old.');
  draft.control.setValue('Sent, and more.');
  draft.savedIs('Sent');
  expect(open('Sent').control.value).toBe('Sent, and more.');
  draft.undo();
  expect(draft.control.value).toBe('Sent');
  expect(draft.isUnsaved()).toBe(false);
  draft.redo();
  expect(open('Sent').control.value).toBe('Sent, and more.');
});
