import { TestBed } from '@angular/core/testing';
import { expect, it } from 'vitest';
import { registerIcons } from '../../../ui/icons';
import { FacetSection } from './facet-section';

it('shows names as they are, all that is in force, and one more', async () => {
  registerIcons();
  const values = ['A &not B', 'C <i> D', 'E', 'F', 'G', 'H', 'I', 'J'].map((key, i) => ({
    key,
    count: 1,
    isChecked: i < 6,
  }));
  const fixture = TestBed.createComponent(FacetSection);
  const section = { kind: 'courts', heading: 'Courts', picker: 'CourtModalPage' };
  fixture.componentRef.setInput('section', section);
  fixture.componentRef.setInput('values', values);
  await fixture.whenStable();
  const page = fixture.nativeElement as HTMLElement;
  page.querySelector('ion-item')?.click();
  await fixture.whenStable();
  const names = [...page.querySelectorAll('ion-checkbox')].map((box) => box.textContent.trim());
  expect(names).toEqual(['A &not B', 'C <i> D', 'E', 'F', 'G', 'H', 'I']);
  expect(page.textContent).toContain('View More');
});
